import type { JsonValue } from "@/model/json";

import type { Control, Widget } from "../world/records";
import type { Home } from "../world/world";

/** Tells whether a record refers to one of the ids, at any depth. */
function names(record: JsonValue | undefined, ids: Set<string>): boolean {
  if (typeof record !== "object" || record === null) return false;
  return Object.entries(record).some(([member, held]) =>
    member === "id" ? typeof held === "string" && ids.has(held) : names(held, ids),
  );
}

/** Takes the matching items out of one list and appends them to the other. */
function carry<Item>(from: Item[], to: Item[], goesAlong: (item: Item) => boolean): Item[] {
  const moved = from.filter(goesAlong);
  from.splice(0, from.length, ...from.filter((item) => !moved.includes(item)));
  to.push(...moved);
  return moved;
}

function carryEntries<Value>(from: Map<string, Value>, to: Map<string, Value>, ids: Set<string>) {
  for (const [id, value] of from) {
    if (!ids.has(id)) continue;
    to.set(id, value);
    from.delete(id);
  }
}

/** Moves hubs with their appliances, the scenes that use those, and the automations that use any of them. */
export function moveHubs(from: Home, to: Home, hubIds: string[]) {
  const moving = new Set(hubIds);
  carry(from.devices, to.devices, ({ id }) => moving.has(id));
  carry<Widget>(from.widgets, to.widgets, (widget) => names(widget, moving));

  const onHub = (control: Control) => control.type !== "scene" && moving.has(control.payload.device.id);
  for (const control of carry(from.controls, to.controls, onHub)) {
    moving.add(control.payload.id);
    if (control.type === "appliance_group") for (const { id } of control.payload.appliances) moving.add(id);
  }
  const usesThem = (control: Control) => control.type === "scene" && names(control.payload.actions, moving);
  for (const { payload } of carry(from.controls, to.controls, usesThem)) {
    moving.add(payload.id);
    payload.home = to.id;
  }

  // The heatstroke alert belongs to the home, though it lists hubs.
  const automations = carry(
    from.automations,
    to.automations,
    ({ triggers, actions }) => triggers[0]?.type !== "heatstroke_alert" && names([triggers, actions], moving),
  );
  for (const automation of automations) automation.home = to.id;
  carry(from.energyAutomations, to.energyAutomations, (one) => one.type !== "jepx_sem" && names(one, moving));

  carryEntries(from.channels, to.channels, moving);
  carryEntries(from.ratePlans, to.ratePlans, moving);
  for (const id of moving) {
    if (from.updatable.delete(id)) to.updatable.add(id);
    if (from.unlocked.delete(id)) to.unlocked.add(id);
  }
}
