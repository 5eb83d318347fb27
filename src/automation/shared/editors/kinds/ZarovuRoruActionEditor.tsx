/*
 * Collects the parameters that the control reports and saves them as a "mornin_plus" action from
 * the header's button.
 */
import { useState } from "react";

import { ControlZarovuRoru } from "@/appliance_control/shared/curtain/ControlZarovuRoru";
import { draftOf } from "@/automation/shared/actions";
import type { ApplianceZarovuRoru, ZarovuRoruControlParams } from "@/model/appliance";

import type { ActionEditorProps } from "../editorContract";
import { useSaveButton } from "../useSaveButton";

export function ZarovuRoruActionEditor({
  appliance,
  edited,
  onSave,
}: ActionEditorProps<ApplianceZarovuRoru>) {
  // This starts empty even when an action is edited. Save stays disabled until the control reports
  // parameters with a `command`.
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
