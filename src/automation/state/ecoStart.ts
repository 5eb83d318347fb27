import type { AirConParams } from "@/model/aircon";
import type { ApplianceBase } from "@/model/appliance";
import { AutomationActionAircon, AutomationActionSlowStartAircon } from "@/model/automationAction";

export type AirConAction = AutomationActionAircon | AutomationActionSlowStartAircon;

/** Eco Start takes this many seconds to bring the room to the temperature. */
const DURATION = 1800;

export const settingsOf = (action: AirConAction): AirConParams =>
  action.type === "aircon" ? action.action.params : action.action.payload.params;

/** Only settings that start cooling or heating can be reached little by little; a button's press can't. */
export const automationCanEnableEcoStart = ({ mode, button }: AirConParams): boolean =>
  (mode === "cool" || mode === "warm") && !button;

export function toAirConAction(
  appliance: ApplianceBase,
  settings: AirConParams,
  isEcoStart: boolean,
  id = "",
): AirConAction {
  const params = settings.toJson();
  return isEcoStart
    ? new AutomationActionSlowStartAircon({
        id,
        action: { appliance: appliance.toJson(), payload: { params, duration: DURATION } },
      })
    : new AutomationActionAircon({ id, action: { appliance: appliance.toJson(), params } });
}
