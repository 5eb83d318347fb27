import {
  type JsonObject,
  type JsonOf,
  omitAbsent,
  toNumber,
  toObject,
  toRequiredList,
  toText,
} from "../json";
import { type Changes, withChanges } from "../values";
import { actionsToJson } from "../values/actionsToJson";
import { type SceneAction, toSceneAction } from "./sceneActions";

/** Automations keep only this much of a scene, without its actions. */
export class SceneCore {
  readonly id: string;
  readonly name: string;
  readonly home?: string;
  readonly image?: string;
  /** The scene may run again at once (0), after a short while (1) or after a long one (2). */
  readonly intervalLevel?: number;

  constructor(value: unknown) {
    const json = toObject(value, "scene");
    this.id = toText(json.id) ?? "";
    this.name = toText(json.name) ?? "";
    this.home = toText(json.home);
    this.image = toText(json.image);
    this.intervalLevel = toNumber(json.interval_level);
  }

  with(changes: Changes<this>): this {
    return withChanges(this, changes);
  }

  toJson(): JsonOf<SceneCore> {
    return omitAbsent({
      id: this.id,
      name: this.name,
      home: this.home,
      image: this.image,
      interval_level: this.intervalLevel,
    });
  }
}

export class Scene extends SceneCore {
  readonly actions: SceneAction[] = [];
  /**
   * Only a newer version knows these actions. They are never shown, but written back, so that saving deletes
   * none.
   */
  readonly unknownActions: JsonObject[] = [];
  /** These are the ids of all actions, known or not, in the order in which they run. */
  readonly actionIds: string[] = [];

  constructor(value: unknown) {
    super(value);
    for (const item of toRequiredList(toObject(value).actions, "actions")) {
      const json = toObject(item, "scene action");
      const action = toSceneAction(json);
      this.actionIds.push(toText(json.id) ?? "");
      if (action) {
        this.actions.push(action);
      } else {
        console.log(`unknown SceneAction: ${JSON.stringify({ id: json.id, type: json.type })}`);
        this.unknownActions.push(json);
      }
    }
  }

  override toJson(): JsonOf<Scene, "actionIds" | "unknownActions"> {
    return {
      ...super.toJson(),
      actions: actionsToJson(this),
    };
  }
}
