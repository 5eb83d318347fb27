import type { IncomingMessage } from "node:http";

import { expect, it, vi } from "vitest";

import { AirConParams } from "@/model/aircon";
import { ApplianceAirCon, ApplianceBase, ApplianceModel, ApplianceModelAndParam } from "@/model/appliance";
import { Automation, AutomationRecommendation, AutomationSharedResponse } from "@/model/automation";
import { Device } from "@/model/device";
import {
  EchonetLiteSupportedDetectApplianceGroupResponse,
  EchonetLiteSupportedDetectApplianceResponse,
} from "@/model/echonetLite";
import {
  AutomationEnergyEcoCute,
  AutomationEnergyEVCD,
  AutomationEnergyFactory,
  AutomationJepxSem,
  JepxNotification,
} from "@/model/energyAutomation";
import { BLEAuthToken, Dashboard, DeviceCode, LoginDashboard, toHome, toSettings } from "@/model/home";
import type { JsonObject } from "@/model/json";
import { Scene } from "@/model/scene";
import { DeviceEnergyFlow, Discover } from "@/model/values";

import { answer, operationNames } from "../../../simulator/cloud/cloud";
import { Refusal } from "../../../simulator/server/http";
import { family } from "../../../simulator/world/households/family";
import {
  airConditioners,
  appliances,
  automations,
  devices,
  energyAutomations,
  priceNotifications,
  recommendation,
  scenes,
} from "../../../simulator/world/samples";
import { createClient } from "../http/createClient";
import type { Operation } from "../http/declare";
import type { HttpRequest } from "../http/transport";
import * as operations from "./index";

vi.mock("../anonymous/anonymousUser", () => ({ anonymousUser: () => ({ jwt: "a.b-c" }) }));

type Operations = typeof operations;
type Arguments<Name extends keyof Operations> = Parameters<Operations[Name]["encode"]>[0];

/**
 * A string body is expected as a form and an object as JSON. If a case names no result, the operation must
 * return the reply's body.
 */
type Case<Name extends keyof Operations> = [
  args: Arguments<Name>,
  request: string,
  body?: string | object,
  reply?: unknown,
  result?: unknown,
];

const EVENT = "event-7";
const asReceived = { as: "received" };
const pair = [asReceived, EVENT];

const home = { id: "h1", name: "Tokyo", users: [], area: 3, features: [] };
const hub = new Device(devices.Ovra3);
const hubId = devices.Ovra3.id;
const airCon = airConditioners.livingRoomAirConditioner;
const automation = new Automation(automations.datetime);
const scene = new Scene(scenes.morning);
const signal = { data: "[1,2]", freq: 38, format: "us", type: "ir" };
const signalText = encodeURIComponent('{"data":"[1,2]","freq":38,"format":"us"}');
const model = appliances.TV.model as JsonObject;
const { evcd, ecocute, jepx_sem } = energyAutomations;
const plan = (plan_type: string) => ({ slug: plan_type, name: plan_type, plan_type });
const node = { payload: { identifier: "fe01", instance: 1, state: "0x30", ip: "192.168.0.9" } };
const group = { model_type: "EL_ENE_FARM", model_id: "m", echonetlite: {} };
const named = { nickname: "n", image: "i", device: "d" };
const namedGroup = { ...group, ...named };
const curtains = { ...named, integration_code: "c", mornin_pluses: [] };
const locks = { device: "d", user: {}, qrio_locks: [] };
const bleDevice = { ...named, model_type: "BLE_PRIVATE", ble: { addr: "a" } };
const template = {
  type: "button",
  name: "Lamp",
  uuid: "u",
  image: "ico_on",
  label: "Lamp",
  text: "Lamp",
  x_size: 1,
  y_size: 1,
} as const;
const qrioAccount = { user: { id: "me" }, has_other_account: false, error: null };
const series = { time_series: { home_consumed: [[1_700_000_000, 2]] } };
const login = {
  account: { email: "a@example.com" },
  session: { access_token: "t" },
  dashboard: { user: {}, devices: [devices.Ovra3] },
};
const loggedIn = { ...login, dashboard: new LoginDashboard(login.dashboard) };
const dashboard = {
  homes: ["h1", "h2"].map((id) => ({
    home: { ...home, id },
    dashboard: { devices: [], controls: [], widgets: [] },
  })),
};

