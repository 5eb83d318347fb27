/*
 * Draws the gas water heater's screen from the raw properties: the status with its signal, three
 * cells with temperatures and water amount, and the buttons for filling and reheating. It keeps no
 * state and sends no commands; presses go to the two callbacks. StatusHelper decides the activity,
 * the disabled buttons and the running colours, so the rules stay in one place and the same
 * properties drive text, signal and buttons.
 */
import { View } from "react-native";

import { i18n } from "@/i18n";
import { useSaid } from "@/ui/hooks";
import { IconName } from "@/ui/icons";
import { Screen } from "@/ui/screen";
import { Caption2Text, Title1Text } from "@/ui/text";

import { type Properties, toQuantity } from "../echonet/properties";
import { Gap } from "../parts/Gap";
import { ButtonRow, OperationButton } from "../parts/OperationButton";
import { ACTIVITY_COLORS, InstantaneousWaterHeaterSignal, StatusHelper } from "../shared/waterHeater";
import { EchonetLiteApplianceDashboardItemCell } from "./EchonetLiteApplianceDashboardItemCell";
import { tankIconOfAmount } from "./waterRules";

interface Props {
  state: Properties;
  onFillBathButtonPressed: () => void;
  onReheatingButtonPressed: () => void;
}

export function ControlInstantaneousWaterHeaterView({
  state,
  onFillBathButtonPressed,
  onReheatingButtonPressed,
}: Props) {
  // Both volumes may be undefined, and the cell below treats zero like a missing value: 180 of 240
  // reads "180" and "/240", while 0 or nothing reads "-" and "/-".
  const amount = toQuantity(state.bath_water_volume4);
  const largest = toQuantity(state.maximum_allowable_water_volume4);
  // Temperatures are shown as the heater reports them, whatever the user's unit.
  const degrees = (name: string) => `${toQuantity(state[name]) || "-"}°`;
  // The tank glyph comes from the same two volumes as the figures, so 90 of 180 gives Tank3 beside
  // "90/180". The fill button is lit only when its status has an entry in ACTIVITY_COLORS; for any
  // other status the lookup gives undefined, which becomes false.
  return (
    <Screen contentStyle={{ alignItems: "center", justifyContent: "center", paddingTop: 16 }}>
      <Caption2Text tone="secondary">{i18n.t("STATUS")}</Caption2Text>
      <InstantaneousWaterHeaterStatusView state={state} />
      <Gap least={16} size={64} />
      <View style={{ flexDirection: "row", alignSelf: "stretch", justifyContent: "center", gap: 8 }}>
        <EchonetLiteApplianceDashboardItemCell
          icon={IconName.ControlsModeDry}
          label={i18n.t("Water temp.")}
          text={degrees("target_supplied_water_temperature")}
        />
        <EchonetLiteApplianceDashboardItemCell
          icon={IconName.ControlBath}
          label={i18n.t("Bath temp.")}
          text={degrees("target_bath_water_temperature")}
        />
        <EchonetLiteApplianceDashboardItemCell
          icon={tankIconOfAmount(amount, largest)}
          label={i18n.t("Water amount")}
          subText={`/${largest || "-"}`}
          text={`${amount || "-"}`}
        />
      </View>
      <Gap least={16} size={64} />
      <ButtonRow>
        <OperationButton
          disabled={StatusHelper.isBathFillButtonDisabled(state)}
          icon={IconName.ControlBath}
          iconSize={36}
          label={i18n.t("Fill bath")}
          onPress={onFillBathButtonPressed}
          runningColor={ACTIVITY_COLORS[StatusHelper.getFillBathStatus(state)] ?? false}
        />
        <OperationButton
          disabled={StatusHelper.isReheatingButtonDisabled(state)}
          icon={IconName.ControlsModeWarm}
          iconSize={36}
          label={i18n.t("Reheating")}
          onPress={onReheatingButtonPressed}
          runningColor={StatusHelper.isReheating(state) && ACTIVITY_COLORS.reheating}
        />
      </ButtonRow>
    </Screen>
  );
}

/**
 * The keys are the activities that StatusHelper.getActivity returns. A new activity needs an entry
 * here, or the status view would pass undefined to i18n.t.
 */
const STATUS_TEXTS = {
  shutdown: "Shutdown",
  reheating: "Reheating",
  off: "On hold",
  running_hot_water: "Underboiling",
  keeping_temperature: "Keeping warm",
} as const;

function InstantaneousWaterHeaterStatusView({ state }: { state: Properties }) {
  const text = i18n.t(STATUS_TEXTS[StatusHelper.getActivity(state)]);
  useSaid(text);
  // The signal is positioned absolutely, to the left of the text, so it takes up no room and the
  // title stays centred whatever its length.
  return (
    <View role="status" style={{ marginTop: 4 }}>
      <InstantaneousWaterHeaterSignal state={state} style={{ position: "absolute", top: 14, left: -14 }} />
      <Title1Text>{text}</Title1Text>
    </View>
  );
}
