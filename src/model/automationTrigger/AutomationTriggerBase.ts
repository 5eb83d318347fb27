import { type JsonObject, omitAbsent, toObject, toText } from "../json";
import { type Changes, withChanges } from "../values/withChanges";

/** The names of triggers depend on these settings of the user. */
export interface TriggerUser {
  temp_unit?: string;
  distance_unit?: string;
}

export interface TriggerHome {
  location?: { radius?: number } | null;
}

interface TriggerPayload {
  toJson(): JsonObject;
}

export abstract class AutomationTriggerBase<Type extends string, Payload extends TriggerPayload> {
  /** A trigger that was never saved has no id. */
  readonly id?: string;
  readonly type: Type;
  readonly trigger: Payload;

  constructor(json: JsonObject, Payload: new (json: JsonObject) => Payload) {
    this.id = toText(json.id);
    // The cast is safe, because the caller chose this class by the type.
    this.type = json.type as Type;
    this.trigger = new Payload(toObject(json.trigger, "trigger"));
  }

  /** Describes the condition in one line. */
  abstract name(user: TriggerUser, home?: TriggerHome): string;

  with(changes: Changes<this>): this {
    return withChanges(this, changes);
  }

  toJson(): JsonObject {
    return omitAbsent({ id: this.id, type: this.type, trigger: this.trigger.toJson() });
  }
}
