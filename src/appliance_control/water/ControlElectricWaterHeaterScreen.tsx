/*
 * Shows the control screen of an electric water heater: its status, the remaining hot water and
 * two buttons. Each render reads the appliance's properties through readElectricHeater, and the
 * buttons are built from that result, so a press sends the opposite of what the user sees.
 * Commands go through run of useEchonetCycle, whose isWaiting puts the loading overlay over the
 * screen. The header button offers the appliance's raw record for copying.
 */
import { StyleSheet, View } from "react-native";

import type { ControlProps } from "@/control/shared/controlStack";
import { i18n } from "@/i18n";
import { cardStyles } from "@/ui/cards/cardStyles";
import { copyText } from "@/ui/dialogs";
import { HeaderIconButton } from "@/ui/header";
import { useSaid } from "@/ui/hooks";
import { IconName } from "@/ui/icons";
import { Screen } from "@/ui/screen";
import { LoadingOverlay } from "@/ui/sheets";
import { useHeader } from "@/ui/stack";
import { BodyBoldText, Caption1Text, Caption2Text, LargeTitleBoldText, Title1Text } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";
import { hapticFeedback } from "@/ui/utils";

import { type EchonetAppliance, propertiesOf } from "../echonet/properties";
import { type EchonetCommand, setProperty, useEchonetCycle } from "../echonet/useEchonetCycle";
import { ButtonRow, OperationButton } from "../parts/OperationButton";
import { useScreenAlerts } from "../parts/useScreenAlerts";
import { readElectricHeater } from "./waterRules";

type Props = ControlProps<"EL_ELECTRIC_WATER_HEATER", "ControlElectricWaterHeaterScreen">;

export function ControlElectricWaterHeaterScreen({ appliance }: Props) {
  const { run, isWaiting } = useEchonetCycle([appliance], { interval: 10_000 });
  const offerDebugReport = useDebugReport(appliance);
  useHeader({
    right: (
      <HeaderIconButton
        iconName={IconName.debugreport}
        label="Copy debug information"
        onPress={offerDebugReport}
        space={12}
      />
    ),
  });

  // The rules settle missing and unknown values before anything is drawn, so the code below needs
  // no checks of its own apart from litres, which may be undefined.
  const { status, isHeatingOnDemand, nextMode, mayHeatByDay, litres } = readElectricHeater(
    propertiesOf(appliance),
  );
  useSaid(i18n.t(status));
  // The command is built during the render and sent on the press, so it carries the nextMode and
  // mayHeatByDay that were on screen at that moment.
  const press = (command: EchonetCommand) => () => {
    hapticFeedback("impactMedium");
    run(command);
  };

  // The second button shows inactivity, the reverse of the permission it writes. With a permission
  // of "true" it is not lit and a press sends "false"; with "false" or no value it is red and a
  // press sends "true". The value is sent as text because readElectricHeater also compares it with
  // the text "true".
  return (
    <Screen>
      <LoadingOverlay visible={isWaiting} />
      <View style={styles.third}>
        <Title1Text role="status" style={styles.centred}>
          {i18n.t(status)}
        </Title1Text>
      </View>
      <View style={styles.third}>
        <RemainingWater litres={litres} />
      </View>
      <View style={styles.third}>
        <ButtonRow>
          <OperationButton
            icon={IconName.ControlsModeWarm}
            label={i18n.t("Heat water")}
            onPress={press(setProperty(appliance, "automatic_water_heating", nextMode))}
            runningColor={isHeatingOnDemand && CommonColors.orange.orange300}
          />
          <OperationButton
            icon={IconName.Stop1}
            label={i18n.t("Daytime inactivity")}
            onPress={press({
              ...setProperty(appliance, "daytime_reheating_permission", String(!mayHeatByDay)),
              refusalMessage:
                "Make sure the daytime inactivity can be turned on at that time. If this does not solve the problem, check your EcoCute settings.",
            })}
            runningColor={!mayHeatByDay && CommonColors.red.red300}
          />
        </ButtonRow>
      </View>
    </Screen>
  );
}

/**
 * A tank reported as empty shows 0, because only an undefined amount turns into "--" and brings up
 * the note below the card.
 */
function RemainingWater({ litres }: { litres?: number }) {
  const { themeColors } = useTheme();
  return (
    <>
      <View style={[cardStyles(themeColors).itemBackgroundNonOperative, styles.card]}>
        <Caption1Text tone="secondary">{i18n.t("Hot water")}</Caption1Text>
        <LargeTitleBoldText>
          {litres ?? "--"}
          <BodyBoldText> L</BodyBoldText>
        </LargeTitleBoldText>
      </View>
      {litres === undefined && (
        <Caption2Text style={[styles.centred, { marginTop: 12 }]} tone="secondary">
          ※ {i18n.t("Your EcoCute cannot display the amount of remaining hot water")}
        </Caption2Text>
      )}
    </>
  );
}

/** The user can copy the heater's whole record to send it to support. */
function useDebugReport({ echonetlite }: EchonetAppliance) {
  const { alert } = useScreenAlerts();
  // The record is turned into text only when Copy is pressed, not on each render.
  const copy = () =>
    copyText(JSON.stringify(echonetlite), i18n.t("Debug information has been copied to the clipboard."));
  // The caller gets a function that opens the question; nothing reaches the clipboard until the
  // user confirms.
  return () =>
    alert(
      i18n.t("Copy debug information"),
      i18n.t(
        "We may ask you to provide debugging information for investigation. Please paste the copied information in your enquiry.",
      ),
      [
        { text: i18n.t("Cancel"), style: "cancel" },
        { text: i18n.t("Copy"), onPress: () => void copy() },
      ],
    );
}

/**
 * Three blocks with flex 1 share the height equally, and minHeight stops them from shrinking below
 * 112 on a short screen.
 */
const styles = StyleSheet.create({
  third: { flex: 1, minHeight: 112, alignItems: "center", justifyContent: "center" },
  centred: { textAlign: "center" },
  card: { width: 140, paddingVertical: 24, alignItems: "center", gap: 8 },
});
