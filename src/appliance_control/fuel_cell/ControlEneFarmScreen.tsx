/*
 * Finds the fuel cell and the water heater among the members of an ENE-FARM and runs their
 * commands through one shared cycle, with a spinner while it waits. The bath button leads straight
 * to toggleBathFilling. The generation mode takes a longer way: the sheet's choice is stored, the
 * sheet closes, and its onClosed sends the command.
 */
import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import type { ControlProps } from "@/control/shared/controlStack";
import { i18n } from "@/i18n";
import { CellGroup, ChoiceCell } from "@/ui/cells";
import { column, Notice, Screen } from "@/ui/screen";
import { LoadingOverlay, ModalSheet, SheetScrollView } from "@/ui/sheets";
import { hapticFeedback } from "@/ui/utils";

import { type EchonetAppliance, type Properties, propertiesOf } from "../echonet/properties";
import { setProperty, useEchonetCycle } from "../echonet/useEchonetCycle";
import { useScreenAlerts } from "../parts/useScreenAlerts";
import { toggleBathFilling } from "../water/fillBath";
import { ControlEneFarm } from "./ControlEneFarm";

export function ControlEneFarmScreen({ appliance }: ControlProps<"EL_ENE_FARM", "ControlEneFarmScreen">) {
  const fuelCells = appliance.appliances.filter((member) => member.type === "EL_FUEL_CELL");
  const heaters = appliance.appliances.filter((member) => member.type === "EL_INSTANTANEOUS_WATER_HEATER");
  const [fuelCell] = fuelCells;
  const [heater] = heaters;
  // The view reads from both parts, so a notice takes its place when either is missing.
  if (!fuelCell || !heater)
    return (
      <Screen>
        <Notice text={i18n.t("A part of this ENE-FARM is missing. Please delete it and add it again.")} />
      </Screen>
    );
  // The hooks of EneFarm need both parts and may not follow a conditional return, which is why it
  // is a component of its own. The cycle gets all the fuel cells and heaters found, though only
  // the first of each is shown and controlled.
  return <EneFarm fuelCell={fuelCell} heater={heater} members={[...fuelCells, ...heaters]} />;
}

interface EneFarmProps {
  fuelCell: EchonetAppliance;
  heater: EchonetAppliance;
  members: EchonetAppliance[];
}

/**
 * The text follows the mode in the properties passed in, not the user's choice. Whatever isn't
 * power_generation_on gets the suspend message.
 */
const confirmationOf = ({ power_generation_setting: mode }: Properties) =>
  i18n.t(
    mode === "power_generation_on"
      ? "Auto mode has been set. If you wish to set automatic power generation other than Auto mode, please use your remote control to do so."
      : "Suspend mode has been set.",
  );

function EneFarm({ fuelCell, heater, members }: EneFarmProps) {
  const { alert } = useScreenAlerts();
  const { run, isWaiting } = useEchonetCycle(members, { interval: 10_000 });
  const [isSheetOpen, setSheetOpen] = useState(false);
  // The mode picked in the sheet, kept until the sheet has closed; undefined when there is nothing
  // to send.
  const [chosen, setChosen] = useState<string>();

  const openSheet = () => {
    hapticFeedback("impactMedium");
    setSheetOpen(true);
  };
  const choose = (mode: string) => {
    setChosen(mode);
    setSheetOpen(false);
  };
  // The command is sent once the sheet is gone, because phones refuse to show the spinner over a closing modal.
  const sendChoice = () => {
    // The sheet can also be closed without a choice, and then no command may go out.
    if (!chosen) return;
    // Forgotten before the command runs, or the next closing of the sheet without a choice would
    // send the same mode again.
    setChosen(undefined);
    run({
      ...setProperty(fuelCell, "power_generation_setting", chosen),
      onConfirmed: (now) => alert("", confirmationOf(now)),
    });
  };

  return (
    <>
      <LoadingOverlay visible={isWaiting} />
      <ControlEneFarm
        fuelCell={propertiesOf(fuelCell)}
        heater={propertiesOf(heater)}
        onPressFillBath={() => toggleBathFilling(heater, run, alert)}
        onPressGenerationMode={openSheet}
      />
      <ModalSheet
        isModalVisible={isSheetOpen}
        label={i18n.t("Energy generation mode")}
        modalContainer={
          <SelectEnergyGenerationModeModal fuelCell={propertiesOf(fuelCell)} onSelect={choose} />
        }
        modalStaticHeight={300}
        onClosed={sendChoice}
        onClosePressed={() => setSheetOpen(false)}
      />
    </>
  );
}

/**
 * Each entry is at once the value to write, the value to compare with the current setting and the
 * text key of its label, so it can't be renamed for one use alone.
 */
const MODES = ["power_generation_on", "power_generation_off"] as const;

/**
 * The current mode is marked and disabled, which leaves only the other one to pick. If the setting
 * is missing or unknown, neither is marked and both can be picked.
 */
const SelectEnergyGenerationModeModal = (props: {
  fuelCell: Properties;
  onSelect: (mode: string) => void;
}) => (
  <SheetScrollView contentContainerStyle={column}>
    <CellGroup
      note={i18n.t(
        'Even if you operate the ENE-FARM at home from a remote control panel other than "Auto mode", the Tavelo Home app will display "Auto mode".',
      )}
    >
      {MODES.map((mode) => (
        <ChoiceCell
          disabled={mode === props.fuelCell.power_generation_setting}
          isSelected={mode === props.fuelCell.power_generation_setting}
          itemId={GAScreenItemID.SelectEnergyGeneration_Item_Cell}
          key={mode}
          label={i18n.t(mode)}
          onPress={() => props.onSelect(mode)}
        />
      ))}
    </CellGroup>
  </SheetScrollView>
);
