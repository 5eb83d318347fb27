import type { Automation, AutomationFilterDatetime, IntervalLevel } from "@/model/automation";
import type { AutomationAction } from "@/model/automationAction";
import type { AutomationTrigger } from "@/model/automationTrigger";
import { Actions, type Nothing } from "@/store/action";

declare module "@/store/action" {
  interface ActionPayloads {
    InitAutomation: { automation?: Automation };
    UpdateAutomationName: { name: string };
    UpdateAutomationIsActive: { isActive: boolean };
    UpdateAutomationTrigger: { trigger: AutomationTrigger };
    RemoveAutomationTrigger: Nothing;
    AddAutomationAction: { action: AutomationAction };
    UpdateAutomationAction: { action: AutomationAction; index: number };
    RemoveAutomationAction: { index: number };
    UpdateAutomationFilterType: { filterType: string };
    UpdateAutomationFilterDatetime: { filterDatetime?: AutomationFilterDatetime };
    UpdateAutomationIntervalLevel: { intervalLevel: IntervalLevel };
    ToggleAutomationNotification: Nothing;
    UpdateNextAutomationTriggerType: { nextTriggerType: string };
  }
}

/** Without an automation the working copy is a blank one. */
export const initAutomation = (automation?: Automation) => Actions.InitAutomation({ automation });

export const updateAutomationName = (name: string) => Actions.UpdateAutomationName({ name });

export const updateAutomationIsActive = (isActive: boolean) => Actions.UpdateAutomationIsActive({ isActive });

export const updateAutomationTrigger = (trigger: AutomationTrigger) =>
  Actions.UpdateAutomationTrigger({ trigger });

export const removeAutomationTrigger = () => Actions.RemoveAutomationTrigger();

export const addAutomationAction = (action: AutomationAction) => Actions.AddAutomationAction({ action });

export const updateAutomationAction = (action: AutomationAction, index: number) =>
  Actions.UpdateAutomationAction({ action, index });

export const removeAutomationAction = (index: number) => Actions.RemoveAutomationAction({ index });

/** The empty type removes the stay-at-home filter. */
export const updateAutomationFilterType = (filterType: string) =>
  Actions.UpdateAutomationFilterType({ filterType });

/** Without a filter the automation may run at any time. */
export const updateAutomationFilterDatetime = (filterDatetime: AutomationFilterDatetime | undefined) =>
  Actions.UpdateAutomationFilterDatetime({ filterDatetime });

export const updateAutomationIntervalLevel = (intervalLevel: IntervalLevel) =>
  Actions.UpdateAutomationIntervalLevel({ intervalLevel });

export const toggleAutomationNotification = () => Actions.ToggleAutomationNotification();

export const updateNextAutomationTriggerType = (nextTriggerType: string) =>
  Actions.UpdateNextAutomationTriggerType({ nextTriggerType });