const cases: { [Name in keyof Operations]: Case<Name> } = {
  CreateUser: [[], "POST /1/users", "jwt=a.b-c", login, loggedIn],
  ValidateEmail: [["a+b@example.com"], "POST /1/validate_email", "email=a%2Bb%40example.com"],
  CreateAccount: [["a", "Ha Ru"], "POST /2/accounts/emails", "email=a&nickname=Ha%20Ru&agreement=y"],
  CreateAccountWithMagicLink: [["c"], "POST /2/accounts/emails/c", undefined, login, loggedIn],
  loginEmail: [["a"], "POST /1/emails", "email=a"],
  loginWithMagicLink: [["t"], "POST /1/emails/t", undefined, login, loggedIn],
  UpdateEmail: [["a"], "POST /2/accounts/me/emails", "email=a", { message_id: "m" }, { message_id: "m" }],
  UpdateEmailWithMagicLink: [["c"], "POST /2/accounts/me/emails/c"],
  UpdateProfile: [[{ nickname: "花" }], "POST /1/users/me", "nickname=%E8%8A%B1"],
  AcceptPrivacyPolicy: [[], "POST /1/agreement/privacy_policy"],
  DeleteAccount: [[], "POST /1/accounts/me/delete"],
  FcmTokens: [["t", "ios"], "POST /1/fcm_tokens", "token=t&device_type=1"],
  FetchSettings: [[], "GET /1/settings", undefined, { homes: [home] }, toSettings({ homes: [home] })],
  GetZendeskLink: [
    ["https://h/hc", "1.0(1)", "ios", "18", "iPhone", "Apple"],
    "GET /1/zendesk/sso?return_to=https%3A%2F%2Fh%2Fhc&app_version=1.0%281%29&os=ios&os_version=18&model=iPhone&manufacturer=Apple",
  ],
  GetElectricityLink: [[], "GET /1/electricity_link"],

  GetDashboard: [
    ["h2"],
    "GET /3/dashboard?fields=user,devices,controls,account,updatable_devices,electricity,widgets,news",
    undefined,
    dashboard,
    new Dashboard(dashboard, "h2"),
  ],
  UpdateNewsRead: [[], "POST /1/news/read", undefined, asReceived, undefined],
  GetHomeDevices: [["h1"], "GET /1/homes/h1/devices", undefined, [devices.Ovra3], [hub]],
  GetDiscover: [["h1"], "GET /1/homes/h1/discover", undefined, { tips: [] }, new Discover({ tips: [] })],
  GetDiscoverNews: [["h1", "a%3D"], "GET /1/homes/h1/discover/news?next_cursor=a%3D"],
  CreateHome: [["Tokyo"], "POST /1/homes", "name=Tokyo", home, toHome(home)],
  GetHome: [["h1"], "GET /1/homes/h1", undefined, home, toHome(home)],
  UpdateHome: [["h1", "Tokyo"], "POST /1/homes/h1", "name=Tokyo", home, toHome(home)],
  DeleteHome: [["h1"], "POST /1/homes/h1/delete"],
  UpdateHomeLocation: [
    ["h1", { longitude: 139.5, latitude: 35, radius: 100 }],
    "POST /1/homes/h1/location",
    "longitude=139.5&latitude=35&radius=100",
    home,
    toHome(home),
  ],
  DeleteHomeLocation: [["h1"], "POST /1/homes/h1/location/delete", undefined, home, toHome(home)],
  UpdateLocationState: [
    ["h1", "at_home"],
    "POST /1/homes/h1/location_state/update",
    "location_state=at_home",
  ],
  UpdateHomeTown: [["h1", 131024], "POST /1/homes/h1/town", "town_code=131024", home, toHome(home)],
  UpdateHomeArea: [["h1", 3], "POST /1/homes/h1/area", "area=3", home, toHome(home)],
  GetWeatherPointsByPrefecture: [
    [13],
    "GET /1/weather_points/13",
    undefined,
    { points: [{ id: 1 }] },
    [{ id: 1 }],
  ],
  TransferOwnership: [["h1", "u2"], "POST /1/homes/h1/owner", "user=u2", home, toHome(home)],
  KickHomeUserByOwner: [["h1", "u2"], "POST /1/homes/h1/kick", "user=u2"],
  PartHomeByGuestSelf: [["h1"], "POST /1/homes/h1/part"],
  CreateHomeInvite: [["h1"], "POST /1/homes/h1/invites"],
  GetHomeInvite: [["t"], "GET /1/invites/t"],
  AcceptHomeInvite: [["t"], "POST /1/invites/t", undefined, home, toHome(home)],
  MoveOvrasBetweenHomes: [["h1", "h2", ["a", "b"]], "POST /1/homes/h1/transfer/h2", "devices=a%2Cb"],
  UpdateHeatstrokeAlert: [
    ["h1", true, [{ id: "d", is_active: false }]],
    "POST /1/homes/h1/heatstroke_alert",
    { is_active: true, devices: [{ id: "d", is_active: false }] },
  ],
  UpdateControlOrder: [
    ["appliance:a,scene:s", "h1"],
    "POST /1/control_orders",
    "orders=appliance%3Aa%2Cscene%3As&home=h1",
  ],
  UpdateWidgetOrder: [["ovra:a", "h1"], "POST /1/widget_orders", "orders=ovra%3Aa&home=h1"],
  UpdateAutomationOrder: [["a,b", "h1"], "POST /1/rule_orders", "orders=a%2Cb&home=h1"],

  CreateDeviceCode: [["h1"], "POST /1/device_codes", "home=h1", { device_code: "c" }, new DeviceCode("c")],
  UpdateDeviceName: [
    [hub, "Den"],
    `POST /1/devices/${hubId}`,
    "name=Den",
    devices.Ovra2,
    new Device(devices.Ovra2),
  ],
  UpdateDeviceHumidityOffset: [
    [hub, -5],
    `POST /1/devices/${hubId}/humidity_offset`,
    "offset=-5",
    devices.Ovra3,
    hub,
  ],
  UpdateDeviceTemperatureOffset: [
    [hub, 0.5],
    `POST /1/devices/${hubId}/temperature_offset`,
    "offset=0.5",
    devices.Ovra3,
    hub,
  ],
  CommissioningWindowOpen: [[hub], `POST /1/devices/${hubId}/commissioning_window/open`],
  DeleteCommissioneeFabric: [[hub, 7], `POST /1/devices/${hubId}/commissionee_fabrics/7/delete`],
  UpdateBridgedDevices: [
    [hub, []],
    `POST /1/devices/${hubId}/appliances/matter_bridged_devices`,
    "appliances=",
  ],
  SendRawIR: [["d", signal], "POST /1/devices/d/send", `message=${signalText}`],
  DeleteDevice: [[hub], `POST /1/devices/${hubId}/delete`],
  GetBLEAuthToken: [
    ["d"],
    "GET /1/devices/d/ble_auth_token",
    undefined,
    { token: "t" },
    new BLEAuthToken({ token: "t" }),
  ],
  ExecuteStreamFotaToLatest: [[hub], `POST /1/devices/${hubId}/fota_to_latest`],
  GetFirmwareLatestInfo: [
    [true, "Ovra 3"],
    "GET /1/firmware/latest_info?skip_if_at_least_min_version=1&model=Ovra%203",
  ],

  GetTodaysHomeEnergy: [["h1"], "GET /1/homes/h1/energy"],
  GetMonthlyHomeEnergy: [["h1", "202603"], "GET /1/homes/h1/energy/monthly/202603"],
  GetMonthlyHomeEnergyZIP: [["h1", "202603"], "GET /1/homes/h1/energy/monthly/202603.csv.zip"],
  GetYearlyHomeEnergy: [["h1", "2026"], "GET /1/homes/h1/energy/yearly/2026"],
  GetMonthlySaveAcEnergySavedCost: [["h1", "202603"], "GET /1/homes/h1/save_ac_energy/saved_cost/202603"],
  PostElectricityEnergyFlow: [
    ["d"],
    "POST /1/devices/d/electricity/energy_flow",
    undefined,
    {},
    new DeviceEnergyFlow({}),
  ],
  GetElectricityDashboardHourly: [
    ["d", 100],
    "GET /1/devices/d/electricity/dashboard/hourly?from=100&days=",
    undefined,
    series,
    series,
  ],
  GetElectricityDashboardDaily: [
    ["d", 100, 31],
    "GET /1/devices/d/electricity/dashboard/daily?from=100&days=31",
    undefined,
    series,
    series,
  ],
  GetElectricityDashboardMonthly: [
    ["d", 100, 365],
    "GET /1/devices/d/electricity/dashboard/monthly?from=100&days=365",
    undefined,
    series,
    series,
  ],
  GetElectricityTimeSeriesInstantaneous: [
    ["d", 100, 200],
    "GET /1/devices/d/electricity/time_series/instantaneous?from=100&to=200",
  ],
  GetElectricityChargesPlans: [
    [3],
    "GET /1/electricity_charges/plans?area=3",
    undefined,
    {
      retailers: [
        { slug: "r", plans: [plan("ampere_breaker"), plan("other"), plan("none")] },
        { plans: [plan("x")] },
      ],
    },
    { retailers: [{ slug: "r", plans: [plan("ampere_breaker"), plan("none")] }, { plans: [] }] },
  ],
  GetDeviceElectricityChargesPlanSettings: [["d"], "GET /2/devices/d/electricity_charges/plan_settings"],
  PostDeviceElectricityChargesPlanSettings: [
    ["d", { sell: { unit_price: 8.5 } }],
    "POST /2/devices/d/electricity_charges/plan_settings",
    { sell: { unit_price: 8.5 } },
  ],

  GetAlexaSkillStatus: [[], "GET /1/alexa/skill/status"],
  GetAlexaURL: [
    ["a b"],
    "GET /1/alexaurl?state=a%20b&redirect_uri=https%3A%2F%2Flink.tavelo.example%2Falexa%2Flink",
  ],
  ActivateAlexaSkill: [
    ["c"],
    "POST /1/alexa/skill/activate",
    "code=c&redirect_uri=https%3A%2F%2Flink.tavelo.example%2Falexa%2Flink",
  ],
  DisableAlexaSkill: [[], "POST /1/alexa/skill/disable"],
  PostAlexaAuthorization: [
    ["id", "https://a", undefined, "s", "code"],
    "POST /1/alexa/skill/oauth2/auth",
    { client_id: "id", response_type: "code", redirect_uri: "https://a", state: "s" },
  ],
  PostAlexaHomes: [[["h1", "h2"]], "POST /1/alexa/homes", "homes=h1%2Ch2"],
  PostGoogleHomes: [[[]], "POST /1/google/homes", "homes="],
  GetZeelLink: [[hub], `GET /1/devices/${hubId}/zeel/link`],
  PostZeelLinkToken: [["t"], "POST /1/zeel/link", { token: "t" }],

  DetectAppliance: [
    [signal, hub],
    "POST /1/detectappliance",
    `message=${signalText}&device=${hubId}`,
    [{ model, params: { temp: "25" } }],
    [new ApplianceModelAndParam({ model, params: { temp: "25" } })],
  ],
  DetectTVAppliance: [
    [signal, hub],
    "POST /1/detectappliance/tv",
    `message=${signalText}&device=${hubId}`,
    [model],
    [new ApplianceModel(model)],
  ],
  DetectLightAppliance: [
    [signal, hub],
    "POST /1/detectappliance/light",
    `message=${signalText}&device=${hubId}`,
    [],
    [],
  ],
  CreateACPowerAction: [
    [hub, { id: "m" }, false],
    `POST /1/devices/${hubId}/actions/acpower`,
    "appliance_model=m&power=0",
  ],
  CreateTVAction: [
    [hub, { id: "m" }, "power-on"],
    `POST /1/devices/${hubId}/actions/tv`,
    "appliance_model=m&button=power-on",
  ],
  CreateLightAction: [
    [hub, { id: "m" }, "on"],
    `POST /1/devices/${hubId}/actions/light`,
    "appliance_model=m&button=on",
  ],
  CreateLightProjectorAction: [
    [hub, { id: "m" }, "io"],
    `POST /1/devices/${hubId}/actions/light_projector`,
    "appliance_model=m&button=io",
  ],
  GetAirconModels: [[], "GET /1/appliance_models/aircon?", undefined, [model], [new ApplianceModel(model)]],
  GetTVModels: [
    [hub],
    `GET /1/appliance_models/tv?device=${hubId}`,
    undefined,
    [model],
    [new ApplianceModel(model)],
  ],
  GetLightModels: [[hub], `GET /1/appliance_models/light?device=${hubId}`, undefined, [], []],
  GetLightProjectorModels: [[], "GET /1/appliance_models/light_projector", undefined, [], []],
  CreateAppliance: [
    [
      {
        info: { name: "Battery", icon: { name: "ico_battery" }, type: "EL_STORAGE_BATTERY" },
        device: hub,
        model: { id: "m" },
        scanResponse: node,
        version: "1.12",
        state: { ip: "10.0.0.1", extra: "e", none: null },
        routeType: "udp",
      },
    ],
    "POST /1/appliances",
    `nickname=Battery&image=ico_battery&device=${hubId}&model=m&model_type=EL_STORAGE_BATTERY` +
      "&identifier=fe01&instance=1&version=1.12&route_type=udp&state=0x30&ip=10.0.0.1&extra=e",
    appliances.EL_STORAGE_BATTERY,
    ApplianceBase.parse(appliances.EL_STORAGE_BATTERY),
  ],
  CreateApplianceGroup: [
    [hub, namedGroup],
    `POST /1/devices/${hubId}/appliance_groups`,
    namedGroup,
    asReceived,
    undefined,
  ],
  GetAppliances: [
    [],
    "GET /1/appliances",
    undefined,
    [{ type: "SPACESHIP" }, appliances.TV],
    [ApplianceBase.parse(appliances.TV)],
  ],
  UpdateAppliance: [["a", "TV", "ico_tv"], "POST /1/appliances/a", "nickname=TV&image=ico_tv"],
  UpdateApplianceGroup: [
    ["g", "Farm", "ico_ene_farm"],
    "POST /1/appliance_groups/g",
    { nickname: "Farm", image: "ico_ene_farm" },
  ],
  ApplianceTransferDevice: [["a", "d"], "POST /1/appliances/a/transfer_device/d"],
  DeleteAppliance: [["a"], "POST /1/appliances/a/delete"],
  DeleteApplianceGroup: [["g"], "POST /1/appliance_groups/g/delete"],

  ScanEchonetLiteAppliance: [[hub, ""], `POST /1/devices/${hubId}/echonetlite/scan`, ""],
  DetectEchonetLiteAppliance: [
    [node, "d"],
    "POST /1/detectappliance/echonetlite",
    `message=${encodeURIComponent(JSON.stringify(node.payload))}&device=d`,
    { model_type: "EL_EVCD", model },
    new EchonetLiteSupportedDetectApplianceResponse({ model_type: "EL_EVCD", model }, node),
  ],
  DetectEchonetLiteApplianceGroup: [
    [{ device: { id: "d" }, payload: { a: 1 } }],
    "POST /1/devices/d/detect_appliance_group/echonetlite",
    { a: 1 },
    group,
    new EchonetLiteSupportedDetectApplianceGroupResponse(group, { id: "d" }),
  ],
  SetEchonetlite: [
    ["a", "automatic_water_heating", "auto"],
    "POST /1/appliances/a/echonetlite/set",
    "automatic_water_heating=auto",
    asReceived,
    EVENT,
  ],
  SetGetEchonetlite: [
    ["a", "operation_mode_setting", "idle"],
    "POST /1/appliances/a/echonetlite/setget",
    "operation_mode_setting=idle",
  ],
  GetEchonetlite: [["a", ["x", "y"]], "POST /1/appliances/a/echonetlite/get", "properties=x%2Cy"],
  GetPowerDistBoard: [["a"], "GET /1/appliances/a/power_dist_board"],
  UpdatePowerDistBoardChannel: [
    ["a", 2, "Den", "TV"],
    "POST /1/appliances/a/power_dist_board/channel",
    "number=2&room_name=Den&appliance_name=TV",
  ],
  UpdateAirconAutoSem: [
    ["a", true, 2, "never"],
    "POST /1/appliances/a/aircon/auto_sem",
    { is_active: true, level: 2, notification: "never" },
  ],
  UpdateAirconAutoSemHistoryResult: [["e", "poor"], "POST /1/auto_sem_history/e/result", { result: "poor" }],
  CreateOrUpdateJepxSem: [
    ["h1", new AutomationJepxSem(jepx_sem.jepx_sem)],
    "POST /1/homes/h1/jepx_sem",
    jepx_sem.jepx_sem,
  ],
  EstimateJepxSem: [
    ["h1", new AutomationJepxSem(jepx_sem.jepx_sem)],
    "POST /1/homes/h1/jepx_sem/estimate",
    jepx_sem.jepx_sem,
  ],
  GetJepxNotification: [
    ["h1"],
    "GET /1/homes/h1/notifications/jepx",
    undefined,
    priceNotifications,
    priceNotifications.map((json) => new JepxNotification(json)),
  ],
  UpdateJepxNotification: [
    ["h1", new JepxNotification(priceNotifications[0]!)],
    "POST /1/homes/h1/notifications/jepx",
    priceNotifications[0],
    priceNotifications[1],
    new JepxNotification(priceNotifications[1]!),
  ],
  EstimateJepxNotification: [
    ["h1", new JepxNotification(priceNotifications[0]!)],
    "POST /1/homes/h1/notifications/jepx/estimate",
    priceNotifications[0],
  ],
  UpdateAutomationEnergyEcoCute: [
    [new AutomationEnergyEcoCute(ecocute.ecocute)],
    `POST /2/appliances/${appliances.EL_ELECTRIC_WATER_HEATER.id}/electric_water_heater/automation`,
    ecocute.ecocute.params,
  ],
  UpdateAutomationEnergyEcoCutePlan: [
    ["a", true],
    "POST /2/appliances/a/electric_water_heater/plan",
    { full_shift: true },
  ],
  UpdateAutomationEnergyEVCD: [
    [new AutomationEnergyEVCD(evcd.evcd)],
    `POST /1/appliances/${appliances.EL_EVCD.id}/evcd/automation`,
    { charging: evcd.evcd.charging, discharging: evcd.evcd.discharging },
  ],
  UpdateAutomationEnergyStorageBattery: [
    ["a", { is_active: true, reserved_charging_rate: 30 }],
    "POST /1/appliances/a/battery/automation",
    { is_active: true, reserved_charging_rate: 30 },
  ],
  UpdateAirconSmartEcoMode: [
    ["a", { enabled: "false", area: 3, campaign_slug: "w" }],
    "POST /1/appliances/a/aircon/dr_smart_eco_mode",
    "enabled=false&area=3&campaign_slug=w",
  ],
  UpdateBatterySmartEcoMode: [
    ["a", { enabled: true, contract_areas: [3, 4], campaign_vars: { campaign_name: "W" } }],
    "POST /1/appliances/a/battery/dr_smart_eco_mode",
    "enabled=true&contract_areas%5B0%5D=3&contract_areas%5B1%5D=4&campaign_vars%5Bcampaign_name%5D=W",
  ],

  DeviceScanZarovuRoru: [[hub, "c"], `POST /1/devices/${hubId}/zarovuroru/scan`, "integration_code=c"],
  CreateZarovuRoruAppliance: [[curtains], "POST /1/zarovuroru_appliances", curtains],
  GetQrioAuthCodeUrl: [[], "GET /1/qrio_auth_code_url"],
  PostQrioIntegrationCode: [
    ["c", "s", "2"],
    "POST /1/qrio/integration_code",
    "integration_code=c&state=s&version=2",
    {
      ...qrioAccount,
      data: [{}, { master_key: { user: { id: "you" } } }, { master_key: { user: { id: "me" } } }],
    },
    {
      ...qrioAccount,
      data: [
        { type: "guest" },
        { master_key: { user: { id: "you" } }, type: "family" },
        { master_key: { user: { id: "me" } }, type: "master" },
      ],
    },
  ],
  CreateQrioAppliance: [[locks], "POST /1/qrio/appliance", locks],
  CreateBleAppliance: [[bleDevice], "POST /1/ble/appliances", bleDevice],
  PostBleMacroScanRaw: [
    [{ device: hub, tracking_id: "t", duration_ms: 10000, max_found: 20, filter: { all: true } }],
    `POST /1/devices/${hubId}/ble_macro/scan_raw`,
    { tracking_id: "t", macro: { duration_ms: 10000, max_found: 20, filter: { all: true } } },
  ],
  PostBleMacroScanSesameBot: [
    [hub, "t", "n"],
    `POST /1/devices/${hubId}/ble_macro/scan/sesame_bot`,
    { tracking_id: "t", local_name: "n" },
  ],
  PostBleMacroScanSesame5: [
    [hub, "t", "n"],
    `POST /1/devices/${hubId}/ble_macro/scan/sesame5`,
    { tracking_id: "t", local_name: "n" },
  ],
  PostBleMacroExecSesameBotVerify: [
    [hub, "t", "a"],
    `POST /1/devices/${hubId}/ble_macro/exec/sesame_bot/verify`,
    { tracking_id: "t", addr: "a" },
  ],
  PostBleMacroExecSesame5Verify: [
    [hub, "t", "a"],
    `POST /1/devices/${hubId}/ble_macro/exec/sesame5/verify`,
    { tracking_id: "t", addr: "a" },
  ],
  PostBleMacroExec: [
    ["a", "t", "click"],
    "POST /1/appliances/a/ble_macro/exec",
    { tracking_id: "t", control_type: "click" },
  ],
  PostBleMacroExecSesame5: [
    ["a", "t", "lock"],
    "POST /1/appliances/a/ble_macro/exec/sesame5",
    { tracking_id: "t", control_type: "lock" },
  ],
  PostBleApplianceExecBond: [["a", "t"], "POST /1/ble/appliances/a/exec_bond", { tracking_id: "t" }],
  PostBleApplianceExecUnbond: [["a", "t"], "POST /1/ble/appliances/a/exec_unbond", { tracking_id: "t" }],
  PostBleApplianceExecVerify: [
    ["a", "t", "text"],
    "POST /1/ble/appliances/a/private_macros/exec_verify",
    { tracking_id: "t", macro: "text" },
  ],
  PostBleMacroPrivateMacrosExec: [["t", "m"], "POST /1/ble/private_macros/m/exec", { tracking_id: "t" }],
  PostBleMacroPrivateMacros: [
    ["a", "https://u", "text", template],
    "POST /1/ble/appliances/a/private_macros",
    { url: "https://u", macro: "text", template },
  ],
  UpdateBlePrivateMacros: [
    ["m", "https://u", "text", template],
    "POST /1/ble/private_macros/m",
    { url: "https://u", macro: "text", template },
  ],
  DeleteBlePrivateMacros: [["m"], "POST /1/ble/private_macros/m/delete"],
  PostBleApplianceLayout: [
    ["a", { templates: [] }],
    "POST /1/ble/appliances/a/layout",
    { layout: { templates: [] } },
  ],

  UpdateAirConSettings: [
    ["a", new AirConParams({ temp: "25.5", mode: "cool", vol: "auto", temp_unit: "c" }), { powerful: "on" }],
    "POST /2/appliances/a/aircon_settings",
    "temperature=25.5&operation_mode=cool&air_volume=auto&air_direction=&air_direction_h=&button=" +
      "&temperature_unit=c&extra.powerful=on",
    airCon,
    [new ApplianceAirCon(airCon), EVENT],
  ],
  SendTVButton: [["a", "power"], "POST /1/appliances/a/tv", "button=power", asReceived, pair],
  SendLightButton: [["a", "on"], "POST /1/appliances/a/light", "button=on", asReceived, pair],
  SendLightProjectorButton: [
    ["a", "io"],
    "POST /1/appliances/a/light_projector",
    "button=io",
    asReceived,
    pair,
  ],
  SendSignal: [["s"], "POST /1/signals/s/send", undefined, asReceived, pair],
  SendScene: [[scene], "POST /1/scenes/scene-morning/send", undefined, asReceived, pair],
  ControlZarovuRoru: [
    ["a", { mornin_plus_ids: "1,2", hi_speed_mode: "off" }],
    "POST /1/appliances/a/mornin_plus",
    "hi_speed_mode=off&mornin_plus_ids=1%2C2",
    asReceived,
    pair,
  ],
  ControlQrio: [["a", "open"], "POST /1/appliances/a/qrio", "command=open", asReceived, pair],
  GetQrioStatus: [["a"], "GET /1/qrio/a/status"],
  CreateSignal: [
    ["a", "On", "ico_on", signal],
    "POST /1/appliances/a/signals",
    `name=On&image=ico_on&message=${signalText}`,
  ],
  UpdateSignal: [["s", "On", "ico_on"], "POST /1/signals/s", "name=On&image=ico_on"],
  UpdateSignalOrder: [["a", "s1,s2"], "POST /1/appliances/a/signal_orders", "signals=s1%2Cs2"],
  DeleteSignal: [["s"], "POST /1/signals/s/delete"],

  GetAutomations: [
    ["h1"],
    "GET /2/rules?home=h1",
    undefined,
    {
      home_appliances: [{}, automations.datetime],
      energy: [{ type: "tide" }, evcd],
      recommendations: [recommendation],
    },
    {
      home_appliances: [automation],
      energy: [AutomationEnergyFactory.create(evcd)],
      recommendations: [new AutomationRecommendation(recommendation)],
    },
  ],
  GetGeofenceAutomationsFromEachHome: [
    [],
    "GET /1/rules/location",
    undefined,
    [{ id: "broken" }, automations.location_enter],
    [new Automation(automations.location_enter)],
  ],
  GetAutomationShared: [
    ["s", "h1"],
    "GET /1/shared_automations/s?home=h1",
    undefined,
    { automation: automations.datetime, summary: "" },
    new AutomationSharedResponse({ automation: automations.datetime, summary: "" }),
  ],
  AutomationOperationTest: [
    ["h1", new Automation({ ...automations.datetime, actions: [automations.datetime.actions[1]!] })],
    "POST /1/rule_actions_test",
    {
      home: "h1",
      interval_level: 1,
      actions: [{ type: "scene", action: automations.datetime.actions[1]!.action }],
    },
  ],
  CreateAutomation: [[automation], "POST /1/rules", automation.toJson()],
  UpdateAutomation: [[automation], "POST /1/rules/automation-datetime/update", automation.toJson()],
  DeleteAutomation: [["r"], "POST /1/rules/r/delete"],
  ShareAutomation: [[automation], "POST /1/automation_share", automation.toJson()],
  DeleteAutomationRecommendation: [["r"], "POST /1/recommend_automations/r/delete"],
  InvokeAutomationActions: [[automation], "POST /1/rules/automation-datetime/actions/invoke"],
  InvokeHomeLocationEnter: [["h1"], "POST /1/homes/h1/location_entered"],
  InvokeHomeLocationExit: [["h1"], "POST /1/homes/h1/location_exited"],
  CreateScene: [[scene], "POST /1/scenes", scene.toJson()],
  UpdateScene: [[scene], "POST /1/scenes/scene-morning/update", scene.toJson()],
  DeleteScene: [[scene], "POST /1/scenes/scene-morning/delete"],
};

