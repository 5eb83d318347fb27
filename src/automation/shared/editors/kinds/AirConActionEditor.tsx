import { useState } from "react";

import { draftOf } from "@/automation/shared/actions";
import { AirConParams } from "@/model/aircon";
import type { ApplianceAirCon } from "@/model/appliance";

import type { ActionEditorProps } from "../editorContract";
import { useSaveButton } from "../useSaveButton";
import { ActionACView } from "./ActionACView";

export function AirConActionEditor({ appliance, edited, onSave }: ActionEditorProps<ApplianceAirCon>) {
  const [working, setWorking] = useState(() =>
    edited ? appliance.with({ settings: new AirConParams(edited.action.params) }) : appliance.copyToEdit(),
  );
  useSaveButton(() => onSave(draftOf("aircon", working, { params: working.settings.toJson() })));
  return <ActionACView airConditioner={working} onUpdateSettings={setWorking} />;
}
