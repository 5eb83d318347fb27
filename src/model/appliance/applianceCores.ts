import type { ApplianceIconId } from "../iconKeys";
import { copyOf, type JsonObject, type JsonOf, omitAbsent, toHeld, toObject, toText } from "../json";
import { ApplianceModel } from "./ApplianceModel";
import { IrApplianceTypeHelper } from "./applianceTypes";
import { toApplianceIcon } from "./readers";

/** The actions of automations and scenes keep only this much of an appliance. */
export class ApplianceCoreBase {
  readonly id: string;
  /** The hub stays as it was received, since a reference needs no hub record. */
  readonly device: JsonObject;
  readonly nickname: string;
  readonly image?: ApplianceIconId;
  readonly type?: string;

  constructor(value: unknown) {
    const json = toObject(value, "appliance");
    this.id = toText(json.id) ?? "";
    this.device = toHeld<JsonObject>(json.device);
    this.nickname = toText(json.nickname) ?? "";
    this.image = toApplianceIcon(json.image);
    const type = toText(json.type);
    this.type = IrApplianceTypeHelper.isIrAppliance(type) ? type : undefined;
  }

  toJson(): JsonOf<ApplianceCoreBase> {
    return omitAbsent({
      id: this.id,
      device: copyOf(this.device),
      nickname: this.nickname,
      image: this.image ?? "",
      type: this.type,
    });
  }
}

abstract class ApplianceCoreWithModel extends ApplianceCoreBase {
  readonly model: ApplianceModel;

  constructor(value: unknown) {
    super(value);
    this.model = new ApplianceModel(toObject(value).model);
  }

  override toJson(): JsonOf<ApplianceCoreWithModel> {
    return { ...super.toJson(), model: this.model.toJson() };
  }
}

export class ApplianceAirConCore extends ApplianceCoreWithModel {
  override readonly type = "AC";
}

export class ApplianceTVCore extends ApplianceCoreWithModel {
  override readonly type = "TV";
}

export class ApplianceLightCore extends ApplianceCoreWithModel {
  override readonly type = "LIGHT";
}

export class ApplianceLightProjectorCore extends ApplianceCoreWithModel {
  override readonly type = "LIGHT_PROJECTOR";
}

export class ApplianceIrCore extends ApplianceCoreBase {
  override readonly type = "IR";
}

export class ApplianceZarovuRoruCore extends ApplianceCoreBase {
  override readonly type = "MORNIN_PLUS";
}

export class ApplianceSesameBotCore extends ApplianceCoreBase {
  override readonly type = "BLE_SESAME_BOT";
}

export class ApplianceBlePrivateCore extends ApplianceCoreBase {
  override readonly type = "BLE_PRIVATE";
}
