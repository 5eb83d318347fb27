/*
 * Models curtain openers, locks and other Bluetooth devices whose data is mostly kept as received.
 * Each constructor takes its own part of the JSON and toJson returns it under the same key. The
 * exception is the device with user-defined macros, whose button tree is converted both ways. A
 * separate function puts a curtain command into words, taking the names of the units from the
 * appliance.
 */
import { i18n, type TextKey, toListText } from "@/i18n";

import { isObject, type JsonObject, type JsonOf, toHeld, toList, toObject, toText } from "../../json";
import { ApplianceRecord } from "../ApplianceRecord";
import {
  type ButtonLayout,
  rootTemplateJsonToRootTemplate,
  rootTemplateToRootTemplateJson,
} from "../buttonLayout";

export type ZarovuRoruUnit = { id: string; name?: string; image?: string; active?: boolean };
export type ZarovuRoruState = { devices: ZarovuRoruUnit[]; hi_speed_mode: boolean };

/** One appliance stands for all the curtain openers of a home. */
export class ApplianceZarovuRoru extends ApplianceRecord {
  override readonly type = "MORNIN_PLUS";
  readonly mornin_plus: Partial<ZarovuRoruState>;

  constructor(json: JsonObject) {
    super(json);
    this.mornin_plus = toHeld<ZarovuRoruState>(json.mornin_plus);
  }

  override toJson(): JsonOf<ApplianceZarovuRoru> {
    return { ...super.toJson(), mornin_plus: this.mornin_plus };
  }
}

export type ZarovuRoruControlParams = {
  /**
   * A command uses "on" and "off" here, whereas the state above holds a boolean.
   */
  hi_speed_mode?: "on" | "off";
  /** The units' ids are joined by commas. */
  mornin_plus_ids?: string;
  command?: "open" | "close" | "stop";
};

/**
 * The literal types survive, and satisfies checks that each label is a known text key, which
 * i18n.t needs.
 */
const COMMAND_LABELS = { close: "Close", open: "Open", stop: "Stop" } as const satisfies Record<
  string,
  TextKey
>;

/**
 * For the command "open" with hi-speed "on" and the ids "a,b", where only a is a known unit, named
 * Left, the list is Open, Hi-Speed mode, Left.
 */
export function zarovuRoruControlParamsActionLabel(
  params: ZarovuRoruControlParams,
  appliance: ApplianceZarovuRoru,
): string {
  // The devices were not checked on reading, so entries that aren't objects are dropped before
  // their ids are compared.
  const units = toList(appliance.mornin_plus.devices).filter(isObject);
  const command = params.command && COMMAND_LABELS[params.command];
  // Names follow the order of the ids. Without ids, the split gives one empty string, and a unit
  // that isn't found adds no name.
  const names = (params.mornin_plus_ids ?? "")
    .split(",")
    .map((id) => toText(units.find((unit) => unit.id === id)?.name));
  // The filter removes what doesn't apply: a missing command, the false of a hi-speed mode that is
  // off, and missing names.
  return toListText(
    [command && i18n.t(command), params.hi_speed_mode === "on" && i18n.t("Hi-Speed mode"), ...names].filter(
      Boolean,
    ),
  );
}

export type QrioLock = { bd_address: string; sub_bd_address: string };

export class ApplianceQrio extends ApplianceRecord {
  override readonly type = "QRIO_LOCK";
  readonly qrio_lock: Partial<QrioLock>;

  constructor(json: JsonObject) {
    super(json);
    this.qrio_lock = toHeld<QrioLock>(json.qrio_lock);
  }

  override toJson(): JsonOf<ApplianceQrio> {
    return { ...super.toJson(), qrio_lock: this.qrio_lock };
  }
}

abstract class SesameAppliance extends ApplianceRecord {
  /**
   * The model stays plain JSON here instead of becoming an ApplianceModel, so its fields have no
   * checked types.
   */
  readonly model: JsonObject;
  readonly ble: JsonObject;

  constructor(json: JsonObject) {
    super(json);
    this.model = toHeld<JsonObject>(json.model);
    this.ble = toHeld<JsonObject>(json.ble);
  }

  override toJson(): JsonOf<SesameAppliance> {
    return { ...super.toJson(), model: this.model, ble: this.ble };
  }
}

export class ApplianceSesameBot extends SesameAppliance {
  override readonly type = "BLE_SESAME_BOT";
}

export class ApplianceSesame5 extends SesameAppliance {
  override readonly type = "BLE_SESAME5";
}

export type BlePrivateMacro = { id: string; url: string };
export type BlePrivateData = {
  /** Each macro is keyed by the uuid of the button that runs it. */
  macros: Partial<Record<string, BlePrivateMacro>>;
  layout: ButtonLayout;
  /** The device is paired with its hub. */
  bonded?: boolean;
};

/** The user has defined this Bluetooth device's commands as macros. */
export class ApplianceBlePrivate extends ApplianceRecord {
  override readonly type = "BLE_PRIVATE";
  readonly model: JsonObject;
  readonly ble: BlePrivateData;

  constructor(json: JsonObject) {
    super(json);
    this.model = toHeld<JsonObject>(json.model);
    const ble = toObject(json.ble, "ble");
    // The spread comes first so that the converted layout replaces the raw one, while fields such
    // as bonded pass through.
    this.ble = { ...ble, macros: toHeld(ble.macros), layout: rootTemplateJsonToRootTemplate(ble.layout) };
  }

  override toJson(): JsonOf<ApplianceBlePrivate> {
    // The tree must be converted back, or unknownImage would end up in the written JSON.
    const layout = rootTemplateToRootTemplateJson(this.ble.layout);
    return { ...super.toJson(), model: this.model, ble: { ...this.ble, layout } };
  }
}
