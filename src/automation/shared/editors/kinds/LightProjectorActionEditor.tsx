/*
 * Shows the projector's remote and turns each press into a finished "light_projector" action that
 * carries the name of the pressed button.
 */
import { draftOf } from "@/automation/shared/actions";
import { ControlLightProjectorView } from "@/control/shared/remotes";
import type { ApplianceLightProjector } from "@/model/appliance";

import type { ActionEditorProps } from "../editorContract";

export const LightProjectorActionEditor = ({
  appliance,
  onSave,
}: ActionEditorProps<ApplianceLightProjector>) => (
  <ControlLightProjectorView
    appliance={appliance}
    onPress={({ name: button }) => onSave(draftOf("light_projector", appliance, { params: { button } }))}
  />
);
