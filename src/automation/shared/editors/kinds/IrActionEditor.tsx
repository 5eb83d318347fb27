import { draftOf } from "@/automation/shared/actions";
import { type ApplianceWithSignals, SignalsGridView, SignalsPage } from "@/control/shared/remotes";

import type { ActionEditorProps } from "../editorContract";

/** The learned signals. As on every remote, the first press is the choice and nothing is left to save. */
export const IrActionEditor = ({ appliance, onSave }: ActionEditorProps<ApplianceWithSignals>) => (
  <SignalsPage>
    <SignalsGridView
      appliance={appliance}
      onPressSignal={(signal) => onSave(draftOf("signal", appliance, { signal }))}
    />
  </SignalsPage>
);
