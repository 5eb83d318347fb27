import { i18n } from "@/i18n";
import { type Automation, IntervalLevel } from "@/model/automation";

/** The automation that is being edited. */
export interface AutomationState {
  name: string;
  home?: string;
  isActive: boolean;
  trigger?: Automation["triggers"][number];
  actions: Automation["actions"];
  filters: NonNullable<Automation["filters"]>;
  filterDatetime?: Automation["filterDatetime"];
  intervalLevel: IntervalLevel;
  notification: "always" | "never";
  /** True until the user changes something. */
  initialized: boolean;
  nextTriggerType?: string;
}

export const initialAutomationState: AutomationState = {
  name: i18n.t("Untitled Automation"),
  isActive: true,
  actions: [],
  filters: [],
  intervalLevel: IntervalLevel.None,
  notification: "always",
  initialized: true,
};
