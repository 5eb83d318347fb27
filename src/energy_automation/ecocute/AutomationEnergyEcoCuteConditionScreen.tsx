/*
 * Offers the three conditions that can end daytime boiling. A tap reports the type through the
 * callback in the route params and goes back, so this screen keeps no state.
 */
import { i18n } from "@/i18n";
import { getEcoCuteThresholdTypeLabel } from "@/model/energyAutomation";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { CellGroup, ChoiceCell } from "@/ui/cells";
import { Screen } from "@/ui/screen";

/**
 * `as const` keeps each type a literal instead of a plain string, so the callback and the label
 * lookup can be checked against it.
 */
const END_CONDITIONS = [
  { type: "buy", description: "If buying power goes above the End Threshold value" },
  { type: "battery_discharge", description: "If discharge of battery goes above the End Threshold value" },
  { type: "evps_discharge", description: "If discharge of V2H goes above the End Threshold value" },
] as const;

export const AutomationEnergyEcoCuteConditionScreen = ({
  params,
  navigation,
}: ScreenProps<"AutomationEnergyEcoCuteCondition">) => (
  <Screen>
    <CellGroup style={{ marginTop: 16 }}>
      {END_CONDITIONS.map(({ type, description }) => (
        <ChoiceCell
          description={i18n.t(description)}
          isSelected={type === params.initialEndCondition}
          itemId="EcoCuteCondition_Threshold_Cell"
          key={type}
          label={getEcoCuteThresholdTypeLabel(type)}
          onPress={() => {
            // The choice is reported before leaving, so the screen below shows the new condition
            // when it reappears.
            params.setEndCondition(type);
            leaveOnce(navigation);
          }}
        />
      ))}
    </CellGroup>
  </Screen>
);
