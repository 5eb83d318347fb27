/*
 * Turns an action of a scene or an automation into the short text for its row. Where the action
 * holds just a button's name or raw settings, the readable text comes from the home's appliance
 * record, after a check that the record has the matching type. What can't be resolved becomes an
 * empty string, not an error.
 */
import { i18n } from "@/i18n";
import {
  type ApplianceBase,
  type ApplianceBlePrivate,
  type BlePrivateMacro,
  type Signal,
  zarovuRoruControlParamsActionLabel,
} from "@/model/appliance";
import type { AutomationAction } from "@/model/automationAction";
import type { SceneAction } from "@/model/scene";

const labelOf = (buttons: Signal[], name: string | undefined): string =>
  buttons.find((button) => button.name === name)?.label ?? "";

/** A macro is named by the label of the button that runs it. */
function blePrivateControlParamsActionLabel(
  { ble }: ApplianceBlePrivate,
  macro: Partial<BlePrivateMacro>,
): string {
  // The macros are keyed by the uuid of their button, so the search runs from the macro's id back
  // to the key. With `{ b1: { id: "m7" } }`, the id "m7" gives "b1", and the button with that uuid
  // supplies the label. The empty array lets the destructuring give undefined when nothing
  // matches.
  const [uuid] = Object.entries(ble.macros).find(([, own]) => own?.id === macro.id) ?? [];
  const button = ble.layout.templates.find((node) => node.type === "button" && node.uuid === uuid);
  return (uuid && button?.type === "button" && button.label) || "";
}

/** Describes the action in a few words; `appliance` is the home's own record, which may be gone. */
export function describeAction(
  action: SceneAction | AutomationAction,
  appliance: ApplianceBase | undefined,
): string {
  switch (action.type) {
    case "aircon":
      return appliance?.type === "AC" ? action.action.params.settingLabel(appliance) : "";
    case "slowstart_aircon":
      // With Eco Start the settings lie one level deeper, under `payload`.
      return appliance?.type === "AC" ? action.action.payload.params.settingLabel(appliance) : "";
    case "signal":
      return action.action.signal.name ?? "";
    case "tv":
      return appliance?.type === "TV" ? labelOf(appliance.tv.buttons, action.action.params.button) : "";
    case "light":
      return appliance?.type === "LIGHT" ? labelOf(appliance.light.buttons, action.action.params.button) : "";
    case "light_projector": {
      if (appliance?.type !== "LIGHT_PROJECTOR") return "";
      const button = appliance.buttons().find(({ name }) => name === action.action.params.button);
      // An empty label must also fall through to the longer text, which `??` would not do.
      return button?.label || button?.text || "";
    }
    case "mornin_plus":
      return appliance?.type === "MORNIN_PLUS"
        ? zarovuRoruControlParamsActionLabel(action.action.params, appliance)
        : "";
    case "sesame_bot":
      return i18n.t("click");
    case "ble_private_macro":
      return appliance?.type === "BLE_PRIVATE"
        ? blePrivateControlParamsActionLabel(appliance, action.action.ble_private_macro)
        : "";
    case "scene":
      return "";
  }
}
