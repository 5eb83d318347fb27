import { draftOf } from "@/automation/shared/actions";
import { type ApplianceWithSignals, SignalsGridView, SignalsPage } from "@/control/shared/remotes";

import type { ActionEditorProps } from "../editorContract";

/** As on every remote control, pressing a learned signal chooses it, so there is no Save button. */
export const IrActionEditor = ({ appliance, onSave }: ActionEditorProps<ApplianceWithSignals>) => (
  <SignalsPage>
    <SignalsGridView
      appliance={appliance}
      onPressSignal={(signal) => onSave(draftOf("signal", appliance, { signal }))}
    />
  </SignalsPage>
);
