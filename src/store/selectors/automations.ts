import { type Automation, concernsUser } from "@/model/automation";
import type { User } from "@/model/home";
import type { Scene } from "@/model/scene";

import { isSceneOnDevice } from "./appliances";

type Trigger = Automation["triggers"][number];
type Action = Automation["actions"][number];

function deviceOfTrigger(trigger: Trigger): string | undefined {
  if (!("trigger" in trigger)) return undefined;
  const payload = trigger.trigger;
  if ("device" in payload) return payload.device.id;
  return "appliance" in payload ? payload.appliance.device.id : undefined;
}

/** Keeps the automations that the hub triggers or that act through it, directly or by way of a scene. */
export function filterAutomationsOnDevice(
  automations: Automation[],
  scenes: Scene[],
  deviceId: string,
): Automation[] {
  const sceneIds = new Set(scenes.filter((scene) => isSceneOnDevice(scene, deviceId)).map(({ id }) => id));
  const isOnDevice = ({ action }: Action) =>
    "scene" in action ? sceneIds.has(action.scene.id) : action.appliance.device.id === deviceId;
  return automations.filter(
    ({ triggers, actions }) =>
      triggers.some((trigger) => deviceOfTrigger(trigger) === deviceId) || actions.some(isOnDevice),
  );
}

/** Leaves out the location automations that wait for another member. */
export const filterAutomationsByUser = (automations: Automation[], user?: Partial<User>): Automation[] =>
  automations.filter((automation) => concernsUser(automation, user));
