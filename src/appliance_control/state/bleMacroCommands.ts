import { client } from "@/api/client";
import type { BleRawScan } from "@/api/operations/partnerDevices";
import { Actions, type AppAction } from "@/store/action";
import { asFormStep } from "@/store/actions/failures";
import type { AppThunk } from "@/store/rootState";

// Each of these resolves once the cloud has accepted it. The outcome follows on the event stream: see `runHubCommand`.

type Hub = { id: string };

/** Old results are cleared before the request is sent, so that a command never clears its own result. */
const afterClearing =
  (clear: () => AppAction) =>
  (request: () => Promise<unknown>): AppThunk =>
  async (dispatch) => {
    dispatch(clear());
    await asFormStep(request());
  };

const scan = afterClearing(Actions.BleMacroScanInit);
const exec = afterClearing(Actions.BleMacroExecInit);

export const scanBleMacro = (request: BleRawScan) => scan(() => client.PostBleMacroScanRaw(request));

export const scanBleMacroSesameBot = (hub: Hub, trackingId: string, localName: string) =>
  scan(() => client.PostBleMacroScanSesameBot(hub, trackingId, localName));

export const scanBleMacroSesame5 = (hub: Hub, trackingId: string, localName: string) =>
  scan(() => client.PostBleMacroScanSesame5(hub, trackingId, localName));

export const execBleMacro = (applianceId: string, trackingId: string, controlType: "click") =>
  exec(() => client.PostBleMacroExec(applianceId, trackingId, controlType));

export const execBleMacroSesameBotVerify = (hub: Hub, trackingId: string, addr: string) =>
  exec(() => client.PostBleMacroExecSesameBotVerify(hub, trackingId, addr));

export const execBleMacroSesame5 = (
  applianceId: string,
  trackingId: string,
  controlType: "login" | "lock" | "unlock",
) => exec(() => client.PostBleMacroExecSesame5(applianceId, trackingId, controlType));

export const execBleMacroSesame5Verify = (hub: Hub, trackingId: string, addr: string) =>
  exec(() => client.PostBleMacroExecSesame5Verify(hub, trackingId, addr));

export const execBleMacroPrivateMacrosExec = (trackingId: string, macroId: string) =>
  exec(() => client.PostBleMacroPrivateMacrosExec(trackingId, macroId));

export const execBleApplianceVerify = (applianceId: string, trackingId: string, macro: string) =>
  exec(() => client.PostBleApplianceExecVerify(applianceId, trackingId, macro));

export const execBleApplianceBond = (applianceId: string, trackingId: string) =>
  exec(() => client.PostBleApplianceExecBond(applianceId, trackingId));

export const execBleApplianceUnbond = (applianceId: string, trackingId: string) =>
  exec(() => client.PostBleApplianceExecUnbond(applianceId, trackingId));
