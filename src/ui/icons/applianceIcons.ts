import { i18n, type TextKey } from "@/i18n";
import type { ApplianceIconId } from "@/model/iconKeys";
import { IconName } from "@/model/iconNames";

export interface ApplianceIcon {
  name: string;
  readonly displayName: string;
  iconName: IconName;
}

const icon = (name: string, text: TextKey, iconName: IconName): ApplianceIcon => ({
  name,
  get displayName() {
    return i18n.t(text);
  },
  iconName,
});

/** The icons stand in the order of the picker. */
export const ApplianceIcons: Record<ApplianceIconId, ApplianceIcon> = {
  ico_ac_0: icon("ico_ac_0", "Window AC", IconName.ApplianceWindowAC),
  ico_ac_1: icon("ico_ac_1", "Split AC", IconName.ApplianceSplitAC),
  ico_audio: icon("ico_audio", "Audio", IconName.ApplianceAudio),
  ico_av: icon("ico_av", "AV Receiver", IconName.ApplianceAudioVideo),
  ico_tv: icon("ico_tv", "TV", IconName.ApplianceTV),
  ico_fan: icon("ico_fan", "APPLIANCE_FAN", IconName.ApplianceFan),
  ico_light: icon("ico_light", "Light", IconName.ApplianceLight),
  ico_light_projector: icon("ico_light_projector", "Projector", IconName.Projector),
  ico_projector: icon("ico_projector", "Projector", IconName.Projector),
  ico_robot: icon("ico_robot", "Cleaner", IconName.ApplianceCleaner),
  ico_curtain: icon("ico_curtain", "Curtain", IconName.ApplianceCurtain),
  ico_battery: icon("ico_battery", "Battery", IconName.ApplianceBattery),
  ico_evcd: icon("ico_evcd", "V2H", IconName.ApplianceEVCD),
  ico_electric_water_heater: icon("ico_electric_water_heater", "EcoCute", IconName.ApplianceEQ),
  ico_power_dist_board: icon("ico_power_dist_board", "Power Dist Board", IconName.AppliancePowerBoard2),
  ico_smartmeter: icon("ico_smartmeter", "Smart meter", IconName.ApplianceSmartMeter),
  ico_solarpower: icon("ico_solarpower", "Solar", IconName.ApplianceSolar),
  ico_instantaneous_water_heater: icon(
    "ico_instantaneous_water_heater",
    "Inst. Water Heater",
    IconName.WaterHeater,
  ),
  ico_ene_farm: icon("ico_ene_farm", "EneFarm", IconName.ApplianceEnefarm),
  ico_air_purifier: icon("ico_air_purifier", "Air Purifier", IconName.ApplianceHumidifier),
  ico_lock: icon("ico_lock", "Smart Lock", IconName.ApplianceLock),
  ico_bot: icon("ico_bot", "Button Pusher", IconName.Press),
  ico_sesame_bot: icon("ico_sesame_bot", "Button Pusher", IconName.ApplianceSesameBot),
  ico_ble_device: icon("ico_ble_device", "Bluetooth® Low Energy Device", IconName.ApplianceBLE),
  ico_other: icon("ico_other", "Appliance", IconName.AppliancePlug),
};

const icons: ReadonlyMap<string, ApplianceIcon> = new Map(Object.entries(ApplianceIcons));

export const getApplianceIcon = (id?: string): ApplianceIcon | undefined =>
  id === undefined || id === "ico_unknown" ? icon("ico_unknown", "Unknown", IconName.Unknown) : icons.get(id);
