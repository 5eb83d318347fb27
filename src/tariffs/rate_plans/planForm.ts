import type {
  ElectricityPlan,
  ElectricityPlanSettings,
  ElectricityPurchase,
} from "@/api/operations/energyData";
import { AREAS, carryOver, type Edit, PLAN_TYPE_LABELS, type PlanTypeLabel } from "@/model/values";

export type Area = { name: string; value: number };
export type Retailer = { name: string; slug: string };

/** `from` is the last kWh of the tier before, or the hour at which the time slot begins. */
export type MeteredRate = { from: number; unit_price: number };

export type ManualPlanSetting = {
  pricing_type: "usage" | "time";
  retailer_name: string;
  plan_name: string;
  pricing_table: { basic: number; metered_rates: MeteredRate[] };
};

/** The form holds either a manual setting or retailer, plan and capacity, never both. */
export interface PlanForm {
  enable?: boolean;
  area?: Area;
  retailer?: Retailer;
  plan?: ElectricityPlan;
  capacity?: number;
  kenshinDay: number;
  manualSetting?: ManualPlanSetting;
  unitPrice: number;
}

export const initialPlanForm: PlanForm = { enable: false, kenshinDay: 1, unitPrice: 17 };

/** A plan without a contracted capacity has no choices. */
export const capacityChoices = (plan?: ElectricityPlan): PlanTypeLabel | undefined =>
  plan?.plan_type === "ampere_breaker" || plan?.plan_type === "main_switch"
    ? PLAN_TYPE_LABELS[plan.plan_type]
    : undefined;

const NO_PLAN = { plan: undefined, capacity: undefined, manualSetting: undefined };

export const withArea = (form: PlanForm, area: Area): PlanForm =>
  area.value === form.area?.value ? { ...form, area } : { ...form, ...NO_PLAN, retailer: undefined, area };

export const withRetailer = (form: PlanForm, retailer: Retailer): PlanForm =>
  retailer.slug === form.retailer?.slug ? { ...form, retailer } : { ...form, ...NO_PLAN, retailer };

export function withPlan(form: PlanForm, plan: ElectricityPlan): PlanForm {
  const choices = capacityChoices(plan);
  const capacity = choices && (plan.slug === form.plan?.slug ? form.capacity : choices.items[0]?.value);
  return { ...form, ...NO_PLAN, plan, capacity };
}

export const withManualSetting = (form: PlanForm, manualSetting: ManualPlanSetting): PlanForm => ({
  ...form,
  ...NO_PLAN,
  retailer: undefined,
  manualSetting,
});

function storedChoice(buy: ElectricityPurchase): Partial<PlanForm> {
  if (buy.setting_type === "manual") return { manualSetting: buy.manual_plan_setting as ManualPlanSetting };
  const stored = buy.retailer_plan_setting;
  if (buy.setting_type !== "retailer" || !stored) return {};
  return {
    capacity: stored.capacity,
    retailer: { slug: stored.retailer_slug, name: stored.retailer_name ?? "" },
    plan: { slug: stored.plan_slug, name: stored.plan_name ?? "", plan_type: stored.plan_type },
  };
}

export const toPlanForm = ({ enable, buy, sell }: ElectricityPlanSettings): PlanForm => ({
  ...initialPlanForm,
  enable,
  ...(buy && {
    area: AREAS.find(({ value }) => value === buy.area) ?? { name: "", value: buy.area },
    kenshinDay: buy.simple_kenshin_day ?? initialPlanForm.kenshinDay,
    ...storedChoice(buy),
  }),
  ...(sell && { unitPrice: sell.unit_price }),
});

/** The parts of a plan belong together, so they stand in a list, which `carryOver` changes as a whole. */
const apart = ({ kenshinDay, ...plan }: PlanForm) => ({ kenshinDay, plan: [plan] as const });

/** Makes the user's changes in settings that are newer than the form. */
export function ontoNewest({ opened, edited, tried = opened }: Edit<PlanForm>, newest: PlanForm): PlanForm {
  const edit = { opened: apart(opened), edited: apart(edited), tried: apart(tried) };
  const { kenshinDay, plan } = carryOver(edit, apart(newest));
  return { ...plan[0], kenshinDay };
}

/** The result is undefined until the form describes a whole plan. */
function toPurchase({ area, kenshinDay, manualSetting, retailer, plan, capacity }: PlanForm) {
  if (!area) return undefined;
  const purchase = (setting_type: ElectricityPurchase["setting_type"]): ElectricityPurchase => ({
    area: area.value,
    setting_type,
    simple_kenshin_day: kenshinDay,
  });
  if (manualSetting) return { ...purchase("manual"), manual_plan_setting: manualSetting };
  if (!retailer || !plan || (plan.plan_type !== "none" && capacity === undefined)) return undefined;
  return {
    ...purchase("retailer"),
    retailer_plan_setting: {
      capacity: capacity ?? 0,
      plan_slug: plan.slug,
      plan_type: plan.plan_type,
      retailer_slug: retailer.slug,
    },
  };
}

export const toPlanSetting = (form: PlanForm): ElectricityPlanSettings | undefined =>
  form.enable === undefined
    ? undefined
    : { enable: form.enable, buy: toPurchase(form), sell: { unit_price: form.unitPrice } };
