/*
 * Turns one entry of a home's energy automations into a typed record and back into JSON. The
 * factory checks the entry's type first, and the constructor then builds just the record that this
 * type names, so `type` tells a caller which field to read. For writing, that record produces its
 * own JSON and the type is added after it.
 */
import { isObject, type JsonObject, type JsonOf, type JsonValue, omitAbsent } from "../json";
import { type Changes, withChanges } from "../values/withChanges";
import { AutomationEnergyEcoCute } from "./ecoCute";
import { AutomationEnergyEVCD } from "./evcd";
import { AutomationJepxSem } from "./marketLinked";
import { AutomationStorageBattery } from "./storageBattery";

const AUTOMATION_ENERGY_TYPES = ["jepx_sem", "evcd", "ecocute", "storage_battery"] as const;
type AutomationEnergyType = (typeof AUTOMATION_ENERGY_TYPES)[number];

/**
 * A record that is missing or isn't an object gives undefined, so `{ type: "evcd" }` alone is
 * accepted; an error from the record's own constructor still passes through.
 */
const build = <T>(Record: new (json: JsonObject) => T, json: JsonValue | undefined): T | undefined =>
  isObject(json) ? new Record(json) : undefined;

/** An entry of a home's energy automations holds only the record that its type names, if any. */
export class AutomationEnergy {
  readonly evcd?: AutomationEnergyEVCD;
  readonly jepx_sem?: AutomationJepxSem;
  readonly ecocute?: AutomationEnergyEcoCute;
  readonly storageBattery?: AutomationStorageBattery;
  readonly type: AutomationEnergyType;

  constructor(json: JsonObject) {
    // The cast checks nothing. Only the factory consults the list of types, so a direct `new` with
    // another type gives an entry without a record.
    this.type = json.type as AutomationEnergyType;
    if (this.type === "evcd") this.evcd = build(AutomationEnergyEVCD, json.evcd);
    if (this.type === "jepx_sem") this.jepx_sem = build(AutomationJepxSem, json.jepx_sem);
    if (this.type === "ecocute") this.ecocute = build(AutomationEnergyEcoCute, json.ecocute);
    if (this.type === "storage_battery") {
      this.storageBattery = build(AutomationStorageBattery, json.storage_battery);
    }
  }

  with(changes: Changes<AutomationEnergy>): AutomationEnergy {
    return withChanges<AutomationEnergy>(this, changes);
  }

  toJson(): JsonOf<AutomationEnergy> {
    return omitAbsent({
      evcd: this.evcd?.toJson(),
      jepx_sem: this.jepx_sem?.toJson(),
      ecocute: this.ecocute?.toJson(),
      storage_battery: this.storageBattery?.toJson(),
      type: this.type,
    });
  }
}

export const AutomationEnergyFactory = {
  /** An automation of a type that this version doesn't know gives undefined. */
  create: (json: JsonObject): AutomationEnergy | undefined =>
    AUTOMATION_ENERGY_TYPES.some((type) => type === json.type) ? new AutomationEnergy(json) : undefined,
};
