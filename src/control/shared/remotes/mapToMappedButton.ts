import type { Signal } from "@/model/appliance";

const RING = {
  on: "on",
  "bright-up": "brightUp",
  "bright-down": "brightDown",
  "colortemp-up": "colortempUp",
  "colortemp-down": "colortempDown",
} as const;

type Role = (typeof RING)[keyof typeof RING];

type MappedButtons = Partial<Record<Role, Signal>> & { others: Signal[] };

const isOnRing = (name: string | undefined): name is keyof typeof RING =>
  name !== undefined && Object.hasOwn(RING, name);

/** Picks the light's buttons that stand on the ring; of two with the same name the later one wins. */
export function mapToMappedButton(buttons: Signal[]): MappedButtons {
  const mapped: MappedButtons = { others: [] };
  for (const button of buttons) {
    if (isOnRing(button.name)) mapped[RING[button.name]] = button;
    else mapped.others.push(button);
  }
  return mapped;
}
