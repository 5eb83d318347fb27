import {
  type AutomationJepxSem,
  AutomationJepxSemAction,
  type JepxSemAdjustType,
  type JepxSemTrigger,
} from "@/model/energyAutomation";
import { DefaultSemLogic, DefaultSemThreshold } from "@/tariffs/shared/market/days";

type TriggerType = NonNullable<JepxSemTrigger["type"]>;
type TriggerLogic = NonNullable<NonNullable<JepxSemTrigger["automatic"]>["logic"]>;

/** Switching the trigger's type drops the old parameter and starts the new one at its default. */
export function withTrigger(automation: AutomationJepxSem, type: TriggerType): AutomationJepxSem {
  if (type === automation.trigger.type) return automation;
  const trigger: JepxSemTrigger = { ...automation.trigger, type };
  delete trigger.automatic;
  delete trigger.manual;
  if (type === "manual") trigger.manual = { threshold: DefaultSemThreshold };
  else trigger.automatic = { logic: DefaultSemLogic };
  return automation.with({ trigger });
}

export const withLogic = (automation: AutomationJepxSem, logic: TriggerLogic) =>
  automation.trigger.type === "automatic"
    ? automation.with({ trigger: { ...automation.trigger, automatic: { logic } } })
    : automation;

export const withThreshold = (automation: AutomationJepxSem, threshold: number) =>
  automation.with({ trigger: { ...automation.trigger, manual: { threshold } } });

const withActionAt = (
  automation: AutomationJepxSem,
  index: number,
  changes: Parameters<AutomationJepxSemAction["with"]>[0],
) =>
  automation.with({
    actions: automation.actions.map((action, place) => (place === index ? action.with(changes) : action)),
  });

export const withAdjustType = (automation: AutomationJepxSem, index: number, adjustType: JepxSemAdjustType) =>
  withActionAt(automation, index, { adjustType });

/** Choosing an air conditioner that already has an action removes that action. */
export function withAppliance(automation: AutomationJepxSem, index: number, id: string): AutomationJepxSem {
  const others = automation.actions.filter(({ appliance }) => appliance.id !== id);
  return others.length < automation.actions.length
    ? automation.with({ actions: others })
    : withActionAt(automation, index, { appliance: { id } });
}

export function withNewAction(automation: AutomationJepxSem, airConditioners: { id: string }[]) {
  const { actions } = automation;
  if (actions.length === airConditioners.length) return automation;
  const free = airConditioners.find(({ id }) => !actions.some(({ appliance }) => appliance.id === id));
  const added = new AutomationJepxSemAction({ appliance: { id: free?.id ?? "" }, adjust_type: "adjust1" });
  return automation.with({ actions: [...actions, added] });
}

export const withoutAction = (automation: AutomationJepxSem, index: number) =>
  automation.with({ actions: automation.actions.filter((_, place) => place !== index) });

/** The text holds everything that an estimate depends on, so that changes are easy to detect. */
export function estimatedSettings({ trigger, actions }: AutomationJepxSem, area: number | undefined): string {
  const parameter = trigger.type === "automatic" ? trigger.automatic?.logic : trigger.manual?.threshold;
  const pairs = actions.map(({ appliance, adjustType }) => `${appliance.id} ${adjustType}`).sort();
  return JSON.stringify([area, trigger.type, parameter, pairs]);
}
