import { type Automation, IntervalLevel } from "@/model/automation";

/** This slice holds the automation that is being edited. */
export interface AutomationState {
  name: string;
  home?: string;
  isActive: boolean;
  trigger?: Automation["triggers"][number];
  actions: Automation["actions"];
  /** Only a newer version knows these actions; they are saved as they came. */
  unknownActions?: Automation["unknownActions"];
  /** The actions keep the order of these ids. */
  actionIds?: Automation["actionIds"];
  filters: NonNullable<Automation["filters"]>;
  filterDatetime?: Automation["filterDatetime"];
  intervalLevel?: IntervalLevel;
  notification?: "always" | "never";
  /** This stays true until the user changes something. */
  initialized: boolean;
  nextTriggerType?: string;
}

export const initialAutomationState: AutomationState = {
  name: "",
  isActive: true,
  actions: [],
  filters: [],
  intervalLevel: IntervalLevel.None,
  notification: "always",
  initialized: true,
};
