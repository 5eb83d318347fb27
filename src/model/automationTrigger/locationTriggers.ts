/*
 * Models the two kinds of geofence trigger and names them with their radius. One carries its own
 * place and people in a payload; the other carries only an id and a type, and takes the radius
 * from the home passed to name(). Both format the radius through the same helper, in the user's
 * distance unit.
 */
import { withRemark } from "@/i18n";

import { type JsonObject, type JsonOf, omitAbsent, toList, toNumber, toText } from "../json";
import { type Changes, withChanges } from "../values/withChanges";
import { AutomationTriggerBase, type TriggerHome, type TriggerUser } from "./AutomationTriggerBase";
import { roundTriggerLocationRadius } from "./thresholds";
import { geofenceTriggerTypeName } from "./triggerTypes";

class AutomationTriggerLocationPayload {
  /** The radius is in metres. */
  readonly radius: number;
  readonly latitude: number;
  readonly longitude: number;
  /** The phone's location service knows the geofence by this identifier, so a copy must keep it. */
  readonly identifier: string;
  /** These are the ids of the people whose arrival or departure fires the trigger. */
  readonly users: string[];

  constructor(json: JsonObject) {
    this.radius = toNumber(json.radius) ?? 0;
    this.latitude = toNumber(json.latitude) ?? 0;
    this.longitude = toNumber(json.longitude) ?? 0;
    this.identifier = toText(json.identifier) ?? "";
    // Entries that are not strings are dropped, so a copy written by toJson() lacks them too.
    this.users = toList(json.users).filter((user) => typeof user === "string");
  }

  toJson(): JsonOf<AutomationTriggerLocationPayload> {
    const { radius, latitude, longitude, identifier, users } = this;
    return { radius, latitude, longitude, identifier, users };
  }
}

export class AutomationTriggerLocation extends AutomationTriggerBase<
  "location_enter" | "location_exit",
  AutomationTriggerLocationPayload
> {
  constructor(json: JsonObject) {
    super(json, AutomationTriggerLocationPayload);
  }

  name(user: TriggerUser): string {
    // The radius is rounded for display only: 130 m reads "100m", or "400ft" for an imperial user.
    const radius = roundTriggerLocationRadius(this.trigger.radius, user.distance_unit);
    return withRemark(geofenceTriggerTypeName(this.type), radius);
  }
}

/** The place is the home's own, so the trigger holds none. */
export class AutomationTriggerHomeLocation {
  readonly id?: string;
  readonly type: "location_enter_home" | "location_exit_home";

  constructor(json: JsonObject) {
    this.id = toText(json.id);
    // The cast checks nothing. toAutomationTrigger() picks this class by the same type, so the
    // value is already known there.
    this.type = json.type as AutomationTriggerHomeLocation["type"];
  }

  name(user: TriggerUser, home?: TriggerHome): string {
    const radius = roundTriggerLocationRadius(home?.location?.radius, user.distance_unit);
    const name = geofenceTriggerTypeName(this.type);
    // Without a home, or a radius in its location, there is no radius text and the remark is left
    // out.
    return radius ? withRemark(name, radius) : `${name} `;
  }

  with(changes: Changes<this>): this {
    return withChanges(this, changes);
  }

  toJson(): JsonOf<AutomationTriggerHomeLocation> {
    // The empty trigger object keeps the outer shape that the other triggers have.
    return omitAbsent({ id: this.id, type: this.type, trigger: {} });
  }
}
