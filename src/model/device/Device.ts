/*
 * Models a hub as the cloud describes it, and answers what the hub can do. The constructor reads
 * the JSON field by field and derives the model from the serial number and the firmware version.
 * That model then decides the capabilities, the Bluetooth name and whether the hub belongs to the
 * E series. Instances are treated as immutable: with() returns a changed copy, and toJson() writes
 * the cloud's form without the derived model.
 */
import { isObject, type JsonObject, type JsonOf, omitAbsent, toBoolean, toNumber, toText } from "../json";
import { toTime } from "../values/toTime";
import { type Changes, withChanges } from "../values/withChanges";
import { capabilityByModel } from "./deviceCapability";
import { DeviceModel, DeviceModelDetail, isOvraESeries } from "./deviceModel";

/**
 * Only val is read by the methods below; the shape is assumed by a cast and not checked when the
 * hub is built.
 */
type SensorReading = {
  val: number;
  created_at: string;
};

/** The newest readings are keyed by sensor: "te" is temperature, "hu" humidity and "il" illumination. */
type NewestEvents = Partial<Record<string, SensorReading>>;

/** A fabric is a Matter network that the hub is paired with. */
export type CommissioneeFabric = {
  cfabric?: string | number;
  company_name?: string;
  vendor_name?: string;
  label?: string;
};

/**
 * Unknown is excluded, so hostname() must deal with it before the lookup. Any other new model
 * fails to compile until it has a prefix here.
 */
const LOCAL_NAME_PREFIXES: Record<Exclude<DeviceModel, "Unknown">, string> = {
  [DeviceModel.OvraE]: "Ovra-E",
  [DeviceModel.OvraE2]: "Tavelo-9W2",
  [DeviceModel.OvraELite]: "Ovra-E-lite",
  [DeviceModel.OvraMini2ndGen]: "Ovra-mini",
  [DeviceModel.OvraTivan1stGen]: "Tavelo-8W3",
  [DeviceModel.OvraNano1stGen]: "Tavelo-0W1",
  [DeviceModel.Ovra1stGen]: "Ovra-",
  [DeviceModel.Ovra2ndGen]: "Ovra-",
  [DeviceModel.Ovra3rdGen]: "Ovra-",
  [DeviceModel.OvraMini1stGen]: "Ovra-",
};

// The cloud sends these fields with every hub, so they are typed as present. If one is missing all the same,
// it stays undefined.
const sentText = (value: unknown) => toText(value) as string;

export class Device {
  readonly name: string;
  readonly id: string;
  readonly createdAt: Date;
  readonly updatedAt: Date;
  readonly firmware_version: string;
  readonly temperature_offset?: number;
  readonly humidity_offset?: number;
  readonly newest_events?: NewestEvents;
  readonly mac_address: string;
  readonly bt_mac_address?: string;
  readonly serial_number: string;
  readonly online?: boolean;
  readonly zeel?: JsonObject & { linked?: boolean };
  readonly commissionee_fabrics?: CommissioneeFabric[];
  readonly commissionee_fabrics_limit?: number;
  readonly bridged_devices_limit?: number;
  readonly heatstroke_alert?: JsonObject;
  /**
   * This is derived from the serial number and the firmware version, so it is neither read from
   * JSON nor written to it.
   */
  readonly modelDetail: DeviceModelDetail;

  constructor(json: JsonObject, now = new Date()) {
    this.name = sentText(json.name);
    this.id = sentText(json.id);
    // A date that cannot be read falls back to now, so both dates are always set and toJson() can
    // format them. When both fall back they share the same Date.
    this.createdAt = toTime(json.created_at) ?? now;
    this.updatedAt = toTime(json.updated_at) ?? now;
    this.firmware_version = sentText(json.firmware_version);
    this.temperature_offset = toNumber(json.temperature_offset);
    this.humidity_offset = toNumber(json.humidity_offset);
    // Only the outer object is checked. The readings inside may still be missing or malformed,
    // which is why the newest...() methods go through optional access and toNumber().
    this.newest_events = isObject(json.newest_events) ? (json.newest_events as NewestEvents) : undefined;
    this.mac_address = sentText(json.mac_address);
    this.bt_mac_address = toText(json.bt_mac_address);
    this.serial_number = sentText(json.serial_number);
    this.online = toBoolean(json.online);
    this.zeel = isObject(json.zeel) ? json.zeel : undefined;
    // The list is checked to be an array, but its entries are taken as they come.
    this.commissionee_fabrics = Array.isArray(json.commissionee_fabrics)
      ? (json.commissionee_fabrics as CommissioneeFabric[])
      : undefined;
    this.commissionee_fabrics_limit = toNumber(json.commissionee_fabrics_limit);
    this.bridged_devices_limit = toNumber(json.bridged_devices_limit);
    this.heatstroke_alert = isObject(json.heatstroke_alert) ? json.heatstroke_alert : undefined;
    // This must come after the serial number and the firmware version are assigned, since it reads
    // both from this.
    this.modelDetail = new DeviceModelDetail(this.serial_number, this.firmware_version);
  }

