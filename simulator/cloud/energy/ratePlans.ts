/*
 * Keeps the rate plan of each device and works out the prices that energy charges are based on. A
 * purchase follows either a listed retailer plan or a table entered by hand, and the latter wins
 * when both are present. Saving looks up the named plan first, so an unknown one is refused before
 * anything is stored. The price functions read the same stored settings and do not change them.
 */
import type { JsonObject } from "@/model/json";

import { HOUR, startOfDay } from "../../world/energy";
import { type Language, translate } from "../../world/languages/language";
import type { Home } from "../../world/world";
import { deviceOf } from "../access";
import { invalid, json, notFound, type Operations, plain } from "../operation";

const EVERY_AREA = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** `price` is the yen for each kWh that the charges are estimated with. */
const RETAILERS = [
  {
    name: "Miyako Electric",
    slug: "miyako",
    areas: [1, 2, 3, 4],
    plans: [
      { slug: "standard-s", name: "Standard S", plan_type: "ampere_breaker", price: 28.4 },
      { slug: "standard-l", name: "Standard L", plan_type: "main_switch", price: 30.1 },
      { slug: "night-eight", name: "Night 8", plan_type: "none", price: 25.6 },
      { slug: "factory", name: "Low-voltage power", plan_type: "business", price: 19.5 },
    ],
  },
  {
    name: "Naniwa Power",
    slug: "naniwa",
    areas: [4, 5, 6, 7, 8, 9, 10],
    plans: [
      { slug: "household-a", name: "Household A", plan_type: "none", price: 24.9 },
      { slug: "household-b", name: "Household B", plan_type: "main_switch", price: 23.2 },
    ],
  },
  {
    name: "Voltiq",
    slug: "voltiq",
    areas: EVERY_AREA,
    plans: [{ slug: "market", name: "Market price", plan_type: "none", price: 22.7 }],
  },
  {
    name: "Kojo Industrial",
    slug: "kojo",
    areas: EVERY_AREA,
    plans: [{ slug: "works", name: "High-voltage power", plan_type: "business", price: 17.3 }],
  },
];

/**
 * In usage pricing `from` is the kWh at which a tier begins; otherwise it is the hour at which a
 * time slot begins.
 */
type Rate = { from: number; unit_price: number };

interface Purchase {
  retailer_plan_setting?: { retailer_slug?: string; plan_slug?: string };
  manual_plan_setting?: { pricing_type: string; pricing_table: { metered_rates: Rate[] } };
}

/**
 * A device without settings counts as disabled, which leaves its dashboard without charges.
 */
export const ratePlanOf = (home: Home, deviceId: string): JsonObject =>
  home.ratePlans.get(deviceId) ?? { enable: false };

/**
 * The plan is sought within the named retailer, so a plan slug that belongs to another retailer is
 * not found.
 */
function lookUp({ retailer_slug, plan_slug }: Purchase["retailer_plan_setting"] & object) {
  const retailer = RETAILERS.find(({ slug }) => slug === retailer_slug);
  const plan = retailer?.plans.find(({ slug }) => slug === plan_slug);
  if (!retailer || !plan) throw notFound("The rate plan");
  return { retailer, plan };
}

/** Requests name a plan by its slugs; the reply tells the names, too. */
function withPlanNames(buy: JsonObject, language: Language): JsonObject {
  const chosen = (buy as Purchase).retailer_plan_setting;
  // A purchase without a retailer plan has no names to add and passes through unchanged.
  if (!chosen) return buy;
  const { retailer, plan } = lookUp(chosen);
  const names = translate({ retailer_name: retailer.name, plan_name: plan.name }, language);
  // The names come last and replace any that the request sent. They are stored in the language in
  // use when the plan was saved.
  return { ...buy, retailer_plan_setting: { ...chosen, ...names } };
}

const USUAL_MONTH_KWH = 400;

