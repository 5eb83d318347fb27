import type { ReactNode } from "react";

import { i18n } from "@/i18n";
import { Screen } from "@/ui/screen";

import { currentLabel, type EchonetAppliance, propertiesOf, toQuantity } from "../echonet/properties";
import { Gap } from "../parts/Gap";
import { OperationButton } from "../parts/OperationButton";
import { operationModeSettingButton, storedEnergy } from "./batteryRules";
import { StoredEnergy } from "./StoredEnergy";
import { SvgCircularProgress } from "./SvgCircularProgress";

interface ControlBatteryProps {
  battery: EchonetAppliance;
  modeLabel: string | undefined;
  onPressMode: () => void;
  /** The children are shown under the mode button. */
  children?: ReactNode;
}

/** The view shows a storage battery's charge and activity above the button for its operation mode. */
export function ControlBattery({ battery, modeLabel, onPressMode, children }: ControlBatteryProps) {
  const properties = propertiesOf(battery);
  return (
    <Screen contentStyle={{ alignItems: "center", justifyContent: "center", paddingTop: 24 }}>
      <StoredEnergy
        kWh={storedEnergy(properties.ac_effective_capacity, properties.remaining_stored_electricity)}
      />
      <Gap size={60} />
      <SvgCircularProgress
        percent={toQuantity(properties.remaining_stored_electricity)}
        workingOperationStatus={currentLabel(battery, "working_operation_status") ?? i18n.t("Unknown")}
      />
      <Gap least={16} size={48} />
      <OperationButton
        icon={operationModeSettingButton(properties.operation_mode_setting)}
        iconSize={36}
        label={modeLabel ?? i18n.t("Unknown")}
        onPress={onPressMode}
      />
      {children}
    </Screen>
  );
}
