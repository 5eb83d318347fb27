import { describe, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { APIClientUnknownError } from "@/api/errors";
import { Device } from "@/model/device";
import { EchonetLiteSupportedDetectApplianceResponse } from "@/model/echonetLite";
import { Actions, type AppAction } from "@/store/action";
import type { AppDispatch, AppThunk, RootState } from "@/store/rootState";
import type { Services } from "@/store/services";
import { deviceJson } from "@/store/testing";

import { init, initConfirmation, scanZarovuRorues } from "./actions";
import { detectEchonetLiteAppliance, initScanEchonetLiteAppliance } from "./echonetLite";
import { addApplianceReducer } from "./reducer";

const hub = new Device(deviceJson("hub"));

function createFlow() {
  let addAppliance = addApplianceReducer(undefined, init("AC", "ico_ac_1"));
  const dispatch = ((action: AppAction | AppThunk) =>
    typeof action === "function"
      ? action(dispatch, () => ({ addAppliance }) as RootState, {} as Services)
      : (addAppliance = addApplianceReducer(addAppliance, action))) as AppDispatch;
  return { dispatch, state: () => addAppliance };
}

describe("an ECHONET Lite scan", () => {
  const node = (instance: string) => ({ payload: { identifier: "fe01", instance } });
  const answerWith = (id: string) =>
    vi
      .spyOn(client, "DetectEchonetLiteAppliance")
      .mockImplementation(async (scanResponse) =>
        EchonetLiteSupportedDetectApplianceResponse.parse(
          { model_type: "EL_STORAGE_BATTERY", model: { id } },
          scanResponse,
        ),
      );
  const names = ({ state }: ReturnType<typeof createFlow>) =>
    state().detectedEchonetLiteDetectApplianceAndScanResponseList.map(({ setupName }) => setupName);

  it("lists a node once, as it was first identified", async () => {
    const flow = createFlow();
    answerWith("e1f4856a-07ce-4a0b-a400-887edf14bcb5");
    await flow.dispatch(detectEchonetLiteAppliance(node("01"), hub));
    answerWith("another");
    await flow.dispatch(detectEchonetLiteAppliance(node("01"), hub));
    await flow.dispatch(detectEchonetLiteAppliance(node("02"), hub));
    expect(names(flow)).toEqual(["ELIIY Power Battery", "Battery"]);
  });

  it("drops an answer that belongs to the scan before", async () => {
    const flow = createFlow();
    answerWith("model");
    const late = flow.dispatch(detectEchonetLiteAppliance(node("01"), hub));
    flow.dispatch(initScanEchonetLiteAppliance());
    await late;
    expect(names(flow)).toEqual([]);
  });

  it("hears every hub but the one that was left for another", async () => {
    const flow = createFlow();
    answerWith("model");
    const hear = (id: string) =>
      flow.dispatch(detectEchonetLiteAppliance({ ...node(id), device: { id } }, hub));
    for (const id of ["garage", "study", "garage", "kitchen"])
      flow.dispatch(initScanEchonetLiteAppliance(id));
    for (const id of ["garage", "study"]) await hear(id);
    expect(names(flow)).toHaveLength(0);
    for (const id of ["kitchen", "attic"]) await hear(id);
    expect(names(flow)).toHaveLength(2);
    flow.dispatch(initScanEchonetLiteAppliance());
    await hear("garage");
    expect(names(flow)).toHaveLength(1);
  });

  it("doesn't take the end of a search whose hub was left for its own", () => {
    const flow = createFlow();
    const report = (tracking_id: string, event: "scan_start" | "state_scan_end") =>
      flow.dispatch(Actions.UpdateELScanProgress({ tracking_id, event, progress: 0 }));
    flow.dispatch(initScanEchonetLiteAppliance("garage"));
    report("first", "scan_start");
    flow.dispatch(initScanEchonetLiteAppliance("study"));
    report("first", "state_scan_end");
    expect(flow.state().elScanProgress).toEqual({});
    // A hub that is asked again may still be at its first search.
    report("second", "scan_start");
    flow.dispatch(initScanEchonetLiteAppliance("study"));
    report("second", "state_scan_end");
    expect(flow.state().elScanProgress).toHaveProperty("second");
  });

  it("waits for what the cloud makes of each node, and asks again only if no answer came", async () => {
    const flow = createFlow();
    answerWith("model");
    const identify = vi.mocked(client.DetectEchonetLiteAppliance);
    const fail = (isUnanswered: boolean) =>
      identify.mockRejectedValueOnce(new APIClientUnknownError(0, 0, true, true, isUnanswered));
    fail(true);
    const asked = flow.dispatch(detectEchonetLiteAppliance(node("01"), hub));
    expect(flow.state().elUnidentified).toBe(1);
    await asked;
    fail(false);
    await expect(flow.dispatch(detectEchonetLiteAppliance(node("02"), hub))).rejects.toThrow();
    expect([names(flow).length, flow.state().elUnidentified]).toEqual([1, 0]);
  });
});

describe("a scan for curtain openers", () => {
  function startScan() {
    const reply = { mornin_pluses: [{ id: "left" }, { id: "right", bt_address: "old" }], sharing_version: 2 };
    vi.spyOn(client, "DeviceScanZarovuRoru").mockResolvedValue(reply);
    const flow = createFlow();
    flow.dispatch(initConfirmation("Curtain"));
    return { ...flow, replied: flow.dispatch(scanZarovuRorues(hub, "code")) };
  }

  it("keeps the hub's reports that overtake the cloud's reply", async () => {
    const { dispatch, state, replied } = startScan();
    dispatch(Actions.FoundZarovuRoru({ device: { id: "left", bt_address: "c0:01" } }));
    dispatch(Actions.ZarovuRoruComplete());
    expect(state().zarovuRoruComplete).toBe(false);
    await replied;
    expect(state()).toMatchObject({
      type: "MORNIN_PLUS",
      confirmData: { name: "Curtain" },
      scanedZarovuRorues: [{ bt_address: "c0:01" }, { bt_address: "" }],
      zarovuRoruComplete: true,
    });
  });

  it("knows the reached units also after the hub was asked once more, until its scan has ended", async () => {
    const { dispatch, state, replied } = startScan();
    const addresses = () => state().scanedZarovuRorues.map(({ bt_address }) => bt_address);
    await replied;
    dispatch(Actions.FoundZarovuRoru({ device: { id: "left", bt_address: "c0:01" } }));
    await dispatch(scanZarovuRorues(hub, "code"));
    expect(addresses()).toEqual(["c0:01", ""]);
    dispatch(Actions.ZarovuRoruComplete());
    await dispatch(scanZarovuRorues(hub, "code"));
    expect(addresses()).toEqual(["", ""]);
  });

  it.each([
    [[{ error_code: 31 }], false],
    [[], true],
    ["none", true],
  ])("ends with the errors %j as complete: %s", async (errors, isComplete) => {
    const { dispatch, state, replied } = startScan();
    await replied;
    dispatch(Actions.ZarovuRoruErrors({ errors: errors as [] }));
    expect([state().zarovuRoruComplete, state().zarovuRoruErrors.length]).toEqual([
      isComplete,
      isComplete ? 0 : 1,
    ]);
  });
});
