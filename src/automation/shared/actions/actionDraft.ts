import type { ApplianceBase } from "@/model/appliance";
import type { AutomationAction } from "@/model/automationAction";
import type { JsonObject } from "@/model/json";
import type { SceneAction } from "@/model/scene";

/**
 * An editor starts from a draft and hands one back. It is the cloud's form of an action, which scenes and
 * automations share. The caller keeps the action's id and its place in the list.
 */
export interface ActionDraft {
  type: string;
  action: JsonObject;
}

/** An action can only be saved if scenes and automations both know its type. */
type DraftType = SceneAction["type"] & AutomationAction["type"];

export const draftOf = (type: DraftType, appliance: ApplianceBase, command: JsonObject): ActionDraft => ({
  type,
  action: { appliance: appliance.toJson(), ...command },
});

/** A button pusher can only click, so its action needs no editor. */
export const clickDraft = (appliance: ApplianceBase): ActionDraft =>
  draftOf("sesame_bot", appliance, { params: { control_type: "click" } });
