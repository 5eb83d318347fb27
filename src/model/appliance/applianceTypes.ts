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

const ACTIONABLE_PARTNERS: readonly string[] = [
  ZarovuRoruApplianceType,
  SesameBotApplianceType,
  BlePrivateApplianceType,
];

/** An appliance is actionable when an automation or a scene can control it. */
export const isActionableAppliance = (type: string | undefined): boolean =>
  type !== undefined && (isIrAppliance(type) || ACTIONABLE_PARTNERS.includes(type));

export const whichApplianceOrApplianceGroup = (record: { type: string }): "appliance" | "appliance_group" =>
  record.type === "EL_ENE_FARM" ? "appliance_group" : "appliance";
