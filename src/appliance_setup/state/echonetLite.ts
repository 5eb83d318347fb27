import { client, type EchonetLiteNodeEvent } from "@/api/client";
import { APIClientUnknownError, describeError } from "@/api/errors";
import type { Device } from "@/model/device";
import type { EchonetLiteDetectResponse, EchonetLiteScanResponse } from "@/model/echonetLite";
import { isObject, type JsonObject, toText } from "@/model/json";
import { Actions } from "@/store/action";
import { asFormStep } from "@/store/actions/failures";
import type { AppThunk, DetectApplianceAndScanResponse as Candidate } from "@/store/rootState";

import { createAppliance } from "./actions";
import { echonetliteApplianceTypeApplianceIcon, echonetliteApplianceTypeName } from "./echonetLiteTypes";
import { applianceOnceFor } from "./registrations";

/** Without a hub, no earlier search is remembered. */
export const initScanEchonetLiteAppliance = (hubId?: string) =>
  Actions.InitScanEchonetLiteAppliance({ hubId });

export const selectedEchonetLiteDetectApplianceAndScanResponseList = (list: Candidate[]) =>
  Actions.SelectedEchonetLiteDetectApplianceAndScanResponseList({ detectApplianceAndScanResponseList: list });

export const updateSelectedEchonetLiteDetectApplianceAndScanResponseAction = (edited: Candidate) =>
  Actions.UpdateSelectedEchonetLiteDetectApplianceAndScanResponse({ detectApplianceAndScanResponse: edited });

export const scanEchonetLiteAppliance =
  (device: Device, ip?: string): AppThunk =>
  async (dispatch) => {
    dispatch(initScanEchonetLiteAppliance(device.id));
    await asFormStep(client.ScanEchonetLiteAppliance(device, ip));
  };

function toCandidate(detectResponse: EchonetLiteDetectResponse): Candidate {
  const { type, modelType } = detectResponse;
  const model = detectResponse.type === "EchonetLiteAppliance" ? detectResponse.model : undefined;
  return {
    type,
    detectResponse,
    setupName: echonetliteApplianceTypeName(modelType, model),
    setupImage: echonetliteApplianceTypeApplianceIcon(modelType),
  };
}

type Identification = () => Promise<EchonetLiteDetectResponse | undefined>;

/** The hub reports a node only once, so a question whose answer was lost is asked again. */
const askAgainIfLost = (ask: Identification) =>
  ask().catch((failure: unknown) => {
    if (failure instanceof APIClientUnknownError && failure.isUnanswered) return ask();
    throw failure;
  });

/** Lists what the cloud makes of a found node, unless its hub was left or another scan has started meanwhile. */
const identify =
  ({ device: hub }: JsonObject, ask: Identification): AppThunk<Promise<Candidate | undefined>> =>
  async (dispatch, getState) => {
    const { elScanHubs } = getState().addAppliance;
    const [, ...left] = elScanHubs;
    if (isObject(hub) && left.includes(toText(hub.id) ?? "")) return undefined;
    let candidate: Candidate | undefined;
    dispatch(Actions.IdentifyEchonetLiteAppliance());
    try {
      const detectResponse = await asFormStep(askAgainIfLost(ask));
      candidate = detectResponse && toCandidate(detectResponse);
      return candidate;
    } finally {
      if (getState().addAppliance.elScanHubs === elScanHubs)
        dispatch(Actions.DetectEchonetLiteAppliance({ detectApplianceAndScanResponse: candidate }));
    }
  };

export const detectEchonetLiteAppliance = (scanResponse: EchonetLiteScanResponse, device: Device) =>
  identify(scanResponse, () => client.DetectEchonetLiteAppliance(scanResponse, device.id));

/** A found node may turn out to be a fuel cell with its heater: then the two are offered as one. */
export const echonetLiteDetectApplianceGroup =
  (event: EchonetLiteNodeEvent): AppThunk =>
  async (dispatch) => {
    try {
      await dispatch(identify(event, () => client.DetectEchonetLiteApplianceGroup(event)));
    } catch (error) {
      console.warn("the found appliance was not identified:", describeError(error));
    }
  };

/** Registers a found appliance under its chosen name and icon. A group goes to the hub that has reported it. */
export const createCandidate =
  (
    { detectResponse, setupName, setupImage }: Candidate,
    device: Device,
    routeType: "udp" | "wisun",
  ): AppThunk =>
  async (dispatch) => {
    if (detectResponse.type === "EchonetLiteApplianceGroup") {
      const { device: hub, modelType, scanResponse } = detectResponse;
      const group = { ...scanResponse, nickname: setupName, image: setupImage };
      const id = toText(hub.id) ?? "";
      const once = applianceOnceFor(detectResponse);
      await dispatch(
        once({ ...group, model_type: modelType, device: id }, () => client.CreateApplianceGroup(id, group)),
      );
    } else if (detectResponse.model) {
      const { model, modelType, scanResponse, version, state } = detectResponse;
      const info = { name: setupName, icon: { name: setupImage }, type: modelType };
      const node = { scanResponse, version, state, routeType };
      await dispatch(createAppliance(detectResponse, { model, device, info, ...node }));
    }
  };
