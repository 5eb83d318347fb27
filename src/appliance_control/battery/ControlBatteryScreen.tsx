import { useEffect, useRef } from "react";
import { useStore } from "react-redux";

import { client } from "@/api/client";
import { APIClientUnsuccessfulResponseError, describeError } from "@/api/errors";
import type { ControlProps } from "@/control/shared/controlStack";
import { StatusBand } from "@/control/shared/StatusBand";
import { i18n } from "@/i18n";
import type { RootState } from "@/store/rootState";
import { useSmartEcoTutorial } from "@/tariffs/shared/smartEco";
import { SmartEcoModeButton } from "@/ui/header";
import { useActionSheet } from "@/ui/sheets";
import { useHeader } from "@/ui/stack";
import { CommonColors } from "@/ui/theme";
import { hapticFeedback } from "@/ui/utils";

import { CommandWait } from "../echonet/CommandWait";
import { currentLabel } from "../echonet/properties";
import { changeOf, useEchonetCycle } from "../echonet/useEchonetCycle";
import { useScreenAlerts } from "../parts/useScreenAlerts";
import { offeredModes } from "./batteryRules";
import { ControlBattery } from "./ControlBattery";

const MODE = "operation_mode_setting";

/** Only a refusal is told. The screen does not wait: the new mode shows when the battery reports it. */
function useModeCommand(applianceId: string) {
  const store = useStore<RootState>();
  const { alert, apiAlert } = useScreenAlerts();
  const wait = useRef<CommandWait>(undefined);
  useEffect(() => () => wait.current?.cancel(), []);

  return (mode: string) => {
    wait.current?.cancel();
    wait.current = new CommandWait(
      store,
      { applianceId, isConfirmed: changeOf(MODE), refusable: [MODE] },
      { onRefused: () => alert(i18n.t("Operation failed")) },
    );
    client.SetGetEchonetlite(applianceId, MODE, mode).catch((error: unknown) => {
      if (error instanceof APIClientUnsuccessfulResponseError) apiAlert(error);
      else console.log("the battery's mode got no answer:", describeError(error));
    });
  };
}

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

  const sendMode = useModeCommand(appliance.id);
  const chooseMode = () => {
    const modes = offeredModes(appliance);
    hapticFeedback("impactMedium");
    showActionSheetWithOptions(
      { options: [...modes.map(({ label }) => label), i18n.t("Cancel")], cancelButtonIndex: modes.length },
      (index = modes.length) => modes[index] && sendMode(modes[index].value),
    );
  };

  return (
    <>
      <ControlBattery
        battery={appliance}
        modeLabel={currentLabel(appliance, MODE)}
        onPressMode={chooseMode}
      />
      {ecoMode?.active_label ? (
        <StatusBand color={CommonColors.green.green300} text={ecoMode.active_label} />
      ) : null}
    </>
  );
}
