import { type JsonObject, type JsonOf, omitAbsent, toHeld, toObject, toRequiredList } from "../json";
import { ApplianceBase } from "./ApplianceBase";
import { ApplianceRecord } from "./ApplianceRecord";
import type { EchonetLiteData } from "./kinds/echonetLiteAppliances";
import { unknownType } from "./readers";

/** An EneFarm system groups a fuel cell and a water heater under one name. */
export class ApplianceEneFarm extends ApplianceRecord {
  override readonly type = "EL_ENE_FARM";
  readonly model: JsonObject;
  readonly echonetlite: Partial<EchonetLiteData>;
  readonly appliances: ApplianceBase[];

  constructor(json: JsonObject) {
    super(json);
    this.model = toHeld<JsonObject>(json.model);
    this.echonetlite = toHeld<EchonetLiteData>(json.echonetlite);
    this.appliances = toRequiredList(json.appliances, "appliances").map((appliance) =>
      ApplianceBase.parse(appliance),
    );
  }

  override toJson(): JsonOf<ApplianceEneFarm> {
    const { matter_bridged_device_state, ...base } = super.toJson();
    return omitAbsent({
      ...base,
      model: this.model,
      echonetlite: this.echonetlite,
      appliances: this.appliances.map((appliance) => appliance.toJson()),
      matter_bridged_device_state,
    });
  }
}

export type ApplianceGroupBase = ApplianceEneFarm;

export const ApplianceGroupBase = {
  parse: (value: unknown): ApplianceGroupBase => {
    const json = toObject(value, "appliance group");
    if (json.type !== "EL_ENE_FARM") throw unknownType(json.type);
    return new ApplianceEneFarm(json);
  },
};
