/*
 * Builds an air conditioner action on a working appliance that is held in state until the header's
 * Save button is pressed. Changes from the panel pass through `change` before they are stored.
 */
import { useState } from "react";

import { draftOf } from "@/automation/shared/actions";
import { AirConParams } from "@/model/aircon";
import type { ApplianceAirCon } from "@/model/appliance";

import type { ActionEditorProps } from "../editorContract";
import { useSaveButton } from "../useSaveButton";
import { ActionACView } from "./ActionACView";

export function AirConActionEditor({ appliance, edited, onSave }: ActionEditorProps<ApplianceAirCon>) {
  // This stays the same object over all renders, because `change` compares `working` with it to
  // recognise the first edit.
  const [opened] = useState(() =>
    edited ? appliance.with({ settings: new AirConParams(edited.action.params) }) : appliance.copyToEdit(),
  );
  const [working, setWorking] = useState(opened);

  const change = (changed: ApplianceAirCon) => {
    // The air conditioner may be off now, but whoever first chooses a temperature means a new action to run it.
    if (!edited && working === opened && !working.isOn() && !changed.isOn()) changed.togglePower();
    // From here on `working` is no longer `opened`, so a later change that turns the power off is
    // kept.
    setWorking(changed);
  };
  useSaveButton(() => onSave(draftOf("aircon", working, { params: working.settings.toJson() })));
  return <ActionACView airConditioner={working} onUpdateSettings={change} />;
}
