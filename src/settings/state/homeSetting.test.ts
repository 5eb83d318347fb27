import { expect, it } from "vitest";

import { Device } from "@/model/device";
import { Actions, type AppAction } from "@/store/action";
import { initialHomeSettingState } from "@/store/rootState";
import { deviceJson } from "@/store/testing";

import { homeReducer } from ".";

const hub = new Device(deviceJson("hub"));
const other = new Device(deviceJson("other"));
const createdAt = new Date(0);

const progressOf = (device: Device, progress: number) =>
  Actions.StreamFotaProgress({ fotaProgress: { type: "sys.fotaprogress", createdAt, device, progress } });
const endOf = (device: Device) =>
  Actions.StreamFirmwareUpdated({ firmwareUpdated: { type: "sys.firmwareupdated", createdAt, device } });

/** Tells for each action whether it made a new state. */
function play(actions: AppAction[]) {
  let state = initialHomeSettingState;
  const accepted = actions.map((action) => {
    const before = state;
    state = homeReducer(state, action);
    return state !== before;
  });
  return { state, accepted };
}

it("takes a new hub only from an event that is newer than all before", () => {
  const { state, accepted } = play(
    [0, 5, 5, 3, 7].map((timelineId) => Actions.StreamNewDevice({ device: hub, timelineId })),
  );
  expect(accepted).toEqual([false, true, false, false, true]);
  expect(state).toEqual({ newestTimelineId: 7, newestStreamDevice: hub });
});

it("follows the firmware update of one hub, and forgets it when the next begins", () => {
  const steps: [AppAction, boolean][] = [
    [progressOf(hub, 5), false],
    [Actions.StreamFotaInitialize({ device: hub }), true],
    [progressOf(hub, 10), true],
    [progressOf(hub, 10), false],
    [progressOf(other, 50), false],
    [endOf(other), false],
    [progressOf(hub, 20), true],
    [endOf(hub), true],
  ];
  const { state, accepted } = play(steps.map(([action]) => action));
  expect(accepted).toEqual(steps.map(([, isAccepted]) => isAccepted));
  expect(state).toMatchObject({
    streamFotaProgress: { progress: 20 },
    streamFirmwareUpdated: { device: hub },
  });
  expect(homeReducer(state, Actions.StreamFotaInitialize({ device: other }))).toEqual({
    newestTimelineId: 0,
    streamDevice: other,
  });
});
