import { useRef, useState } from "react";
import { type ScrollView, useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { GAScreenItemID } from "@/api/analytics";
import { URLs } from "@/api/links";
import { i18n } from "@/i18n";
import { dayjs } from "@/i18n/dates";
import { share } from "@/platform/share";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { Screen } from "@/ui/screen";
import { BodyText, Caption1Text, DescriptionText, InlineSupportLinkText } from "@/ui/text";

import { selectPowerManagementDevices } from "../state/home/selectors";
import { selectToday } from "../state/today";
import { downloadArchive } from "./archive";
import { MonthCell } from "./MonthCell";

/** The share sheet of an iPad points at the button's upper edge, which lies this far above the safe area's end. */
const BUTTON_TOP = 74;

const tellDownloadFailure = (failure: unknown) =>
  showAPIAlert(failure, { title: i18n.t("Download failed"), fallbackMessage: i18n.t("Please try again") });

const tellShareFailure = (failure: unknown) =>
  showAPIAlert(failure, { title: i18n.t("An unexpected error has occurred.") });

function Explanation() {
  const url = URLs.NotesOnDownloadingCSVOfZEH;
  const readMore = (
    <InlineSupportLinkText jaURL={url} textElement={Caption1Text}>
      {i18n.t("Read more about ZEH grant.")}
    </InlineSupportLinkText>
  );
  return (
    <>
      <BodyText tone="secondary" style={{ marginTop: 24 }}>
        {i18n.t("Download a csv file of energy data. Please select month and year to download it.")}
      </BodyText>
      <Caption1Text tone="secondary" style={{ marginTop: 16 }}>
        {i18n.tt(
          "Make sure you have set the channel of A/C in your main room (such as living room and bedroom etc.) as it is required for ZEH grant. {{readMore}}",
          { readMore },
        )}
      </Caption1Text>
      <Caption1Text tone="secondary" style={{ marginTop: 8 }}>
        {i18n.t(
          "Please open a csv file in Numbers or Excel when opening it on a Mac. If you open it in other apps, the text may be garbled.",
        )}
      </Caption1Text>
    </>
  );
}

export function DownloadEnergyAllScreen() {
  const homeId = useAppSelector((state) => state.account.home?.id);
  const hubs = useAppSelector(selectPowerManagementDevices);
  const thisMonth = dayjs(useAppSelector(selectToday)).startOf("month");
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { run } = useRequest({ onFailure: tellDownloadFailure });
  const [month, setMonth] = useState(thisMonth);
  const page = useRef<ScrollView>(null);
  // On a small phone the pickers open below the footer.
  const revealPickers = () => page.current?.scrollToEnd();

  // There is data since the home's oldest energy hub was set up.
  const first = dayjs(Math.min(thisMonth.valueOf(), ...hubs.map(({ createdAt }) => createdAt.getTime())));
  const years = Array.from(
    { length: thisMonth.year() - first.year() + 1 },
    (_, index) => first.year() + index,
  );
  const hasData = !month.isBefore(first, "month") && !month.isAfter(thisMonth);

  const download = () => {
    if (!homeId) return console.log("home is not exist!!");
    const anchor = { x: width / 2, y: height - bottom - BUTTON_TOP };
    void run({
      write: () => downloadArchive(homeId, month.format("YYYYMM")),
      // The system's share sheet opens last, since nothing may wait above it.
      leave: (file) => void share.shareFile({ ...file, anchor }).catch(tellShareFailure),
    });
  };

  const footer = (
    <>
      <DescriptionText tone="secondary">
        {i18n.t("It will take a while for the data to be finalized.")}
      </DescriptionText>
      <Button
        label={i18n.t("Download")}
        itemId={GAScreenItemID.EnergyAll_Download_Button}
        disabled={!hasData}
        onPress={download}
      />
    </>
  );
  return (
    <Screen footer={footer} scrollProps={{ ref: page }}>
      <Explanation />
      <MonthCell month={month} years={years} onChange={setMonth} onPickersShown={revealPickers} />
    </Screen>
  );
}