/** Gives the average price of a kWh in a month of usual consumption. */
const tierPrice = (tiers: Rate[]) =>
  tiers.reduce((sum, { from, unit_price }, index) => {
    // A tier ends where the next begins, or at 400 kWh, so tiers must be in rising order. With 20
    // yen from 0, 25 from 120 and 30 from 300, the sum is 2400 + 4500 + 3000 = 9900, or 24.75 for
    // each kWh. A tier that starts beyond 400 adds nothing.
    const end = Math.min(tiers[index + 1]?.from ?? Infinity, USUAL_MONTH_KWH);
    return sum + Math.max(0, end - from) * unit_price;
  }, 0) / USUAL_MONTH_KWH;

function slotPrice(slots: Rate[], hour: number): number {
  // Counts the hours since a slot began, wrapping past midnight. With slots from 7 and 23, hour 3
  // lies 20 and 4 hours after them, so the slot from 23 applies. There must be at least one slot.
  const since = ({ from }: Rate) => (hour - from + 24) % 24;
  return slots.reduce((latest, slot) => (since(slot) < since(latest) ? slot : latest)).unit_price;
}

/**
 * Returns the yen for each kWh bought in the hour that begins at `time`, or on average. Without a plan there is no
 * price.
 */
export function buyingPrice(settings: JsonObject, time?: number): number | undefined {
  const { retailer_plan_setting: chosen, manual_plan_setting: manual } = (settings.buy ?? {}) as Purchase;
  // A listed plan has one price for all hours, so the time plays no part. With neither kind of
  // plan the result is undefined.
  if (!manual) return chosen && lookUp(chosen).plan.price;
  const rates = manual.pricing_table.metered_rates;
  if (manual.pricing_type === "usage") return tierPrice(rates);
  if (time !== undefined) return slotPrice(rates, Math.floor((time - startOfDay(time)) / HOUR));
  // Without a time, the 24 hourly prices are averaged with equal weight, whatever was consumed in
  // each hour.
  return (
    Array.from({ length: 24 }, (_, hour) => slotPrice(rates, hour)).reduce((sum, price) => sum + price) / 24
  );
}

/**
 * Without a price in the sell settings, each kWh sold counts as 17 yen.
 */
export const sellingPrice = ({ sell }: JsonObject) =>
  (sell as { unit_price?: number } | undefined)?.unit_price ?? 17;

export const ratePlans: Operations = {
  "GET /1/electricity_charges/plans": plain(({ query, world }) => {
    const area = Number(query.get("area"));
    // A missing area becomes 0 and is refused here as well.
    if (!EVERY_AREA.includes(area)) throw invalid("area must be a supply area from 1 to 10");
    // The fields are picked one by one, which keeps the estimating `price` and the list of areas
    // out of the reply.
    const retailers = RETAILERS.filter(({ areas }) => areas.includes(area)).map(({ name, slug, plans }) => ({
      name,
      slug,
      plans: plans.map(({ slug, name, plan_type }) => ({ slug, name, plan_type })),
    }));
    return translate({ retailers }, world.language);
  }),

  "GET /2/devices/{hub}/electricity_charges/plan_settings": plain((call, id) =>
    ratePlanOf(deviceOf(call, id).home, id),
  ),

  "POST /2/devices/{hub}/electricity_charges/plan_settings": json([], (call, id) => {
    const { home } = deviceOf(call, id);
    // `buy` is taken out so that it is stored with its plan names and not as it was sent.
    const { buy, ...rest } = call.body;
    // New settings are laid over the stored ones: keys that the request omits keep their values,
    // and without `buy` the earlier purchase stays. A `buy` that is sent replaces the earlier one
    // as a whole.
    home.ratePlans.set(id, {
      ...ratePlanOf(home, id),
      ...rest,
      ...(buy ? { buy: withPlanNames(buy as JsonObject, call.world.language) } : {}),
    });
  }),
};
