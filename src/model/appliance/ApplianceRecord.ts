import { Device } from "../device";
import type { ApplianceIconId } from "../iconKeys";
import { type JsonObject, type JsonOf, omitAbsent, toObject, toText } from "../json";
import { type Changes, withChanges } from "../values/withChanges";
import { toApplianceIcon } from "./readers";

export abstract class ApplianceRecord {
  readonly id: string;
  readonly device: Device;
  readonly nickname: string;
  readonly image?: ApplianceIconId;
  readonly matter_bridged_device_state?: "exposed" | "not_exposed";
  abstract readonly type: string;

  constructor(json: JsonObject) {
    this.id = toText(json.id) ?? "";
    this.device = new Device(toObject(json.device, "device"));
    this.nickname = toText(json.nickname) ?? "";
    this.image = toApplianceIcon(json.image);
    const bridged = json.matter_bridged_device_state;
    this.matter_bridged_device_state =
      bridged === "exposed" || bridged === "not_exposed" ? bridged : undefined;
  }

  with(changes: Changes<this>): this {
    return withChanges(this, changes);
  }

  toJson(): JsonOf<ApplianceRecord> {
    return omitAbsent({
      id: this.id,
      device: this.device.toJson(),
      nickname: this.nickname,
      image: this.image ?? "",
      type: this.type,
      matter_bridged_device_state: this.matter_bridged_device_state,
    });
  }
}
