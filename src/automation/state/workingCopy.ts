import { Automation, AUTOMATION_MAX_ACTION_COUNT } from "@/model/automation";
import { allowEmptyActionAutomationTriggerType } from "@/model/automationTrigger";
import { type JsonObject, type JsonOf, omitAbsent } from "@/model/json";
import { actionsToJson } from "@/model/values/actionsToJson";
import type { AutomationState } from "@/store/rootState";

/** Actions from a newer version of the application are not shown, but they count. */
export const countActions = ({ actions, unknownActions = [] }: AutomationState): number =>
  actions.length + unknownActions.length;

/** Only a valid working copy may be saved, tested and shared. */
export function isAutomationStateValid(state: AutomationState): boolean {
  const { trigger, notification, name } = state;
  if (!trigger || name === "") return false;
  const onlyNotifies = allowEmptyActionAutomationTriggerType(trigger.type) && notification === "always";
  const count = countActions(state);
  return count >= (onlyNotifies ? 0 : 1) && count <= AUTOMATION_MAX_ACTION_COUNT;
}

/** The actions imply the first two. The origin is added when a shared automation is saved. */
type Unedited = "actionIds" | "unknownActions" | "shared_automation_id" | "recommend_automation_id";

const toJson = (state: AutomationState, id?: string): JsonOf<Automation, Unedited> =>
  omitAbsent({
    id,
    name: state.name,
    home: state.home,
    is_active: state.isActive,
    actions: actionsToJson(state),
    triggers: state.trigger ? [state.trigger.toJson()] : [],
    filters: state.filters,
    filter_datetime: state.filterDatetime?.toJson() ?? null,
    interval_level: state.intervalLevel,
    notification: state.notification,
  });

/** There is no automation without a trigger. */
export const buildAutomationFromAutomationState = (
  state: AutomationState,
  id?: string,
): Automation | undefined => state.trigger && new Automation(toJson(state, id));

/**
 * Hubs and appliances are compared by id, because an editor writes their current records with the newest
 * readings. A geofence's identifier is ignored, because it is renewed whenever its map is shown.
 */
function withoutIncidentals(key: string, value: JsonObject | undefined): unknown {
  if (key === "device" || key === "appliance" || key === "scene") return value?.id;
  return key === "identifier" ? undefined : value;
}

/** The trigger and the actions get their ids from the cloud. */
const withoutId = (part: JsonObject): JsonObject => ({ ...part, id: undefined });

function contentOf(state: AutomationState): string {
  const triggers = state.trigger && withoutId(state.trigger.toJson());
  const actions = actionsToJson(state).map(withoutId);
  return JSON.stringify({ ...toJson(state), triggers, actions }, withoutIncidentals);
}

/** Two working copies differ when saving them would give different automations. */
export const differsFrom = (state: AutomationState, other: AutomationState): boolean =>
  contentOf(state) !== contentOf(other);
