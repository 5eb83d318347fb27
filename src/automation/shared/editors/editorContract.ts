import type { ActionDraft } from "@/automation/shared/actions";
import type { ApplianceBase } from "@/model/appliance";

/** An editor fills its screen and sends nothing to the appliance. */
export interface ActionEditorProps<Appliance extends ApplianceBase> {
  /** This is the appliance's record in the current home. */
  appliance: Appliance;
  /** The action that is changed; absent for a new one. */
  edited?: ActionDraft;
  /** Gets the finished action. Leaving the screen is up to whoever opened it. */
  onSave: (draft: ActionDraft) => void;
}
