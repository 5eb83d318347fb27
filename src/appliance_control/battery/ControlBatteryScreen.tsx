import { client } from "@/api/client";
import { logFailure } from "@/api/errors";
import type { ControlProps } from "@/control/shared/controlStack";
import { StatusBand } from "@/control/shared/StatusBand";
import { i18n } from "@/i18n";
import { useSmartEcoTutorial } from "@/tariffs/shared/smartEco";
import { SmartEcoModeButton } from "@/ui/header";
import { useActionSheet } from "@/ui/sheets";
import { useHeader } from "@/ui/stack";
import { CommonColors } from "@/ui/theme";
import { hapticFeedback } from "@/ui/utils";

import { currentLabel } from "../echonet/properties";
import { useEchonetCycle } from "../echonet/useEchonetCycle";
import { offeredModes } from "./batteryRules";
import { ControlBattery } from "./ControlBattery";

export function ControlBatteryScreen({
  appliance,
  navigation,
}: ControlProps<"EL_STORAGE_BATTERY", "ControlBattery">) {
  const { showActionSheetWithOptions } = useActionSheet();
  const ecoMode = appliance.battery_smart_eco_mode;
  useEchonetCycle([appliance], {
    interval: 5000,
    tellsFailedReads: true,
    restartsWith: appliance.echonetlite.get_properties,
  });
  useSmartEcoTutorial("ControlBattery", ecoMode);
  useHeader({
    right: ecoMode?.show_detail_screen ? (
      <SmartEcoModeButton
        onPress={() => navigation.navigate("ControlBatterySetting", { appliance })}
        style={{ paddingHorizontal: 12 }}
      />
    ) : null,
  });

  // Nothing is awaited: the new mode shows when the battery reports it.
  const sendMode = (mode: string) =>
    client
      .SetGetEchonetlite(appliance.id, "operation_mode_setting", mode)
      .catch(logFailure("the battery's mode was not sent:"));

  const chooseMode = () => {
    const modes = offeredModes(appliance);
    hapticFeedback("impactMedium");
    showActionSheetWithOptions(
      { options: [...modes.map(({ label }) => label), i18n.t("Cancel")], cancelButtonIndex: modes.length },
      (index = modes.length) => modes[index] && void sendMode(modes[index].value),
    );
  };

  return (
    <>
      <ControlBattery
        battery={appliance}
        modeLabel={currentLabel(appliance, "operation_mode_setting")}
        onPressMode={chooseMode}
      />
      {ecoMode?.active_label ? (
        <StatusBand color={CommonColors.green.green300} text={ecoMode.active_label} />
      ) : null}
    </>
  );
}