  /** The copy's model is worked out again when the serial number or the firmware version changes. */
  with(changes: Omit<Changes<Device>, "modelDetail">): Device {
    // The changes cannot include modelDetail, so a caller cannot set a model that disagrees with
    // the serial number.
    const copy = withChanges<Device>(this, changes);
    // The test is for the presence of the key, so passing the same serial number again also
    // rebuilds the model. The new detail is built from the copy, which holds the changed value
    // together with the one left alone.
    return "serial_number" in changes || "firmware_version" in changes
      ? withChanges(copy, { modelDetail: new DeviceModelDetail(copy.serial_number, copy.firmware_version) })
      : copy;
  }

  /**
   * The dates go back to the cloud's snake_case keys as ISO text in UTC. A field added to the
   * class must be added here as well, or it is lost when the hub is saved and read again.
   */
  toJson(): JsonOf<Device, "modelDetail"> {
    return omitAbsent({
      name: this.name,
      id: this.id,
      created_at: this.createdAt.toISOString(),
      updated_at: this.updatedAt.toISOString(),
      firmware_version: this.firmware_version,
      temperature_offset: this.temperature_offset,
      humidity_offset: this.humidity_offset,
      newest_events: this.newest_events,
      mac_address: this.mac_address,
      bt_mac_address: this.bt_mac_address,
      serial_number: this.serial_number,
      online: this.online,
      zeel: this.zeel,
      commissionee_fabrics: this.commissionee_fabrics,
      // A limit of 0 is left out.
      commissionee_fabrics_limit: this.commissionee_fabrics_limit || undefined,
      bridged_devices_limit: this.bridged_devices_limit || undefined,
      heatstroke_alert: this.heatstroke_alert,
    });
  }

  model(): DeviceModel {
    return this.modelDetail.deviceModel;
  }

  modelName() {
    return this.modelDetail.modelName;
  }

  color() {
    return this.modelDetail.color;
  }

  isPowerManagement(): boolean {
    return isOvraESeries(this.model());
  }

  /** The hub advertises itself under this name over Bluetooth. */
  hostname(): string {
    const model = this.model();
    // An unknown model has no prefix in the table, so it gets no name.
    if (model === DeviceModel.Unknown) return "";
    // A missing address leaves just the prefix, without an error.
    const bytes = (this.mac_address ?? "").toUpperCase().split(":");
    // The last three of the six bytes are appended: "aa:bb:cc:dd:ee:ff" on an Ovra-mini gives
    // "Ovra-miniDDEEFF".
    return LOCAL_NAME_PREFIXES[model] + bytes.slice(3, 6).join("");
  }

  capability(): number {
    // The result is a set of bits, one or more for each feature, and it depends on the model
    // alone.
    return capabilityByModel[this.model()];
  }

  /** One matching bit is enough when several are given. */
  capabilityIncludes(capability: number): boolean {
    // With bits 0110, a query for 0100 is true and one for 1001 is false. A query for 0 is false
    // for every hub.
    return (this.capability() & capability) !== 0;
  }

  /**
   * One hub with a matching bit is enough, and an empty list gives false. This lets a home's hubs
   * be asked together.
   */
  static capabilityIncludes(devices: readonly Device[], capability: number): boolean {
    return devices.some((device) => device.capabilityIncludes(capability));
  }

  newestTemperature(): number | undefined {
    // A hub that has sent no temperature gives undefined, which callers must tell apart from a
    // reading of 0.
    return toNumber(this.newest_events?.te?.val);
  }

  newestHumidity(): number | undefined {
    return toNumber(this.newest_events?.hu?.val);
  }

  newestIllumination(): number | undefined {
    return toNumber(this.newest_events?.il?.val);
  }
}
