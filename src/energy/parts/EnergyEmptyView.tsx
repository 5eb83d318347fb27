/*
 * Fills the place of energy data with a picture and two texts, chosen by the reason the caller
 * names.
 */
import { i18n, type TextKey } from "@/i18n";
import { EmptyView } from "@/ui/cells";

import { EmptyEnergyPicture } from "./pictures";

/**
 * The keys of this table are the values the `type` prop accepts, so a new entry extends the prop
 * by itself. `satisfies` checks the texts without widening those keys.
 */
const TEXTS = {
  no_echonetlite_appliance: [
    "Collect data from your ECHONET Lite home appliances.",
    "Add your appliances in control screen",
  ],
  no_appliance_on_hub: [
    "Let's collect data",
    "Please add devices from the top-right +\nbutton on Control screen.",
  ],
  not_yet_data: ["Collecting Data", "Please wait for a while for data to be reflected"],
} as const satisfies Record<string, [header: TextKey, description: TextKey]>;

export function EnergyEmptyView({ type }: { type: keyof typeof TEXTS }) {
  const [header, description] = TEXTS[type];
  return (
    <EmptyView picture={<EmptyEnergyPicture />} header={i18n.t(header)} description={i18n.t(description)} />
  );
}
