import { type AutomationAction, toAutomationAction } from "../automationAction";
import { type AutomationTrigger, isGeofenceTrigger, toAutomationTrigger } from "../automationTrigger";
import {
  isObject,
  type JsonObject,
  type JsonOf,
  type JsonValue,
  omitAbsent,
  toBoolean,
  toList,
  toNumber,
  toObject,
  toRequiredList,
  toText,
} from "../json";
import { actionsToJson } from "../values/actionsToJson";
import { type Changes, withChanges } from "../values/withChanges";
import { AutomationFilterDatetime } from "./AutomationFilterDatetime";
import type { AutomationNotification, IntervalLevel } from "./settings";

export class Automation {
  readonly actions: AutomationAction[] = [];
  /**
   * Only a newer version knows these actions. They are never shown, but written back, so that saving deletes
   * none.
   */
  readonly unknownActions: JsonObject[] = [];
  /** These are the ids of all actions, known or not, in the order in which they run. */
  readonly actionIds: string[] = [];
  /** An automation that was never saved has no id. */
  readonly id?: string;
  readonly name?: string;
  readonly home?: string;
  readonly isActive?: boolean;
  /** The application writes exactly one trigger. */
  readonly triggers: AutomationTrigger[];
  /** There is at most one filter, which says who must be at home. */
  readonly filters?: { type: string }[];
  readonly filterDatetime?: AutomationFilterDatetime;
  readonly intervalLevel?: IntervalLevel;
  readonly notification?: AutomationNotification;
  /** This names the shared automation that this one was created from. */
  readonly shared_automation_id?: string;
  readonly recommend_automation_id?: string;

  constructor(json: JsonObject) {
    this.id = toText(json.id);
    this.name = toText(json.name);
    this.home = toText(json.home);
    this.isActive = toBoolean(json.is_active);
    this.triggers = toRequiredList(json.triggers, "triggers").map(toAutomationTrigger);
    toList(json.actions).forEach((action) => this.addAction(action));
    this.filters = Array.isArray(json.filters)
      ? (json.filters.filter(isObject) as { type: string }[])
      : undefined;
    this.filterDatetime = isObject(json.filter_datetime)
      ? new AutomationFilterDatetime(json.filter_datetime)
      : undefined;
    this.intervalLevel = toNumber(json.interval_level) as IntervalLevel | undefined;
    this.notification = toText(json.notification) as AutomationNotification | undefined;
    this.shared_automation_id = toText(json.shared_automation_id) || undefined;
    this.recommend_automation_id = toText(json.recommend_automation_id) || undefined;
  }

  private addAction(value: JsonValue): void {
    this.actionIds.push(toText(toObject(value).id) ?? "");
    const action = toAutomationAction(value);
    if (action) {
      this.actions.push(action);
      return;
    }
    const { id, type } = toObject(value);
    console.log(`unknown AutomationAction: ${JSON.stringify({ id, type })}`);
    this.unknownActions.push(toObject(value));
  }

  /** Tells whether the automation needs the phone to report its place. */
  activeGeoAutomation(): boolean {
    return this.isActive === true && this.triggers.some(isGeofenceTrigger);
  }

  with(changes: Changes<Automation>): Automation {
    return withChanges<Automation>(this, changes);
  }

  toJson(): JsonOf<Automation, "actionIds" | "unknownActions"> {
    return omitAbsent({
      id: this.id,
      name: this.name,
      home: this.home,
      is_active: this.isActive,
      triggers: this.triggers.map((trigger) => trigger.toJson()),
      actions: actionsToJson(this),
      filters: this.filters,
      filter_datetime: this.filterDatetime?.toJson() ?? null,
      interval_level: this.intervalLevel,
      notification: this.notification,
      shared_automation_id: this.shared_automation_id,
      recommend_automation_id: this.recommend_automation_id,
    });
  }
}

/** A place of its own lists the members whose phones watch it. Triggers that list nobody concern everybody. */
export function concernsUser(
  { triggers }: Pick<Automation, "triggers">,
  user: { id?: string } | undefined,
): boolean {
  const listed = triggers.flatMap((trigger) =>
    trigger.type === "location_enter" || trigger.type === "location_exit" ? trigger.trigger.users : [],
  );
  return !user || listed.length === 0 || listed.some((id) => id === user.id);
}
