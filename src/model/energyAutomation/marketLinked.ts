import {
  copyOf,
  type JsonObject,
  type JsonOf,
  omitAbsent,
  toBoolean,
  toNumber,
  toObject,
  toRequiredList,
  toText,
} from "../json";
import { type Changes, withChanges } from "../values/withChanges";

/** An "automatic" trigger acts in the day's most expensive hours, and a "manual" one from a chosen price up. */
export type JepxSemTrigger = {
  id?: string;
  type?: "automatic" | "manual";
  automatic?: { logic?: "max1h" | "max2h" | "max3h" };
  /** The price is in yen per kWh. */
  manual?: { threshold?: number };
};

export type JepxSemAdjustType = "adjust1" | "adjust2" | "stop" | "fan";

export class AutomationJepxSemAction {
  /** The appliance stays as it was received, since only its id counts. */
  readonly appliance: JsonObject & { id?: string };
  readonly adjustType?: JepxSemAdjustType;

  constructor(json: JsonObject) {
    this.appliance = toObject(json.appliance ?? {}, "appliance") as JsonObject & { id?: string };
    this.adjustType = toText(json.adjust_type) as JepxSemAdjustType | undefined;
  }

  with(changes: Changes<AutomationJepxSemAction>): AutomationJepxSemAction {
    return withChanges<AutomationJepxSemAction>(this, changes);
  }

  toJson(): JsonOf<AutomationJepxSemAction> {
    return omitAbsent({ appliance: copyOf(this.appliance), adjust_type: this.adjustType });
  }
}

/** This automation turns a home's air conditioners down while the market price is high. */
export class AutomationJepxSem {
  readonly isActive?: boolean;
  readonly home?: string;
  readonly trigger: JepxSemTrigger;
  readonly actions: AutomationJepxSemAction[];
  readonly notification?: "always" | "never";

  constructor(json: JsonObject) {
    this.isActive = toBoolean(json.is_active);
    this.home = toText(json.home);
    this.trigger = copyOf(toObject(json.trigger ?? {}, "trigger")) as JepxSemTrigger;
    this.actions = toRequiredList(json.actions, "actions").map(
      (action) => new AutomationJepxSemAction(toObject(action, "action")),
    );
    this.notification = toText(json.notification) as "always" | "never" | undefined;
  }

  /** Tells whether the automation may be saved. */
  validate(): boolean {
    const { type, automatic, manual } = this.trigger;
    if (!type) return false;
    if (type === "automatic" && !automatic?.logic) return false;
    if (type === "manual" && !manual?.threshold) return false;
    const ids = this.actions.map(({ appliance }) => appliance.id);
    return ids.every(Boolean) && new Set(ids).size === ids.length;
  }

  with(changes: Changes<AutomationJepxSem>): AutomationJepxSem {
    return withChanges<AutomationJepxSem>(this, changes);
  }

  toJson(): JsonOf<AutomationJepxSem> {
    return omitAbsent({
      is_active: this.isActive,
      home: this.home,
      trigger: copyOf(this.trigger),
      actions: this.actions.map((action) => action.toJson()),
      notification: this.notification,
    });
  }
}

/** This notification is sent when the market price crosses a threshold. */
export class JepxNotification {
  readonly id?: string;
  readonly automatic?: JsonObject;
  /** The price is in yen per kWh. */
  readonly manual?: { threshold?: number };
  readonly type?: string;
  readonly isActive?: boolean;
  readonly direction?: "up" | "down";
  readonly minutesBefore?: number;

  constructor(json: JsonObject) {
    this.id = toText(json.id);
    this.automatic = json.automatic == null ? undefined : copyOf(toObject(json.automatic, "automatic"));
    this.manual = json.manual == null ? undefined : copyOf(toObject(json.manual, "manual"));
    this.type = toText(json.type);
    this.isActive = toBoolean(json.is_active);
    this.direction = toText(json.direction) as "up" | "down" | undefined;
    this.minutesBefore = toNumber(json.minutes_before);
  }

  with(changes: Changes<JepxNotification>): JepxNotification {
    return withChanges<JepxNotification>(this, changes);
  }

  toJson(): JsonOf<JepxNotification> {
    return omitAbsent({
      id: this.id,
      automatic: copyOf(this.automatic),
      manual: copyOf(this.manual),
      type: this.type,
      is_active: this.isActive,
      direction: this.direction,
      minutes_before: this.minutesBefore,
    });
  }
}
