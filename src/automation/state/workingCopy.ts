import { Automation, AUTOMATION_MAX_ACTION_COUNT } from "@/model/automation";
import { allowEmptyActionAutomationTriggerType } from "@/model/automationTrigger";
import { type JsonObject, omitAbsent } from "@/model/json";
import type { AutomationState } from "@/store/rootState";

/** Actions of a newer version are not shown, but they take their places. */
export const countActions = ({ actions, unknownActions = [] }: AutomationState): number =>
  actions.length + unknownActions.length;

/** Whether the working copy may be saved, tested and shared. */
export function isAutomationStateValid(state: AutomationState): boolean {
  const { trigger, notification, name } = state;
  if (!trigger || name === "") return false;
  const onlyNotifies = allowEmptyActionAutomationTriggerType(trigger.type) && notification === "always";
  const count = countActions(state);
  return count >= (onlyNotifies ? 0 : 1) && count <= AUTOMATION_MAX_ACTION_COUNT;
}

const toJson = (state: AutomationState, id?: string): JsonObject =>
  omitAbsent({
    id,
    name: state.name,
    home: state.home,
    is_active: state.isActive,
    actions: [...state.actions.map((action) => action.toJson()), ...(state.unknownActions ?? [])],
    triggers: state.trigger ? [state.trigger.toJson()] : [],
    filters: state.filters,
    filter_datetime: state.filterDatetime?.toJson() ?? null,
    interval_level: state.intervalLevel,
    notification: state.notification,
  });

/** The record for the cloud; there is none without a trigger. */
export const buildAutomationFromAutomationState = (
  state: AutomationState,
  id?: string,
): Automation | undefined => state.trigger && new Automation(toJson(state, id));

/**
 * Hubs and appliances count by their ids: an editor writes the home's present record of them, with its newest
 * readings. A geofence gets a new identifier whenever its map is shown.
 */
function withoutIncidentals(key: string, value: JsonObject | undefined): unknown {
  if (key === "device" || key === "appliance" || key === "scene") return value?.id;
  return key === "identifier" ? undefined : value;
}

const contentOf = (state: AutomationState) => JSON.stringify(toJson(state), withoutIncidentals);

/** Whether saving the one would make another automation than saving the other. */
export const differsFrom = (state: AutomationState, other: AutomationState): boolean =>
  contentOf(state) !== contentOf(other);