const TYPES = { string: "application/x-www-form-urlencoded", object: "application/json" } as const;

/** Creates a client that gets this reply to every request. */
function clientAnswering(reply: unknown) {
  const sent: HttpRequest[] = [];
  const client = createClient(operations, {
    endpoint: "https://cloud",
    headers: {},
    transport: async (request) => {
      sent.push(request);
      return { status: 200, headers: new Headers({ "X-Tavelo-Event-Id": EVENT }), data: reply };
    },
    backgroundTask: { beginBackgroundTask: async () => "", endBackgroundTaskWithUUID: async () => {} },
    crashReporter: { captureMessage: (text) => text, captureException: (failure) => String(failure) },
    networkState: () => ({ typeCode: 4 }),
    captureTestUserError: () => {},
  });
  return { client, sent };
}

it.each(Object.entries(cases))("%s", async (name, [args, expected, body, reply = asReceived, ...rest]) => {
  const { client, sent } = clientAnswering(reply);
  const call = client[name as keyof Operations] as (...given: unknown[]) => Promise<unknown>;
  expect(await call(...args)).toStrictEqual(rest.length ? rest[0] : reply);

  const [{ method, url, headers, body: sentBody } = {} as HttpRequest] = sent;
  expect(`${method} ${url}`).toBe(expected.replace(" ", " https://cloud"));
  // The bodies are compared as strings, because the order of the keys matters.
  expect(sentBody).toBe(typeof body === "object" ? JSON.stringify(body) : body);
  expect(headers?.["Content-Type"]).toBe(
    body === undefined ? undefined : TYPES[typeof body as "string" | "object"],
  );
});

