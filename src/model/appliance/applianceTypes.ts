import type { EchonetLiteApplianceGroupType, EchonetLiteApplianceType } from "../echonetLite/applianceType";

export const IrApplianceType = {
  IR: "IR",
  AC: "AC",
  TV: "TV",
  LIGHT: "LIGHT",
  LIGHT_PROJECTOR: "LIGHT_PROJECTOR",
} as const;
export type IrApplianceType = keyof typeof IrApplianceType;

export const ZarovuRoruApplianceType = "MORNIN_PLUS";
export const SesameBotApplianceType = "BLE_SESAME_BOT";
export const Sesame5ApplianceType = "BLE_SESAME5";
export const BlePrivateApplianceType = "BLE_PRIVATE";

const isIrAppliance = (type: string | undefined): type is IrApplianceType =>
  type !== undefined && Object.keys(IrApplianceType).includes(type);

export const IrApplianceTypeHelper = {
  toApplianceType: (text: string | undefined): IrApplianceType => (isIrAppliance(text) ? text : "IR"),

  /** A preset appliance gets its buttons from a known remote control instead of from learned signals. */
  isPreset: (type: string | undefined): boolean => isIrAppliance(type) && type !== "IR",

  isIrAppliance,
};

const ACTIONABLE_PARTNERS = [
  ZarovuRoruApplianceType,
  SesameBotApplianceType,
  BlePrivateApplianceType,
] as const;

export type ActionableApplianceType = IrApplianceType | (typeof ACTIONABLE_PARTNERS)[number];

/** A new kind of appliance joins one of these groups, and the compiler then names every table that lacks it. */
export type ApplianceType = ActionableApplianceType | EchonetLiteApplianceType | "BLE_SESAME5" | "QRIO_LOCK";
export type ApplianceOrGroupType = ApplianceType | EchonetLiteApplianceGroupType;

/** An appliance is actionable when an automation or a scene can control it. */
export const isActionableAppliance = (type: string | undefined): boolean =>
  isIrAppliance(type) || ACTIONABLE_PARTNERS.some((partner) => partner === type);

export const whichApplianceOrApplianceGroup = (record: { type: string }): "appliance" | "appliance_group" =>
  record.type === "EL_ENE_FARM" ? "appliance_group" : "appliance";
