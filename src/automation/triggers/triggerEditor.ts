import type { AutomationTrigger, AutomationTriggerType } from "@/model/automationTrigger";

/** An editor works on a choice of its own; the working copy changes only when the user saves. */
export interface TriggerEditorProps<Trigger extends AutomationTrigger = AutomationTrigger> {
  /** The editor was opened with this type. The user may turn it into its counterpart. */
  triggerType: Trigger["type"];
  /** This is the trigger being changed. A new trigger has none. */
  loaded?: Trigger;
  onSave: (trigger: AutomationTrigger) => void;
}

/** A trigger of another type is a new one to the cloud. */
export const idIfSameType = (loaded: AutomationTrigger | undefined, type: AutomationTriggerType) =>
  loaded?.type === type ? loaded.id : undefined;
