/*
 * Builds the typed tiles of the Control tab from JSON and writes them back. The item's type picks
 * a class, whose constructor parses the payload and hands it to the shared base; the base then
 * writes any tile as its type and its payload's own JSON.
 */
import { ApplianceBase, ApplianceGroupBase } from "../appliance";
import type { JsonObject } from "../json";
import { Scene } from "../scene";
import { type Changes, withChanges } from "../values";

type Payload = { toJson(): JsonObject };

/** Each item is a tile in the Control tab's grid. */
abstract class ControlItemRecord<T extends Payload> {
  /**
   * Subclasses set this field after the base constructor has returned, so that constructor can't
   * read it.
   */
  abstract readonly type: string;
  readonly payload: T;

  constructor(payload: T) {
    this.payload = payload;
  }

  with(changes: Changes<this>): this {
    return withChanges(this, changes);
  }

  toJson(): JsonObject {
    return { type: this.type, payload: this.payload.toJson() };
  }
}

export class ControlItemAppliance extends ControlItemRecord<ApplianceBase> {
  readonly type = "appliance";

  constructor(json: JsonObject) {
    super(ApplianceBase.parse(json.payload));
  }
}

export class ControlItemApplianceGroup extends ControlItemRecord<ApplianceGroupBase> {
  readonly type = "appliance_group";

  constructor(json: JsonObject) {
    super(ApplianceGroupBase.parse(json.payload));
  }
}

export class ControlItemScene extends ControlItemRecord<Scene> {
  readonly type = "scene";

  constructor(json: JsonObject) {
    super(new Scene(json.payload));
  }
}

export type ControlItem = ControlItemAppliance | ControlItemApplianceGroup | ControlItemScene;

/** An item of a type that this version doesn't know gives undefined. */
export function toControlItem(json: JsonObject): ControlItem | undefined {
  switch (json.type) {
    // A known type with a payload that can't be parsed throws instead of giving undefined. The
    // dashboard logs the first case and passes over the second silently.
    case "appliance":
      return new ControlItemAppliance(json);
    case "appliance_group":
      return new ControlItemApplianceGroup(json);
    case "scene":
      return new ControlItemScene(json);
    default:
      return undefined;
  }
}
