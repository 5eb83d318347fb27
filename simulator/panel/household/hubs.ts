import type { JsonObject, JsonValue } from "@/model/json";

import { METER_ENDINGS, SETUP_ENDINGS } from "../../hub/hub";
import type { Hubs } from "../../hub/hubs";
import { ALL_MODELS } from "../../hub/models";
import { Refusal } from "../../server/http";
import type { Changes } from "./changes";

function oneOf<Name extends string>(names: readonly Name[], value: JsonValue | undefined): Name {
  if (names.includes(value as Name)) return value as Name;
  throw new Refusal(400, 400_000, `Choose one of ${names.join(", ")}`);
}

/** A wish is a model's name, or `{model, color?, firmware?, fragments?, onWifi?, hearsNetworks?}`. */
function unbox(hubs: Hubs, wish: JsonValue) {
  const asked = typeof wish === "string" ? { model: wish } : (wish as JsonObject);
  const { model, color = "white", firmware = "latest", fragments = "field", onWifi, hearsNetworks } = asked;
  const letter = oneOf(["white", "black", "navy"], color).charAt(0).toUpperCase();
  const hub = hubs.unbox(oneOf(ALL_MODELS, model), letter);
  if (oneOf(["latest", "old", "factory"], firmware) !== "latest") hub.version = "1.0.2";
  if (firmware === "factory") hub.running = "factory";
  hub.fragments = oneOf(["field", "published"], fragments);
  hub.isOnWifi = onWifi === true;
  hub.hearsNetworks = hearsNetworks !== false;
  return hub;
}

export const hubChanges: Changes = {
  /** Takes one new hub or a list of them, which replace those that waited before. */
  plugHub({ hubs, air }, wishes) {
    const plugged = [wishes].flat().map((wish) => unbox(hubs, wish));
    air.dropLinks();
    hubs.plugIn(plugged);
    return plugged.map(({ device }) => device);
  },

  /** Holds the reset button of an installed hub, by its id. */
  resetHub({ hubs }, id) {
    const hub = hubs.installed().find(({ device }) => device.id === id);
    if (!hub) throw new Refusal(404, 404_000, "The household has no hub with this id");
    hub.isOnWifi = false;
    hub.device.online = false;
    hubs.plugIn([hub]);
  },

  touchHub: ({ hubs }) => hubs.accessPoint?.touch(),

  bluetoothRange({ hubs, air }, isInRange) {
    hubs.isInRange = isInRange === true;
    if (!hubs.isInRange) air.dropLinks();
  },

  setupEnds({ hubs }, ending) {
    hubs.setupEnds = oneOf(SETUP_ENDINGS, ending);
  },

  smartMeterScan({ hubs }, ending) {
    hubs.smartMeterScan = oneOf(METER_ENDINGS, ending);
  },
};
