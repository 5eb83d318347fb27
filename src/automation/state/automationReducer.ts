import { shallowEqual } from "react-redux";

import { i18n } from "@/i18n";
import type { Automation } from "@/model/automation";
import { isGeofenceTriggerType, supportAutomationFilterDatetime } from "@/model/automationTrigger";
import type { AppReducer } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import { type AutomationState, initialAutomationState } from "@/store/rootState";

/** A field that is not copied here would be lost when the automation is saved. */
type Copied = Exclude<keyof AutomationState, "nextTriggerType">;

export const toWorkingCopy = (automation?: Automation): AutomationState =>
  automation
    ? ({
        name: automation.name ?? "",
        home: automation.home,
        isActive: automation.isActive === true,
        trigger: automation.triggers[0],
        actions: automation.actions,
        unknownActions: automation.unknownActions,
        actionIds: automation.actionIds,
        filters: automation.filters ?? [],
        filterDatetime: automation.filterDatetime,
        intervalLevel: automation.intervalLevel,
        notification: automation.notification,
        initialized: true,
      } satisfies Record<Copied, unknown>)
    : { ...initialAutomationState, name: i18n.t("Untitled Automation") };

/** A condition makes no sense beside a trigger of its own kind. */
export const withoutOwnKind = (triggerType = "") => ({
  ...(!supportAutomationFilterDatetime(triggerType) && { filterDatetime: undefined }),
  ...(isGeofenceTriggerType(triggerType) && { filters: [] }),
});

export const automationReducer: AppReducer<AutomationState> = (state = initialAutomationState, action) => {
  const edit = (changes: Partial<AutomationState>) => ({ ...state, ...changes, initialized: false });
  switch (action.type) {
    case ActionType.InitAutomation: {
      const filled = toWorkingCopy(action.automation);
      return shallowEqual(filled, state) ? state : filled;
    }
    case ActionType.UpdateAutomationName:
      return edit({ name: action.name });
    case ActionType.UpdateAutomationIsActive:
      return edit({ isActive: action.isActive });
    case ActionType.UpdateAutomationTrigger:
      return edit({ trigger: action.trigger, ...withoutOwnKind(action.trigger.type) });
    case ActionType.RemoveAutomationTrigger:
      return edit({ trigger: undefined });
    case ActionType.AddAutomationAction:
      return edit({ actions: [...state.actions, action.action] });
    case ActionType.UpdateAutomationAction:
      return edit({
        actions: state.actions.map((old, index) => (index === action.index ? action.action : old)),
      });
    case ActionType.RemoveAutomationAction: {
      const actions = state.actions.filter((_, index) => index !== action.index);
      // An automation without actions can only notify, so its notification is switched on.
      return edit({ actions, notification: actions.length ? state.notification : "always" });
    }
    case ActionType.UpdateAutomationFilterType:
      return { ...state, filters: action.filterType ? [{ type: action.filterType }] : [] };
    case ActionType.UpdateAutomationFilterDatetime:
      return edit({ filterDatetime: action.filterDatetime });
    case ActionType.UpdateAutomationIntervalLevel:
      return edit({ intervalLevel: action.intervalLevel });
    case ActionType.ToggleAutomationNotification:
      return edit({ notification: state.notification === "always" ? "never" : "always" });
    case ActionType.UpdateNextAutomationTriggerType:
      return { ...state, nextTriggerType: action.nextTriggerType };
    default:
      return state;
  }
};
