import type { ApplianceBase } from "@/model/appliance";
import type { JsonObject } from "@/model/json";

/**
 * What an editor starts from and hands back: the cloud's form of an action, which scenes and automations have in
 * common. Whoever opened the editor keeps the action's id and its place in the list.
 */
export interface ActionDraft {
  type: string;
  action: JsonObject;
}

export const draftOf = (type: string, appliance: ApplianceBase, command: JsonObject): ActionDraft => ({
  type,
  action: { appliance: appliance.toJson(), ...command },
});

/** The one thing that a button pusher can do, so it needs no editor. */
export const clickDraft = (appliance: ApplianceBase): ActionDraft =>
  draftOf("sesame_bot", appliance, { params: { control_type: "click" } });
