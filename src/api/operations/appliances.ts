/*
 * Declares the cloud calls that detect, try out, create, change and remove appliances, both
 * infrared ones and nodes found in the home network. Detection turns a received infrared signal
 * into candidate models, and the action calls try a model through a hub by the model's id, so no
 * appliance has to exist yet. `toCreation` then builds one form for both kinds and adds the node's
 * fields only for types that are not infrared.
 */
import {
  ApplianceBase,
  ApplianceModel,
  ApplianceModelAndParam,
  IrApplianceTypeHelper,
  type IrApplianceType,
} from "@/model/appliance";
import type { EchonetLiteApplianceGroupType, EchonetLiteApplianceType } from "@/model/echonetLite";
import { buildEach, isObject, type JsonObject, type JsonValue, toRequiredList } from "@/model/json";

import { get, post } from "../http/declare";
import type { FormRecord, Id } from "../http/encoding";
import { listOf } from "../http/results";
import { type InfraredSignal, toMessage } from "../infraredSignal";

const toDetection = (signal: InfraredSignal, hub: { id: string }) => ({
  message: toMessage(signal),
  device: hub.id,
});
const toModels = listOf((model) => new ApplianceModel(model));

export const DetectAppliance = post({
  path: "/1/detectappliance",
  form: toDetection,
  result: listOf((candidate) => new ApplianceModelAndParam(candidate)),
});
export const DetectTVAppliance = post({ path: "/1/detectappliance/tv", form: toDetection, result: toModels });
export const DetectLightAppliance = post({
  path: "/1/detectappliance/light",
  form: toDetection,
  result: toModels,
});

type Model = { id: string };
/**
 * The hub's id belongs to the path, so the builder ignores it, but the parameter has to stay to
 * keep the model and the button in their positions.
 */
const toButtonTest = (_hub: Id, model: Model, button: string) => ({ appliance_model: model.id, button });

export const CreateACPowerAction = post({
  path: "/1/devices/{hub}/actions/acpower",
  // Switching off a model with the id "m1" sends `appliance_model` "m1" and `power` 0.
  form: (_hub: Id, model: Model, on: boolean) => ({ appliance_model: model.id, power: on ? 1 : 0 }),
});
export const CreateTVAction = post({ path: "/1/devices/{hub}/actions/tv", form: toButtonTest });
export const CreateLightAction = post({ path: "/1/devices/{hub}/actions/light", form: toButtonTest });
export const CreateLightProjectorAction = post({
  path: "/1/devices/{hub}/actions/light_projector",
  form: toButtonTest,
});

/**
 * The hub is optional; without one `device` is undefined.
 */
const ofHub = (hub?: { id: string }) => ({ device: hub?.id });

export const GetAirconModels = get({ path: "/1/appliance_models/aircon", query: ofHub, result: toModels });
export const GetTVModels = get({ path: "/1/appliance_models/tv", query: ofHub, result: toModels });
export const GetLightModels = get({ path: "/1/appliance_models/light", query: ofHub, result: toModels });
export const GetLightProjectorModels = get({ path: "/1/appliance_models/light_projector", result: toModels });

/**
 * In `toCreation`, whatever is not `info`, `device` or `model` ends up in `node`. A field added
 * here is not sent until it is listed there too.
 */
export interface ApplianceCreation {
  info: {
    name: string;
    icon: { name: string };
    type: IrApplianceType | EchonetLiteApplianceType | EchonetLiteApplianceGroupType;
  };
  device: { id: string };
  model?: Model;
  /** The fields from here on apply only to a node that a hub found in the home network. */
  scanResponse?: { payload?: JsonObject };
  version?: JsonValue;
  state?: JsonValue;
  routeType?: "udp" | "wisun";
}

function toCreation({ info, device, model, ...node }: ApplianceCreation): FormRecord {
  const { type } = info;
  // These two types are refused while the form is being built, before there is anything to send.
  if (type === "EL_FUEL_CELL" || type === "EL_ENE_FARM")
    throw new Error(`not support appliance type: ${type}`);
  // For the type "IR" the model is sent as an empty string even if the caller gives one. Other
  // types send the model's id, or an empty string when there is no model.
  const common = {
    nickname: info.name,
    image: info.icon.name,
    device: device.id,
    model: type === "IR" ? "" : (model?.id ?? ""),
    model_type: type,
  };
  // Infrared types stop here, so any scan data passed along with them is dropped.
  if (IrApplianceTypeHelper.isIrAppliance(type)) return common;
  // Without a scan response the payload is an empty object, and the fields read from it below
  // become undefined instead of throwing.
  const payload = node.scanResponse?.payload ?? {};
  // Null and undefined values are removed so that they cannot wipe out a field set below, while 0,
  // false and "" are kept. With a state of `{ instance: 2, version: null }`, the payload's
  // instance is replaced by 2 and `node.version` stays.
  const found = isObject(node.state) ? Object.entries(node.state).filter(([, value]) => value != null) : [];
  return {
    ...common,
    identifier: payload.identifier,
    instance: payload.instance,
    version: node.version,
    route_type: node.routeType,
    state: payload.state,
    ...(payload.ip ? { ip: payload.ip } : {}),
    // A value from the detection overrides the field of the same name above and keeps its position in the
    // form.
    ...Object.fromEntries(found),
  };
}

export const CreateAppliance = post({ path: "/1/appliances", form: toCreation, result: ApplianceBase.parse });

export const CreateApplianceGroup = post({
  path: "/1/devices/{hub}/appliance_groups",
  json: (_hub: Id, group: JsonObject) => group,
  // The reply's body is discarded, so a caller learns only that the call succeeded.
  result: () => undefined,
});

export const GetAppliances = get({
  path: "/1/appliances",
  result: (body) => buildEach(toRequiredList(body, "appliances"), ApplianceBase.parse),
});

// The cloud takes one of these two updates as a form and the other as JSON.
export const UpdateAppliance = post({ path: "/1/appliances/{appliance}", form: ["nickname", "image"] });
export const UpdateApplianceGroup = post({
  path: "/1/appliance_groups/{group}",
  json: ["nickname", "image"],
});

export const ApplianceTransferDevice = post({ path: "/1/appliances/{appliance}/transfer_device/{hub}" });
export const DeleteAppliance = post({ path: "/1/appliances/{appliance}/delete" });
export const DeleteApplianceGroup = post({ path: "/1/appliance_groups/{group}/delete" });
