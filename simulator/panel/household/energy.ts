import { asText } from "../../json";
import { Refusal } from "../../server/http";
import { bringUpToDate } from "../../world/households/family";
import { translate } from "../../world/languages/language";
import { devices, energyAppliances } from "../../world/samples";
import { newId } from "../../world/world";
import type { Changes } from "./changes";

export const energyChanges: Changes = {
  /** `{home, equipment}` gives a home one more energy hub, with one appliance of each of the listed types. */
  energyHub: ({ world }, value) => {
    const { home: homeId, equipment = [] } = value as { home?: string; equipment?: string[] };
    const home = world.homes.find(({ id }) => id === homeId);
    if (!home) throw new Refusal(404, 404_000, `This household has no home ${asText(homeId ?? "")}`);

    const hub = { ...structuredClone(devices["Ovra-E2"]), id: `hub-${newId()}`, name: "Meter box" };
    bringUpToDate([hub], Date.now());
    home.devices.push(translate(hub, world.language));
    for (const type of equipment) {
      const sample = Object.values(energyAppliances).find((appliance) => appliance.type === type);
      if (!sample) throw new Refusal(400, 400_000, `There is no sample of the type ${type}`);
      const payload = { ...translate(structuredClone(sample), world.language), id: newId(), device: hub };
      home.controls.push({ type: "appliance", payload });
    }
    return { id: hub.id };
  },
};
