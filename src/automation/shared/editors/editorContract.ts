import type { ActionDraft } from "@/automation/shared/actions";
import type { ApplianceBase } from "@/model/appliance";

/** An editor fills its screen and sends nothing to the appliance. */
export interface ActionEditorProps<Appliance extends ApplianceBase> {
  /** This is the appliance's record in the current home. */
  appliance: Appliance;
  /** This is the action being changed. A new action has none. */
  edited?: ActionDraft;
  /** The callback gets the finished action. The caller is responsible for leaving the screen. */
  onSave: (draft: ActionDraft) => void;
}
