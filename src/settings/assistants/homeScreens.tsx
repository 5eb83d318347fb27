import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { CountryLinking, URLs } from "@/api/links";
import { CellIcon } from "@/homes/shared/cells";
import { i18n } from "@/i18n";
import { toggled } from "@/model/values";
import { leaveOnce, openIn, useScreenNavigation } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { updateAlexaHomes, updateGoogleHomes } from "@/store/actions/editing";
import { fetchSettings } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useLoad, useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { CellGroup, OneLineCell, TouchableCell } from "@/ui/cells";
import { Check } from "@/ui/fields";
import { IconName } from "@/ui/icons";
import { Screen, Spinner } from "@/ui/screen";
import { BodyText, Title1BoldText } from "@/ui/text";

/** A request from the Alexa app leads on to the user's consent; without one, the linking starts from this side. */
export function SelectAlexaHomesScreen({ params: request, navigation }: ScreenProps<"SelectAlexaHomes">) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const leave = () =>
    request
      ? navigation.navigate("AlexaAppToTaveloAppLinking", request)
      : openIn("RootVoiceAssistant", "AmazonAlexaLink");
  const next = (homeIds: string[]) => void run({ write: () => dispatch(updateAlexaHomes(homeIds)), leave });
  return <SelectSmartSpeakerHomesView assistant="alexa" nextPressed={next} />;
}

export function SelectGoogleHomesScreen() {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const leave = () => CountryLinking.openURL(URLs.GoogleAssistant);
  const next = (homeIds: string[]) => void run({ write: () => dispatch(updateGoogleHomes(homeIds)), leave });
  return <SelectSmartSpeakerHomesView assistant="google" nextPressed={next} />;
}

interface SelectSmartSpeakerHomesViewProps {
  assistant: "alexa" | "google";
  nextPressed: (homeIds: string[]) => void;
}

/** "Next" replaces the whole list, so the ticks must not come from settings that somebody has changed since. */
function SelectSmartSpeakerHomesView(props: SelectSmartSpeakerHomesViewProps) {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  const { isLoaded } = useLoad(() => dispatch(fetchSettings()), {
    onFailure: (failure) => showAPIAlert(failure, { onOKButtonPress: () => leaveOnce(navigation) }),
  });
  if (isLoaded) return <HomeChoice {...props} />;
  return (
    <Screen>
      <Spinner />
    </Screen>
  );
}

function HomeChoice({ assistant, nextPressed }: SelectSmartSpeakerHomesViewProps) {
  const homes = useAppSelector(({ account }) => account.homes);
  const linked = useAppSelector(({ account }) => account.settings.smartspeakers[assistant].homes);
  const [checkedList, setCheckedList] = useState(linked.map(({ id }) => id));
  return (
    <Screen
      contentStyle={{ paddingTop: 32, gap: 16 }}
      footer={
        <Button
          itemId={GAScreenItemID.SelectSmartSpeakerHomes_Next_Button}
          label={i18n.t("Next")}
          onPress={() => nextPressed(checkedList)}
        />
      }
    >
      <Title1BoldText role="heading">{i18n.t("Connect Home")}</Title1BoldText>
      <BodyText tone="secondary">
        {i18n.t(
          "Please select which homes you would like to connect with your Smart Speaker. If appliances have the same name across homes, there may be issues with voice command.",
        )}
      </BodyText>
      <CellGroup style={{ marginTop: 8 }}>
        {homes.map(({ home: { id, name } }) => (
          <TouchableCell
            aria-checked={checkedList.includes(id)}
            itemId={GAScreenItemID.SelectSmartSpeakerHomes_Item_Cell}
            key={id}
            onPress={() => setCheckedList(toggled(checkedList, id))}
            role="checkbox"
          >
            <OneLineCell
              label={name}
              leftElement={<CellIcon name={IconName.ControlHome} size={26} />}
              rightElement={<Check isChecked={checkedList.includes(id)} />}
            />
          </TouchableCell>
        ))}
      </CellGroup>
    </Screen>
  );
}
