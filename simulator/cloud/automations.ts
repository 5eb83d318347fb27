import type { JsonObject } from "@/model/json";

import { asText } from "../json";
import { adopt } from "../world/adopt";
import { currentNames } from "../world/present";
import type { Action, Automation, Scene } from "../world/records";
import { type Home, newId } from "../world/world";
import { homeOf } from "./access";
import { carryOut } from "./carryOut";
import { sceneOf } from "./control";
import { type Call, invalid, json, notFound, type Operations, plain, text } from "./operation";
import { removeControls } from "./removal";

const GEOFENCES = new Set(["location_enter", "location_exit", "location_enter_home", "location_exit_home"]);
const MAX_ACTIONS = 5;

function automationOf(call: Call, id: string): { home: Home; automation: Automation } {
  for (const home of call.world.homesOf(call.user)) {
    const automation = home.automations.find((candidate) => candidate.id === id);
    if (automation) return { home, automation };
  }
  throw notFound("The automation");
}

const withIds = <T extends JsonObject>(items: T[]): T[] =>
  items.map((item) => ({ ...item, id: item.id || newId() }));

/** A location trigger that names no users applies to whoever has saved it. */
function withUsers(item: JsonObject, user: string): JsonObject {
  const trigger = item.trigger as JsonObject;
  const namesNobody = Array.isArray(trigger.users) && trigger.users.length === 0;
  return namesNobody ? { ...item, trigger: { ...trigger, users: [user] } } : item;
}

function requireAutomation({ body, user }: Call): Omit<Automation, "id"> {
  const { triggers, actions } = body as { triggers: JsonObject[]; actions: Action[] };
  if (!Array.isArray(triggers) || triggers.length !== 1)
    throw invalid("An automation has one trigger", 400_050);
  if (!Array.isArray(actions) || actions.length > MAX_ACTIONS) {
    throw invalid(`An automation has ${MAX_ACTIONS} actions at most`, 400_051);
  }
  const named = triggers.map((trigger) => withUsers(trigger, user.id));
  return { ...body, triggers: withIds(named), actions: withIds(actions) } as Omit<Automation, "id">;
}

const requireActions = (call: Call): Action[] => {
  if (!Array.isArray(call.body.actions)) throw invalid("The actions must be a list");
  return withIds(call.body.actions as Action[]);
};

const perform = (home: Home, actions: Action[]) => {
  for (const action of actions) carryOut(home, action);
};

export const automations: Operations = {
  "GET /2/rules": plain((call) => {
    const home = homeOf(call, call.query.get("home") ?? "");
    const current = currentNames(home);
    return {
      home_appliances: current(home.automations),
      energy: current(home.energyAutomations),
      recommendations: home.recommendations.map((recommendation) => {
        const image = recommendation.image as { url: string };
        return { ...recommendation, image: { ...image, url: `${call.origin}${image.url}` } };
      }),
    };
  }),

  "GET /1/rules/location": plain(({ world, user }) =>
    world.homesOf(user).flatMap((home) => {
      const geofences = home.automations.filter(({ triggers }) => GEOFENCES.has(asText(triggers[0]?.type)));
      return currentNames(home)(geofences);
    }),
  ),

  "GET /1/shared_automations/{id}": plain((call, id) => {
    const home = homeOf(call, call.query.get("home") ?? "");
    const shared = call.world.shared.get(id);
    if (!shared) throw notFound("The shared automation");
    return {
      ...adopt(home, shared, call.world.language),
      view_analytics_event: { name: "view_shared_automation", parameters: { id } },
    };
  }),

  "POST /1/rule_actions_test": json(["home", "actions"], (call) =>
    perform(homeOf(call, text(call, "home")), requireActions(call)),
  ),

  "POST /1/rules": json(["name", "home", "triggers", "actions"], (call) => {
    const home = homeOf(call, text(call, "home"));
    const automation: Automation = {
      ...requireAutomation(call),
      id: `automation-${newId()}`,
    } as Automation;
    home.automations.push(automation);
    const suggestion = call.body.recommend_automation_id;
    home.recommendations = home.recommendations.filter(({ id }) => id !== suggestion);
    return automation;
  }),

  "POST /1/rules/{id}/update": json(["triggers", "actions"], (call, id) => {
    const { home, automation } = automationOf(call, id);
    const changed = { ...automation, ...requireAutomation(call), id } as Automation;
    home.automations = home.automations.map((other) => (other === automation ? changed : other));
    return changed;
  }),

  "POST /1/rules/{id}/delete": plain((call, id) => {
    const { home, automation } = automationOf(call, id);
    home.automations = home.automations.filter((other) => other !== automation);
  }),

  "POST /1/automation_share": json(["triggers", "actions"], (call) => {
    const id = newId();
    const { id: _, home: __, ...shared } = call.body;
    call.world.shared.set(id, shared);
    return { url: `${call.origin}/app/1/shared_automations?id=${id}` };
  }),

  "POST /1/recommend_automations/{id}/delete": plain((call, id) => {
    for (const home of call.world.homesOf(call.user)) {
      home.recommendations = home.recommendations.filter((recommendation) => recommendation.id !== id);
    }
  }),

  "POST /1/rules/{id}/actions/invoke": plain((call, id) => {
    const { home, automation } = automationOf(call, id);
    perform(home, automation.actions);
  }),

  "POST /1/homes/{id}/location_entered": plain((call, id) => moveMember(call, homeOf(call, id), "at_home")),
  "POST /1/homes/{id}/location_exited": plain((call, id) =>
    moveMember(call, homeOf(call, id), "away_from_home"),
  ),

  "POST /1/scenes": json(["name", "home", "actions"], (call) => {
    const home = homeOf(call, text(call, "home"));
    const scene = { ...call.body, id: `scene-${newId()}`, actions: requireActions(call) } as Scene;
    home.controls.push({ type: "scene", payload: scene });
    return scene;
  }),

  "POST /1/scenes/{id}/update": json(["name", "actions"], (call, id) =>
    Object.assign(sceneOf(call, id).scene, call.body, { id, actions: requireActions(call) }),
  ),

  "POST /1/scenes/{id}/delete": plain((call, id) => {
    const { home, scene } = sceneOf(call, id);
    removeControls(home, ({ payload }) => payload === scene);
  }),
};

/** The first to arrive and the last to leave start the home's own location automations. */
function moveMember(call: Call, home: Home, state: "at_home" | "away_from_home") {
  const isAnybodyIn = () => home.members.some(({ location_state }) => location_state === "at_home");
  const before = isAnybodyIn();
  const member = home.members.find(({ user }) => user === call.user);
  if (member) member.location_state = state;
  if (isAnybodyIn() === before) return;
  const trigger = state === "at_home" ? "location_enter_home" : "location_exit_home";
  for (const { is_active, triggers, actions } of home.automations) {
    if (is_active && triggers[0]?.type === trigger) perform(home, actions);
  }
}
