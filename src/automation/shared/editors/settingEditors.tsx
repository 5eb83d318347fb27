/*
 * Provides the editors in which the user adjusts settings first and saves them afterwards. Each
 * keeps its draft in local state, which the control updates, and `useSaveButton` turns the latest
 * draft into an action.
 */
import { useState } from "react";

import { ControlZarovuRoru } from "@/appliance_control/shared/curtain";
import { draftOf } from "@/automation/shared/actions";
import { AirConParams } from "@/model/aircon";
import type { ApplianceAirCon, ApplianceZarovuRoru, ZarovuRoruControlParams } from "@/model/appliance";

import { ActionACView } from "./ActionACView";
import type { ActionEditorProps } from "./editorContract";
import { useSaveButton } from "./useSaveButton";

// Here the action consists of several settings, and the header has a button to save them.

export function AirConActionEditor({ appliance, edited, onSave }: ActionEditorProps<ApplianceAirCon>) {
  // The initializer runs only on the first render, so new props don't overwrite the user's
  // changes. The parameters of an edited action replace the appliance's settings; a new action
  // starts from those settings.
  const [working, setWorking] = useState(() =>
    edited ? appliance.with({ settings: new AirConParams(edited.action.params) }) : appliance,
  );
  useSaveButton(() => onSave(draftOf("aircon", working, { params: working.settings.toJson() })));
  return <ActionACView airConditioner={working} onUpdateSettings={setWorking} />;
}

export function ZarovuRoruActionEditor({
  appliance,
  edited,
  onSave,
}: ActionEditorProps<ApplianceZarovuRoru>) {
  // The draft starts without a `command`, and Save is disabled for as long as it has none.
  const [params, setParams] = useState<ZarovuRoruControlParams>({});
  useSaveButton(() => onSave(draftOf("mornin_plus", appliance, { params })), !params.command);
  return (
    <ControlZarovuRoru
      initialParams={edited?.action.params as ZarovuRoruControlParams | undefined}
      onParamsUpdate={setParams}
      zarovuRoru={appliance.mornin_plus}
    />
  );
}
