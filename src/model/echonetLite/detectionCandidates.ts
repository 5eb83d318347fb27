/*
 * Turns reports about nodes in the home network into candidates for registration, and tells
 * whether two candidates are the same find. The static `parse` methods check the model type and
 * choose what to build; the constructors cast without checking, so they rely on `parse`. Each
 * candidate keeps its report because `isSame` compares reports. The `type` field separates single
 * appliances from groups, and `isSupported` separates the two kinds of appliance.
 */
import { ApplianceModel } from "../appliance/ApplianceModel";
import { isObject, type JsonObject, type JsonValue, toText } from "../json";
import { EchonetLiteApplianceGroupType, EchonetLiteApplianceType } from "./applianceType";

/** The event stream brings this report when a hub finds a node. */
export type EchonetLiteScanResponse = JsonObject & {
  payload?: JsonObject & { identifier?: JsonValue; instance?: JsonValue };
};

/** A detection is an appliance or a group that was found in the home network and may be registered. */
export type EchonetLiteDetectResponse =
  | EchonetLiteSupportedDetectApplianceResponse
  | EchonetLiteUnsupportedDetectApplianceResponse
  | EchonetLiteSupportedDetectApplianceGroupResponse;

/**
 * Comparing serialized text covers nested objects and lists, but order counts: a list of a, b
 * differs from b, a. Two absent values are equal.
 */
const isEqual = (one?: JsonValue, other?: JsonValue) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Both appliance classes carry the same `type`, so a supported and an unsupported candidate for
 * one node match. A report without a payload matches nothing. Other payload fields, such as a
 * state, are left out of the comparison.
 */
function isSameNode(own: EchonetLiteScanResponse, other: EchonetLiteDetectResponse): boolean {
  if (other.type !== "EchonetLiteAppliance") return false;
  const [one, two] = [own.payload, other.scanResponse.payload];
  return !!one && !!two && isEqual(one.instance, two.instance) && isEqual(one.identifier, two.identifier);
}

export class EchonetLiteUnsupportedDetectApplianceResponse {
  readonly type = "EchonetLiteAppliance";
  readonly modelType: EchonetLiteApplianceType;
  /**
   * Declared so that `model` can be read on either appliance class without a check of which one it
   * is.
   */
  readonly model = undefined;
  readonly scanResponse: EchonetLiteScanResponse;

  constructor(json: JsonObject, scanResponse: EchonetLiteScanResponse) {
    this.modelType = json.model_type as EchonetLiteApplianceType;
    this.scanResponse = scanResponse;
  }

  isSupported(): boolean {
    return false;
  }

  isSame(other: EchonetLiteDetectResponse): boolean {
    return isSameNode(this.scanResponse, other);
  }
}

export class EchonetLiteSupportedDetectApplianceResponse {
  readonly type = "EchonetLiteAppliance";
  readonly model: ApplianceModel;
  readonly modelType: EchonetLiteApplianceType;
  readonly version: JsonValue | undefined;
  readonly state: JsonValue | undefined;
  readonly scanResponse: EchonetLiteScanResponse;

  constructor(json: JsonObject, scanResponse: EchonetLiteScanResponse) {
    this.model = new ApplianceModel(json.model);
    this.modelType = json.model_type as EchonetLiteApplianceType;
    this.version = json.version;
    this.state = json.state;
    this.scanResponse = scanResponse;
  }

  isSupported(): boolean {
    return true;
  }

  isSame(other: EchonetLiteDetectResponse): boolean {
    return isSameNode(this.scanResponse, other);
  }

  /**
   * Returns undefined for a node that the cloud doesn't recognise, and throws for a kind that is never
   * offered.
   */
  static parse(json: JsonObject, scanResponse: EchonetLiteScanResponse) {
    const type = toText(json.model_type);
    // The empty text must be handled first, since the check for unknown types below would throw
    // for it.
    if (type === "") return undefined;
    if (type === EchonetLiteApplianceType.EL_FUEL_CELL) {
      // This model is registered only as a part of its group.
      throw new Error(`Hide this model from scan results. model type: ${type}`);
    }
    // `EL_ENE_FARM` is refused here as well: it isn't an appliance type and is parsed by the group
    // class. `Object.hasOwn` keeps inherited names such as `toString` out.
    if (type === undefined || !Object.hasOwn(EchonetLiteApplianceType, type)) {
      throw new Error(`unknown model type: ${type}`);
    }
    // Only a model object whose `id` is the empty string makes a node unsupported; an `id` of `m1`
    // makes it supported.
    const isSupported = !(isObject(json.model) && json.model.id === "");
    return isSupported
      ? new EchonetLiteSupportedDetectApplianceResponse(json, scanResponse)
      : new EchonetLiteUnsupportedDetectApplianceResponse(json, scanResponse);
  }
}

export type EchonetLiteGroupDetection = JsonObject & {
  model_type?: JsonValue;
  model_id?: JsonValue;
  echonetlite?: JsonObject & { identifier?: JsonValue; instance_list?: JsonValue };
};

export class EchonetLiteSupportedDetectApplianceGroupResponse {
  readonly type = "EchonetLiteApplianceGroup";
  readonly modelType: EchonetLiteApplianceGroupType;
  readonly scanResponse: EchonetLiteGroupDetection;
  readonly device: JsonObject;

  constructor(json: EchonetLiteGroupDetection, device: JsonObject) {
    this.modelType = json.model_type as EchonetLiteApplianceGroupType;
    this.scanResponse = json;
    this.device = device;
  }

  isSupported(): boolean {
    return true;
  }

  /**
   * The instance lists must agree in order as well as in content. When neither group has an
   * `echonetlite` part, the model id alone decides.
   */
  isSame(other: EchonetLiteDetectResponse): boolean {
    if (other.type !== "EchonetLiteApplianceGroup") return false;
    const [one, two] = [this.scanResponse, other.scanResponse];
    return (
      isEqual(one.model_id, two.model_id) &&
      isEqual(one.echonetlite?.identifier, two.echonetlite?.identifier) &&
      isEqual(one.echonetlite?.instance_list, two.echonetlite?.instance_list)
    );
  }

  /**
   * Unlike the parser for appliances, this one logs an unknown type and returns undefined instead
   * of throwing, so a caller has to check the result.
   */
  static parse(json: EchonetLiteGroupDetection, device: JsonObject) {
    if (json.model_type === EchonetLiteApplianceGroupType.EL_ENE_FARM) {
      return new EchonetLiteSupportedDetectApplianceGroupResponse(json, device);
    }
    console.log(`unknown model type: ${toText(json.model_type)}`);
    return undefined;
  }
}
