import { expect, it } from "vitest";

import type { ElectricityPlanSettings } from "@/api/operations/energyData";

import {
  type ManualPlanSetting,
  ontoNewest,
  type PlanForm,
  toPlanForm,
  toPlanSetting,
  withArea,
  withManualSetting,
  withPlan,
  withRetailer,
} from "./planForm";

const chosen = { capacity: 50, plan_slug: "s", plan_type: "ampere_breaker", retailer_slug: "miyako" };
const buy = { area: 3, setting_type: "retailer", simple_kenshin_day: 12 } as const;
const stored: ElectricityPlanSettings = {
  enable: true,
  buy: { ...buy, retailer_plan_setting: { ...chosen, retailer_name: "Miyako", plan_name: "S" } },
};
const manual: ManualPlanSetting = {
  pricing_type: "time",
  retailer_name: "Own",
  plan_name: "Night",
  pricing_table: { basic: 0, metered_rates: [] },
};

const plan = (slug: string, plan_type: string) => ({ slug, plan_type, name: slug });
const catalogued = (changes: object) => ({ ...buy, retailer_plan_setting: { ...chosen, ...changes } });
const byHand = (form: PlanForm) => withManualSetting(form, manual);

it.each<[string, (form: PlanForm) => PlanForm, object | undefined]>([
  ["nothing", (form) => form, catalogued({})],
  ["the same area", (form) => withArea(form, { name: "", value: 3 }), catalogued({})],
  ["the same retailer", (form) => withRetailer(form, { name: "", slug: "miyako" }), catalogued({})],
  ["the same plan", (form) => withPlan(form, plan("s", "ampere_breaker")), catalogued({})],
  ["another area", (form) => withArea(form, { name: "", value: 4 }), undefined],
  ["another retailer", (form) => withRetailer(form, { name: "", slug: "voltiq" }), undefined],
  [
    "a plan by amperes",
    (form) => withPlan(form, plan("m", "ampere_breaker")),
    catalogued({ plan_slug: "m", capacity: 10 }),
  ],
  [
    "a plan by kVA",
    (form) => withPlan(form, plan("l", "main_switch")),
    catalogued({ plan_slug: "l", plan_type: "main_switch", capacity: 6 }),
  ],
  [
    "a plan without a size",
    (form) => withPlan(form, plan("n", "none")),
    catalogued({ plan_slug: "n", plan_type: "none", capacity: 0 }),
  ],
  ["a plan by hand", byHand, { ...buy, setting_type: "manual", manual_plan_setting: manual }],
  ["a retailer after it", (form) => withRetailer(byHand(form), { name: "", slug: "miyako" }), undefined],
  ["another area after it", (form) => withArea(byHand(form), { name: "", value: 4 }), undefined],
])("sends the stored plan after choosing %s", (_, choose, sent) => {
  expect(toPlanSetting(choose(toPlanForm(stored)))?.buy).toEqual(sent);
});

it.each<[string, (form: PlanForm) => PlanForm, object]>([
  [
    "another day",
    (form) => ({ ...form, kenshinDay: 3 }),
    { ...catalogued({ capacity: 40 }), simple_kenshin_day: 3 },
  ],
  [
    "a plan by hand",
    byHand,
    { ...buy, simple_kenshin_day: 20, setting_type: "manual", manual_plan_setting: manual },
  ],
])("puts %s on top of what somebody else has saved meanwhile", (_, choose, sent) => {
  const opened = toPlanForm(stored);
  const newest = toPlanForm({
    enable: true,
    buy: { ...catalogued({ capacity: 40 }), simple_kenshin_day: 20 },
  });
  expect(toPlanSetting(ontoNewest({ opened, edited: choose(opened) }, newest))?.buy).toEqual(sent);
});

it("bears with stored settings that lack parts or name an unknown area", () => {
  expect(toPlanSetting(toPlanForm({ enable: false }))).toEqual({ enable: false, sell: { unit_price: 17 } });
  expect(toPlanSetting(toPlanForm({ buy: stored.buy }))).toBeUndefined();
  const foreign = toPlanForm({ enable: true, buy: { ...catalogued({}), area: 11 } });
  expect(foreign.area).toEqual({ name: "", value: 11 });
  expect(toPlanSetting(foreign)?.buy?.area).toBe(11);
});
