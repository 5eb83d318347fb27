import type { SmartEcoMode } from "@/model/appliance";
import {
  type EchonetLiteGroupDetection,
  type EchonetLiteScanResponse,
  EchonetLiteSupportedDetectApplianceGroupResponse,
  EchonetLiteSupportedDetectApplianceResponse,
} from "@/model/echonetLite";
import type {
  JepxNotificationEstimate,
  JepxSemEstimate,
  PowerDistBoardAnswer,
  PowerDistBoardChannel,
} from "@/model/energy";
import {
  type AutomationEnergyEcoCute,
  type AutomationEnergyEVCD,
  type AutomationJepxSem,
  JepxNotification,
} from "@/model/energyAutomation";
import { type JsonObject, toObject } from "@/model/json";

import { commandOnly, get, post } from "../http/declare";
import type { Id } from "../http/encoding";
import { asReceived, built, listOf } from "../http/results";

// What the hub finds and reads arrives on the event stream; these requests only start the work.

export const ScanEchonetLiteAppliance = post({
  path: "/1/devices/{hub}/echonetlite/scan",
  form: (_hub: Id, ip?: string) => ({ ip: ip || undefined }),
});

export const DetectEchonetLiteAppliance = post({
  path: "/1/detectappliance/echonetlite",
  form: (node: EchonetLiteScanResponse, hub: string) => ({
    message: JSON.stringify(node.payload),
    device: hub,
  }),
  result: (body, [node]) => EchonetLiteSupportedDetectApplianceResponse.parse(toObject(body), node),
});

/** The stream sends this as "el.detect.node". */
export type EchonetLiteNodeEvent = { device: JsonObject & { id: string }; payload: JsonObject };

export const DetectEchonetLiteApplianceGroup = post({
  path: "/1/devices/{hub}/detect_appliance_group/echonetlite",
  ids: ({ device }: EchonetLiteNodeEvent) => [device],
  json: ({ payload }: EchonetLiteNodeEvent) => payload,
  result: (body, [{ device }]) =>
    EchonetLiteSupportedDetectApplianceGroupResponse.parse(
      toObject(body) as EchonetLiteGroupDetection,
      device,
    ),
});

const toProperty = (_appliance: Id, property: string, value: string) => ({ [property]: value });

export const SetEchonetlite = commandOnly(
  post({ path: "/1/appliances/{appliance}/echonetlite/set", form: toProperty }),
);

export const SetGetEchonetlite = post({
  path: "/1/appliances/{appliance}/echonetlite/setget",
  form: toProperty,
});

export const GetEchonetlite = post({
  path: "/1/appliances/{appliance}/echonetlite/get",
  form: (_appliance: Id, properties: readonly string[]) => ({ properties: properties.join(",") }),
});

export const GetPowerDistBoard = get({
  path: "/1/appliances/{appliance}/power_dist_board",
  result: asReceived<PowerDistBoardAnswer>,
});

export const UpdatePowerDistBoardChannel = post({
  path: "/1/appliances/{appliance}/power_dist_board/channel",
  form: (_appliance: Id, number: number, room_name: string, appliance_name: string) => ({
    number,
    room_name,
    appliance_name,
  }),
  result: asReceived<PowerDistBoardChannel>,
});

export const UpdateAirconAutoSem = post({
  path: "/1/appliances/{appliance}/aircon/auto_sem",
  json: (_appliance: Id, is_active: boolean, level: number, notification: "always" | "never") => ({
    is_active,
    level,
    notification,
  }),
});

export const UpdateAirconAutoSemHistoryResult = post({
  path: "/1/auto_sem_history/{entry}/result",
  json: (_entry: Id, result: "comfortable" | "acceptable" | "poor") => ({ result }),
});

const toJson = (_home: Id, record: { toJson(): JsonObject }) => record.toJson();
const semToJson = (home: Id, automation: AutomationJepxSem) => toJson(home, automation);
const notificationToJson = (home: Id, notification: JepxNotification) => toJson(home, notification);

export const CreateOrUpdateJepxSem = post({ path: "/1/homes/{home}/jepx_sem", json: semToJson });

export const EstimateJepxSem = post({
  path: "/1/homes/{home}/jepx_sem/estimate",
  json: semToJson,
  result: asReceived<JepxSemEstimate | undefined>,
});

export const GetJepxNotification = get({
  path: "/1/homes/{home}/notifications/jepx",
  result: listOf((notification) => new JepxNotification(notification)),
});

export const UpdateJepxNotification = post({
  path: "/1/homes/{home}/notifications/jepx",
  json: notificationToJson,
  result: built(JepxNotification),
});

export const EstimateJepxNotification = post({
  path: "/1/homes/{home}/notifications/jepx/estimate",
  json: notificationToJson,
  result: asReceived<JepxNotificationEstimate | undefined>,
});

export const UpdateAutomationEnergyEcoCute = post({
  path: "/2/appliances/{appliance}/electric_water_heater/automation",
  ids: ({ appliance }: AutomationEnergyEcoCute) => [appliance],
  json: ({ params }: AutomationEnergyEcoCute) => params.toJson(),
});

export const UpdateAutomationEnergyEcoCutePlan = post({
  path: "/2/appliances/{appliance}/electric_water_heater/plan",
  json: (_appliance: Id, full_shift: boolean) => ({ full_shift }),
  bareFailures: true,
});

export const UpdateAutomationEnergyEVCD = post({
  path: "/1/appliances/{appliance}/evcd/automation",
  ids: ({ appliance }: AutomationEnergyEVCD) => [appliance],
  json: ({ charging, discharging }: AutomationEnergyEVCD) => ({
    charging: charging.toJson(),
    discharging: discharging.toJson(),
  }),
});

export const UpdateAutomationEnergyStorageBattery = post({
  path: "/1/appliances/{appliance}/battery/automation",
  json: (_appliance: Id, automation: { is_active: boolean; reserved_charging_rate: number }) => automation,
});

export const UpdateAirconSmartEcoMode = post({
  path: "/1/appliances/{appliance}/aircon/dr_smart_eco_mode",
  form: (_appliance: Id, mode: Partial<Omit<SmartEcoMode, "enabled">> & { enabled: "true" | "false" }) =>
    mode,
});

// The whole record goes back, lists included: members that are not sent would be lost.
export const UpdateBatterySmartEcoMode = post({
  path: "/1/appliances/{appliance}/battery/dr_smart_eco_mode",
  form: (_appliance: Id, mode: Partial<SmartEcoMode>) => mode,
});
