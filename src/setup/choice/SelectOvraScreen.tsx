/*
 * Lets the user pick the hub model to set up, either from a grid of the offered models or from a
 * sheet that opens when a short Bluetooth scan has heard hubs. Both paths store the model in the
 * set-up state before they navigate. A choice in the grid leads to a screen about power, while a
 * choice in the sheet goes straight to the scan for the hub. The sheet's list and its visibility
 * are separate local states, so closing the sheet leaves the list as it was.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { URLs, useOpenSupportURLWithCountry } from "@/api/links";
import { i18n } from "@/i18n";
import { DeviceModel } from "@/model/device";
import type { ScreenProps } from "@/navigation/params";
import { updateProfile } from "@/store/actions/editing";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useCountry } from "@/store/selectors";
import { Button } from "@/ui/buttons";
import { Screen } from "@/ui/screen";
import { ModalSheet } from "@/ui/sheets";
import { BodyText, Title1BoldText } from "@/ui/text";

import { logged } from "../kit/logged";
import { FooterLink } from "../kit/texts";
import { SetupHeader } from "../shared/SetupPage";
import { setupSelectDeviceModel } from "../state/actions";
import { ModelGrid } from "./cards";
import { type ModelEntry, modelsDetected, modelsOffered } from "./models";
import { usePreScan } from "./usePreScan";

interface DetectedProps {
  entries: ModelEntry[];
  onChoose: (entry: ModelEntry) => void;
  onClose: () => void;
}

/**
 * The button sits outside the scroll view, so it stays in reach however many models are listed. It
 * calls the same handler as the sheet's own close control, which brings the user back to the full
 * grid underneath.
 */
const DetectMatterModalContent = ({ entries, onChoose, onClose }: DetectedProps) => (
  <View style={{ flex: 1, paddingHorizontal: 16, gap: 16 }}>
    <ScrollView contentContainerStyle={{ gap: 12 }}>
      <Title1BoldText role="heading">{i18n.t("The following Tavelo\nOvra was detected")}</Title1BoldText>
      <BodyText tone="secondary">{i18n.t("Tap the Tavelo Ovra you wish to set up.")}</BodyText>
      <ModelGrid entries={entries} itemId={GAScreenItemID.SelectOvra_SelectModel_Cell} onChoose={onChoose} />
    </ScrollView>
    <Button
      itemId={GAScreenItemID.DetectMatterModal_SelectOtherDevices_Button}
      label={i18n.t("Select other devices")}
      onPress={onClose}
      outlined
    />
  </View>
);

export function SelectOvraScreen({
  params: { home, isFromOvraE = false },
  navigation,
}: ScreenProps<"SelectOvra">) {
  const dispatch = useAppDispatch();
  const country = useCountry();
  // This looks at the account itself, because `country` above has a value to offer even when the
  // account holds none.
  const hasCountry = useAppSelector(({ account }) => Boolean(account.user?.country));
  const openArticle = useOpenSupportURLWithCountry(URLs.HowToCheckYourModel);
  const [detected, setDetected] = useState<ModelEntry[]>([]);
  const [showModal, setShowModal] = useState(false);
  const closeSheet = () => setShowModal(false);

  // The callback runs only when the scan has ended with hubs to report, so the sheet never opens
  // while the scan is still going on.
  usePreScan((peripherals) => {
    setDetected(modelsDetected(peripherals));
    setShowModal(true);
  });

  const choose = ({ model, hasAccessPoint }: ModelEntry) => {
    // Only an account without a country is written to, so a stored country and its units are not
    // replaced by these defaults. The request is not awaited, and navigation goes on while it is
    // under way.
    if (!hasCountry)
      void logged(
        dispatch(updateProfile({ country, distance_unit: "metric", temp_unit: "c" })),
        "saving the country",
      );
    // The set-up over the access point treats all its models alike.
    dispatch(setupSelectDeviceModel(hasAccessPoint ? DeviceModel.Ovra1stGen : model));
    // For example, the first mini has `hasAccessPoint`, so it is stored as `Ovra1stGen` and goes
    // to `SetupConnectPower`. The third Ovra is stored as itself and goes to
    // `SetupOvraEConnectPower`, which despite its name serves both series.
    navigation.navigate(hasAccessPoint ? "SetupConnectPower" : "SetupOvraEConnectPower", {
      type: "new",
      home,
    });
  };

  // The model stored here replaces the one that the pre-scan put into the set-up state for its own
  // use. The sheet is closed first, because this screen stays mounted beneath the next one and
  // would still show it on return.
  const chooseDetected = ({ model }: ModelEntry) => {
    closeSheet();
    dispatch(setupSelectDeviceModel(model));
    navigation.navigate("ScanOvraE", { home });
  };

  return (
    <Screen>
      <SetupHeader
        description={i18n.t(
          isFromOvraE
            ? "Please select your Tavelo Ovra E model to finish the initial set up."
            : "Please select your Tavelo Ovra model to finish the initial set up.",
        )}
        title={i18n.t(isFromOvraE ? "Select Ovra E Model" : "Select Ovra Model")}
      />
      <View style={{ alignItems: "flex-start", marginVertical: 4 }}>
        <FooterLink label={i18n.t("How to Check Your Model")} onPress={openArticle} />
      </View>
      <ModelGrid
        entries={modelsOffered(isFromOvraE, country)}
        itemId={GAScreenItemID.SelectOvra_Model_Cell}
        onChoose={choose}
      />
      <ModalSheet
        isModalVisible={showModal}
        label={i18n.t("The following Tavelo\nOvra was detected")}
        modalContainer={
          <DetectMatterModalContent entries={detected} onChoose={chooseDetected} onClose={closeSheet} />
        }
        onClosePressed={closeSheet}
      />
    </Screen>
  );
}
