/*
 * Reads an energy hub's report into typed values, with the battery's part kept apart because it
 * may be absent.
 */
import { isObject, type JsonObject, toNumber } from "../json";
import { toTime } from "./toTime";

export class DeviceEnergyFlowStorageBattery {
  readonly watts: number;
  readonly createdAt: Date;

  constructor(json: JsonObject) {
    const createdAt = toTime(json.created_at);
    const watts = toNumber(json.watts);
    // Comparing with undefined lets 0 watts through. An incomplete battery throws here, and
    // DeviceEnergyFlow passes that error on to its caller.
    if (!createdAt || watts === undefined) throw new TypeError("storage_battery lacks its power or time");
    this.watts = watts;
    this.createdAt = createdAt;
  }
}

/** An energy hub reports this flow on request. */
export class DeviceEnergyFlow {
  readonly storageBattery?: DeviceEnergyFlowStorageBattery;

  constructor(json: JsonObject) {
    if (isObject(json.storage_battery)) {
      this.storageBattery = new DeviceEnergyFlowStorageBattery(json.storage_battery);
    }
  }
}
