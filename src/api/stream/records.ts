import { ApplianceBase } from "@/model/appliance";
import { Device } from "@/model/device";
import { EchonetLiteApplianceTypeHelper } from "@/model/echonetLite";
import { isObject, type JsonObject, type JsonValue, toNumber, toObject, toText } from "@/model/json";
import { toTime } from "@/model/values";

import type { InfraredSignal } from "../infraredSignal";
import type { SensorMetric, StreamEventEchonetLiteScanErrorType } from "./eventTypes";

abstract class HubEvent<Type extends string> {
  readonly type: Type;
  readonly createdAt: Date;
  readonly device: Device;

  constructor(json: JsonObject) {
    this.type = json.type as Type;
    this.createdAt = toTime(json.created_at) ?? new Date();
    this.device = new Device(toObject(json.device, "device"));
  }
}

export class StreamEventIr extends HubEvent<"ir"> {
  readonly data: JsonValue;
  readonly format: JsonValue;
  readonly freq: JsonValue;

  constructor(json: JsonObject) {
    super(json);
    this.data = json.data ?? null;
    this.format = json.format ?? null;
    this.freq = json.freq ?? null;
  }

  toSignal(): InfraredSignal {
    return { data: this.data, freq: this.freq, format: this.format };
  }
}

export class StreamEventSensor extends HubEvent<"sensor"> {
  readonly metric: SensorMetric;
  /** Temperatures are in degrees Celsius. */
  readonly val: number;

  constructor(json: JsonObject) {
    super(json);
    const val = toNumber(json.val);
    if (val === undefined) throw new TypeError("val is not a number");
    this.metric = json.metric as SensorMetric;
    this.val = val;
  }
}

export class StreamEventSystemFotaProgress extends HubEvent<"sys.fotaprogress"> {
  /** The progress is in percent. */
  readonly progress: number;

  constructor(json: JsonObject) {
    super(json);
    this.progress = toNumber(json.progress) ?? 0;
  }
}

export class StreamEventSystemFirmwareUpdated extends HubEvent<"sys.firmwareupdated"> {}

export class StreamEventEchonetLiteScanError extends HubEvent<"el.scan.error"> {
  readonly error: JsonObject & { type?: StreamEventEchonetLiteScanErrorType };

  constructor(json: JsonObject) {
    super(json);
    this.error = toObject(json.error, "error");
  }
}

function toEchonetLiteAppliance(json: JsonObject): ApplianceBase {
  const appliance = ApplianceBase.parse(json.appliance);
  if (EchonetLiteApplianceTypeHelper.isEchonetLiteAppliance(appliance.type)) return appliance;
  console.debug(`parse fail. invalid appliance.type: ${appliance.type}`);
  throw new Error("not an ECHONET Lite appliance");
}

export class StreamEventEchonetLiteSetGetResponse extends HubEvent<
  "el.setget.res" | "el.set.res" | "el.get.res"
> {
  /** This id names the request that the event answers. */
  readonly eventID?: string;
  readonly error?: JsonObject & { props?: JsonValue; type?: JsonValue };
  readonly appliance: ApplianceBase;
  readonly state: JsonObject;

  constructor(json: JsonObject) {
    super(json);
    this.eventID = toText(json.event_id);
    this.error = isObject(json.error) ? json.error : undefined;
    this.appliance = toEchonetLiteAppliance(json);
    this.state = { type: this.appliance.type, ...(isObject(json.state) && json.state) };
  }
}
