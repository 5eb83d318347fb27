/*
 * Declares the cloud calls for automations, their recommendations and scenes, and turns the
 * replies into model objects. Creating, updating and sharing send what the record's own `toJson`
 * returns, so the format of those requests is decided in the model classes.
 * `AutomationOperationTest` differs: it picks the few fields that are needed to try out the
 * actions. Deleting and invoking need nothing but the ids in the path.
 */
import { Automation, AutomationRecommendation, AutomationSharedResponse } from "@/model/automation";
import { type AutomationEnergy, AutomationEnergyFactory } from "@/model/energyAutomation";
import { buildEach, type JsonObject, toObject, toRequiredList } from "@/model/json";
import type { Scene } from "@/model/scene";

import { describeError } from "../errors";
import { get, post } from "../http/declare";
import { asReceived, built } from "../http/results";

export interface HomeAutomations {
  home_appliances: Automation[];
  energy: AutomationEnergy[];
  recommendations: AutomationRecommendation[];
}

function toHomeAutomations(body: unknown): HomeAutomations {
  const reply = toObject(body, "automations");
  // The name is both the key read from the reply and the label handed to `toRequiredList`. Its
  // type is `keyof HomeAutomations`, so a misspelt name does not compile.
  const each = <Item>(name: keyof HomeAutomations, build: (json: JsonObject) => Item | undefined) =>
    buildEach(toRequiredList(reply[name], name), (item) => build(toObject(item)));
  return {
    home_appliances: each("home_appliances", (json) => new Automation(json)),
    energy: each("energy", (json) => AutomationEnergyFactory.create(json)),
    recommendations: each("recommendations", (json) => new AutomationRecommendation(json)),
  };
}

export const GetAutomations = get({ path: "/2/rules?home={home}", result: toHomeAutomations });

/**
 * Logs an entry that cannot be parsed and returns undefined for it, so that one such entry does
 * not make the whole location list fail. `toObject` is called inside the `try`, so an entry that
 * is not an object is handled the same way. The lists of `toHomeAutomations` have no such guard of
 * their own.
 */
function toGeofenceAutomation(item: unknown): Automation | undefined {
  try {
    return new Automation(toObject(item));
  } catch (error) {
    console.log("failed to parse automation", describeError(error));
    return undefined;
  }
}

export const GetGeofenceAutomationsFromEachHome = get({
  path: "/1/rules/location",
  result: (body) => buildEach(toRequiredList(body, "automations"), toGeofenceAutomation),
});

export const GetAutomationShared = get({
  path: "/1/shared_automations/{shared}?home={home}",
  result: built(AutomationSharedResponse),
});

export const AutomationOperationTest = post({
  path: "/1/rule_actions_test",
  // The path has no place for the home, so its id goes into the body. Each action is reduced to
  // its type and its own JSON; nothing else of the automation is sent.
  json: (home: string, { intervalLevel, actions }: Automation) => ({
    home,
    interval_level: intervalLevel,
    actions: actions.map(({ type, action }) => ({ type, action: action.toJson() })),
  }),
});

/**
 * The two wrappers below narrow the parameter, so that the calls built on them ask for an
 * automation or for a scene instead of accepting the union.
 */
const toJson = (record: Automation | Scene) => record.toJson();
const automationToJson = (automation: Automation) => toJson(automation);
const sceneToJson = (scene: Scene) => toJson(scene);

/**
 * The reply is typed with the new `id`, which the update, delete and invoke calls need for their
 * paths.
 */
export const CreateAutomation = post({
  path: "/1/rules",
  json: automationToJson,
  result: asReceived<JsonObject & { id: string }>,
});
export const UpdateAutomation = post({ path: "/1/rules/{automation}/update", json: automationToJson });
export const DeleteAutomation = post({ path: "/1/rules/{automation}/delete" });

export const ShareAutomation = post({
  path: "/1/automation_share",
  json: automationToJson,
  result: asReceived<{ url: string }>,
});

export const DeleteAutomationRecommendation = post({
  path: "/1/recommend_automations/{recommendation}/delete",
});

export const InvokeAutomationActions = post({ path: "/1/rules/{automation}/actions/invoke" });
export const InvokeHomeLocationEnter = post({ path: "/1/homes/{home}/location_entered" });
export const InvokeHomeLocationExit = post({ path: "/1/homes/{home}/location_exited" });

export const CreateScene = post({ path: "/1/scenes", json: sceneToJson });
export const UpdateScene = post({ path: "/1/scenes/{scene}/update", json: sceneToJson });
export const DeleteScene = post({ path: "/1/scenes/{scene}/delete" });
