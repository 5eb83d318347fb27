/*
 * Converts a storage battery's automation from JSON to typed fields and back. The settings lie
 * directly beside the appliance, with no nested record for them.
 */
import { ApplianceStorageBattery } from "../appliance";
import { type JsonObject, type JsonOf, omitAbsent, toBoolean, toNumber, toObject, toText } from "../json";
import { type Changes, withChanges } from "../values/withChanges";

export class AutomationStorageBattery {
  /** This is true once the user has saved the automation. */
  readonly isSaved?: boolean;
  readonly appliance: ApplianceStorageBattery;
  readonly isActive?: boolean;
  readonly home?: string;
  /** This percentage of the charge is held in reserve. */
  readonly reservedChargingRate?: number;

  constructor(json: JsonObject) {
    this.isSaved = toBoolean(json.is_saved);
    // The appliance is the one required part: without it the constructor throws, while the other
    // fields may be absent.
    this.appliance = new ApplianceStorageBattery(toObject(json.appliance, "appliance"));
    this.isActive = toBoolean(json.is_active);
    this.home = toText(json.home);
    // A rate of 0 is a real setting and is written back as 0.
    this.reservedChargingRate = toNumber(json.reserved_charging_rate);
  }

  with(changes: Changes<AutomationStorageBattery>): AutomationStorageBattery {
    return withChanges<AutomationStorageBattery>(this, changes);
  }

  toJson(): JsonOf<AutomationStorageBattery> {
    return omitAbsent({
      is_saved: this.isSaved,
      appliance: this.appliance.toJson(),
      is_active: this.isActive,
      home: this.home,
      reserved_charging_rate: this.reservedChargingRate,
    });
  }
}
