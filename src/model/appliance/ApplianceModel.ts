import type { ApplianceIconId } from "../iconKeys";
import { type JsonObject, type JsonOf, toHeld, toObject, toText } from "../json";
import { toApplianceIcon } from "./readers";

/** A model describes either a remote control or an ECHONET Lite appliance. */
export class ApplianceModel {
  readonly id: string;
  readonly manufacturer: string;
  readonly remoteName: string;
  readonly series: string;
  readonly name: string;
  readonly image?: ApplianceIconId;
  readonly country: string;

  constructor(value: unknown) {
    const json = toObject(value, "model");
    this.id = toText(json.id) ?? "";
    this.manufacturer = toText(json.manufacturer) ?? "";
    this.remoteName = toText(json.remote_name) ?? "";
    this.series = toText(json.series) ?? "";
    this.name = toText(json.name) ?? "";
    this.image = toApplianceIcon(json.image);
    this.country = toText(json.country) ?? "";
  }

  toJson(): JsonOf<ApplianceModel> {
    return {
      id: this.id,
      manufacturer: this.manufacturer,
      remote_name: this.remoteName,
      series: this.series,
      name: this.name,
      image: this.image ?? "",
      country: this.country,
    };
  }
}

/** Detecting an infrared appliance yields a list of these candidates. */
export class ApplianceModelAndParam {
  readonly model: ApplianceModel;
  readonly params: JsonObject;

  constructor(value: unknown) {
    const json = toObject(value);
    this.model = new ApplianceModel(json.model);
    this.params = toHeld<JsonObject>(json.params);
  }
}
