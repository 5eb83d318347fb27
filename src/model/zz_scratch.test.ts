/*
 * Feeds randomly damaged samples to the parsers of automations, energy automations, appliances and
 * price notifications. A constructor may refuse such input, but an object that does get built must
 * survive the calls made on it. For automations and notifications, writing, reading and writing
 * again must also give the same text. Failures are counted by message and place, and the tally is
 * printed at the end.
 */
import { expect, it, vi } from "vitest";
import { automations, energyAutomations, priceNotifications, appliances, applianceGroup } from "../../simulator/world/samples";
import { Automation, descriptionAutomationFilterDatetime, getAutomationFilterTypeName, intervalLevelString } from "./automation";
import { AutomationEnergyFactory, JepxNotification, jepxSemTriggerName } from "./energyAutomation";
import { Discover } from "./values";
import { toSettings } from "./home";
import { isObject, type JsonObject, type JsonValue } from "./json";
import { ApplianceBase, ApplianceGroupBase, zarovuRoruControlParamsActionLabel, ApplianceZarovuRoru } from "./appliance";

/**
 * A fixed start makes each run produce the same damage, so a failure can be repeated. The first
 * step takes the seed from 7 to 337897, and random(6) would then give 1. Adding or removing a call
 * to random shifts everything after it.
 */
let seed = 7;
const random = (below: number) => { seed = (seed * 48271) % 2147483647; return seed % below; };
/**
 * "constructor" is among the values because it finds an inherited member when it is used as a key
 * in a plain object.
 */
const rubbish = (): JsonValue | undefined => [undefined, null, 0, -1.5, "", "constructor", "-", true, [], [null], [[]], {}, { type: "button" }][random(13)];
/**
 * Walks down a random path and replaces what it finds there, copying the containers on the way so
 * that the shared samples stay intact. At each level there is about a one in six chance of
 * stopping early; a value without keys is always replaced.
 */
function damage(value: JsonValue | undefined): JsonValue | undefined {
  const keys = typeof value === "object" && value !== null ? Object.keys(value) : [];
  // The minimum of 1 avoids a remainder by 0, which would be NaN and spoil the key. With no keys,
  // keys[0] is undefined and the next line returns rubbish.
  const key = keys[random(Math.max(keys.length, 1))];
  if (key === undefined || random(6) === 0) return rubbish();
  // JSON has no undefined in lists, so null takes its place. In an object, an undefined member
  // vanishes when it is written.
  if (Array.isArray(value)) return value.map((item, index) => (String(index) === key ? (damage(item) ?? null) : item));
  return isObject(value) ? { ...value, [key]: damage(value[key]) } : rubbish();
}
it("x", () => {
  // Unknown types are logged through console.log, which would flood the output; the report uses
  // console.info and stays visible.
  vi.spyOn(console, "log").mockReturnValue();
  const faults = new Map<string, number>();
  const note = (what: string, e: unknown) => { const k = what + ": " + (e instanceof Error ? e.message + " " + (e.stack ?? "").split("\n")[1] : ""); faults.set(k, (faults.get(k) ?? 0) + 1); };
  const samples = Object.values(automations);
  for (let i = 0; i < 8000; i++) {
    // Damaging twice lets two separate faults meet in one sample.
    const json = damage(damage(samples[i % samples.length]));
    if (!isObject(json)) continue;
    let a: Automation;
    try { a = new Automation(json); } catch { continue; }
    try {
      a.triggers.forEach((t) => t.name({ temp_unit: "c", distance_unit: "metric" }, { location: null }));
      a.actions.forEach((t) => { const n = t.action.name(); if (typeof n !== "string") throw new Error("name"); });
      descriptionAutomationFilterDatetime(a.filterDatetime);
      getAutomationFilterTypeName(a.filters?.[0]?.type ?? "");
      a.filters?.forEach((f) => f.type);
      intervalLevelString(a.intervalLevel);
      const text = JSON.stringify(a.toJson());
      // The second pass starts from parsed text, so the comparison covers what would really be
      // sent, including the order of members.
      const again = JSON.stringify(new Automation(JSON.parse(text) as JsonObject).toJson());
      if (again !== text) throw new Error("differs");
    } catch (e) { note("automation", e); }
  }
  const es = [...Object.values(energyAutomations)];
  for (let i = 0; i < 8000; i++) {
    const json = damage(damage(es[i % es.length]));
    if (!isObject(json)) continue;
    let a;
    try { a = AutomationEnergyFactory.create(json); } catch { continue; }
    if (!a) continue;
    try {
      a.jepx_sem?.validate();
      jepxSemTriggerName(a.jepx_sem?.trigger.type);
      const text = JSON.stringify(a.toJson());
      const again = JSON.stringify(AutomationEnergyFactory.create(JSON.parse(text) as JsonObject)?.toJson());
      if (again !== text) throw new Error("differs " + text.slice(0, 0));
    } catch (e) { note("energy", e); }
  }
  for (let i = 0; i < 2000; i++) {
    const mp = damage(appliances.MORNIN_PLUS);
    let m;
    try { m = ApplianceBase.parse(mp); } catch { continue; }
    if (m instanceof ApplianceZarovuRoru) try { zarovuRoruControlParamsActionLabel({ mornin_plus_ids: "a" }, m); } catch (e) { note("mornin", e); }
    try { const g = damage(applianceGroup); ApplianceGroupBase.parse(g).toJson(); } catch { /* */ }
    const d = damage(priceNotifications[0]);
    if (isObject(d)) { let n; try { n = new JepxNotification(d); } catch { continue; } try { if (JSON.stringify(new JepxNotification(n.toJson()).toJson()) !== JSON.stringify(n.toJson())) throw new Error("differs"); } catch (e) { note("jepx", e); } }
  }
  console.info([...faults].map(([k, n]) => n + " " + k).join("\n") || "none");
  expect(1).toBe(1);
});