it.each([
  "GetElectricityDashboardHourly",
  "GetElectricityDashboardDaily",
  "GetElectricityDashboardMonthly",
] as const)("%s asks in Japan's time and answers in the phone's", async (name) => {
  const phoneAtUtc = vi.spyOn(Date.prototype, "getTimezoneOffset").mockReturnValue(0);
  const { client, sent } = clientAnswering({ time_series: { home_consumed: [[67_600, 2]] } });
  const { time_series } = await client[name]("d", 100_000, 1);
  phoneAtUtc.mockRestore();
  expect(sent[0]?.url).toContain("?from=67600&");
  expect(time_series.home_consumed).toEqual([[100_000, 2]]);
});

it("asks for a month's archive as bytes", async () => {
  const { client, sent } = clientAnswering(asReceived);
  await client.GetMonthlyHomeEnergyZIP("h1", "202603");
  expect(sent[0]).toMatchObject({ as: "bytes", headers: { Accept: "application/zip" } });
});

it("asks for everything in the form that the simulator takes", () => {
  const declared = Object.entries<Operation<never, unknown>>(operations);
  const complaints = declared.flatMap(([name, { verb, encode }]) => {
    const [args] = cases[name as keyof Operations];
    const { path: address, body = "", contentType = "" } = encode(args as never);
    const [path = "", query] = address.split("?");
    const world = family();
    const headers = { authorization: `Bearer ${world.ownerToken}`, "content-type": contentType };
    const request = { method: verb, headers } as IncomingMessage;
    try {
      const { status } = answer(world, { request, path, query: new URLSearchParams(query), body });
      return status === 200 ? [] : [`${name}: ${status}`];
    } catch (refusal) {
      // The cases use made-up ids, so only a refusal of the request's format counts as a complaint.
      const isOfForm =
        !(refusal instanceof Refusal) || refusal.status === 415 || refusal.message.startsWith("Required");
      return !isOfForm ? [] : [`${name}: ${String(refusal)}`];
    }
  });
  expect(complaints).toEqual([]);
});

it("declares exactly the operations that the simulator answers", () => {
  // The two sides name the placeholders differently, and the simulator's templates have no query.
  const shape = (template: string) => template.replace(/\?.*/, "").replaceAll(/\{\w+\}/g, "{}");
  const declared = Object.values(operations).map(({ verb, path }) => shape(`${verb} ${path}`));
  expect(declared.toSorted()).toEqual(operationNames.map(shape).toSorted());
});
