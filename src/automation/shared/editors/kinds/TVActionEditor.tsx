/*
 * Puts a TV's remote and its learned signals side by side in a horizontal scroll view. A press on
 * either page saves at once.
 */
import { draftOf } from "@/automation/shared/actions";
import { HorizontalScrollView } from "@/control/shared/HorizontalScrollView";
import { ControlTVView, RemotePage } from "@/control/shared/remotes";
import type { ApplianceTV } from "@/model/appliance";

import type { ActionEditorProps } from "../editorContract";
import { IrActionEditor } from "./IrActionEditor";

/**
 * The remote gives a "tv" action with the button's name, while the signals page builds its own
 * "signal" action.
 */
export const TVActionEditor = ({ appliance, onSave }: ActionEditorProps<ApplianceTV>) => (
  <HorizontalScrollView>
    <RemotePage>
      <ControlTVView
        appliance={appliance}
        onButtonPressed={({ name: button }) => onSave(draftOf("tv", appliance, { params: { button } }))}
      />
    </RemotePage>
    <IrActionEditor appliance={appliance} onSave={onSave} />
  </HorizontalScrollView>
);
