/*
 * Puts a light's remote and its learned signals side by side in a horizontal scroll view. A press
 * on either page saves at once.
 */
import { draftOf } from "@/automation/shared/actions";
import { HorizontalScrollView } from "@/control/shared/HorizontalScrollView";
import { ControlLightView, RemotePage } from "@/control/shared/remotes";
import type { ApplianceLight } from "@/model/appliance";

import type { ActionEditorProps } from "../editorContract";
import { IrActionEditor } from "./IrActionEditor";

/**
 * The remote gives a "light" action with the button's name, while the signals page builds its own
 * "signal" action.
 */
export const LightActionEditor = ({ appliance, onSave }: ActionEditorProps<ApplianceLight>) => (
  <HorizontalScrollView>
    <RemotePage>
      <ControlLightView
        appliance={appliance}
        onButtonPressed={({ name: button }) => onSave(draftOf("light", appliance, { params: { button } }))}
      />
    </RemotePage>
    <IrActionEditor appliance={appliance} onSave={onSave} />
  </HorizontalScrollView>
);
