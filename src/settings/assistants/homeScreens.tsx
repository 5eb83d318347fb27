import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { CountryLinking, URLs } from "@/api/links";
import { CellIcon } from "@/homes/shared/cells";
import { i18n } from "@/i18n";
import { leaveOnce, openIn, useScreenNavigation } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { updateAlexaHomes, updateGoogleHomes } from "@/store/actions/editing";
import { fetchSettings } from "@/store/actions/fetching";
import { onNewest } from "@/store/actions/onNewest";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import { useLoad, useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { CellGroup, OneLineCell, TouchableCell } from "@/ui/cells";
import { Check } from "@/ui/fields";
import { IconName } from "@/ui/icons";
import { Screen, Spinner } from "@/ui/screen";
import { BodyText, Title1BoldText } from "@/ui/text";

import { tickedHomes, type Ticks, withTick } from "./tickedHomes";

/** A request from the Alexa app leads on to the user's consent; without one, the linking starts from this side. */
export function SelectAlexaHomesScreen({ params: request, navigation }: ScreenProps<"SelectAlexaHomes">) {
  const leave = () =>
    request
      ? navigation.navigate("AlexaAppToTaveloAppLinking", request)
      : openIn("RootVoiceAssistant", "AmazonAlexaLink");
  return <SelectSmartSpeakerHomesView assistant="alexa" leave={leave} update={updateAlexaHomes} />;
}

export const SelectGoogleHomesScreen = () => (
  <SelectSmartSpeakerHomesView
    assistant="google"
    leave={() => CountryLinking.openURL(URLs.GoogleAssistant)}
    update={updateGoogleHomes}
  />
);

interface SelectSmartSpeakerHomesViewProps {
  assistant: "alexa" | "google";
  update: typeof updateAlexaHomes;
  leave: () => void;
}

/** The ticks must not come from settings that somebody has changed since they were stored. */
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

function HomeChoice({ assistant, update, leave }: SelectSmartSpeakerHomesViewProps) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const homes = useAppSelector(({ account }) => account.homes);
  const linkedIn = ({ account }: RootState) => account.settings.smartspeakers[assistant].homes;
  const [ticks, setTicks] = useState<Ticks>(new Map());
  const ticked = tickedHomes(useAppSelector(linkedIn), ticks);
  const write = () =>
    dispatch(onNewest(fetchSettings, (state) => update(tickedHomes(linkedIn(state), ticks))));
  return (
    <Screen
      contentStyle={{ paddingTop: 32, gap: 16 }}
      footer={
        <Button
          itemId={GAScreenItemID.SelectSmartSpeakerHomes_Next_Button}
          label={i18n.t("Next")}
          onPress={() => void run({ write, leave })}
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
            aria-checked={ticked.includes(id)}
            itemId={GAScreenItemID.SelectSmartSpeakerHomes_Item_Cell}
            key={id}
            onPress={() => setTicks(withTick(ticks, id, !ticked.includes(id)))}
            role="checkbox"
          >
            <OneLineCell
              label={name}
              leftElement={<CellIcon name={IconName.ControlHome} size={26} />}
              rightElement={<Check isChecked={ticked.includes(id)} />}
            />
          </TouchableCell>
        ))}
      </CellGroup>
    </Screen>
  );
}
