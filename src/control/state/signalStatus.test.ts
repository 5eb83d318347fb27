import { describe, expect, it } from "vitest";

import { Actions } from "@/store/action";
import { initialSignalStatusState, SceneStatus, Status } from "@/store/rootState";

import {
  signalStatusAckEvents as ack,
  signalStatusEvent as awaiting,
  signalStatusReducer,
  signalStatusSceneEvent as sceneStarted,
  signalStatusSceneUpdate as sceneUpdate,
  signalStatusUpdate as update,
} from ".";

type Action = Parameters<typeof signalStatusReducer>[1];

const after = (...actions: Action[]) => actions.reduce(signalStatusReducer, initialSignalStatusState);

const { Initial, Sending, Success, Error: Failed } = Status;

describe("the last command", () => {
  it.each<[string, Action[], Status, string]>([
    ["waits for its acknowledgement", [update(Sending), awaiting("x")], Sending, "x"],
    ["is confirmed by it", [update(Sending), awaiting("x"), ack("x")], Success, ""],
    ["is confirmed when it came before the reply", [update(Sending), ack("x"), awaiting("x")], Success, ""],
    ["is not confirmed by another's", [update(Sending), awaiting("x"), ack("y")], Sending, "x"],
    [
      "stays forgotten once the screen was left",
      [update(Sending), awaiting("x"), update(Initial), ack("x")],
      Initial,
      "",
    ],
    [
      "awaits the id recorded last",
      [update(Sending), awaiting("x"), update(Sending), awaiting("y"), ack("x")],
      Sending,
      "y",
    ],
    [
      "is forgotten when its acknowledgement may have been missed",
      [update(Sending), awaiting("x"), Actions.StreamOpened()],
      Initial,
      "",
    ],
    [
      "still fails when the event stream was closed before its reply",
      [update(Sending), Actions.StreamOpened(), update(Failed)],
      Failed,
      "",
    ],
    ["does not fail when nothing is under way", [update(Failed)], Initial, ""],
    ["ignores an absent id", [update(Sending), awaiting("x"), awaiting(undefined), ack("")], Sending, "x"],
  ])("%s", (_, actions, status, eventid) => {
    expect(after(...actions)).toMatchObject({ status, eventid });
  });

  it("remembers the 30 newest acknowledgements once each", () => {
    const ids = Array.from({ length: 31 }, (_, index) => `id${index}`);
    const { ack_events } = after(...ids.map(ack), ack("id30"));
    expect([ack_events.length, ack_events[0], ack_events.at(-1)]).toEqual([30, "id30", "id1"]);
  });
});

it("follows scene runs, the newest of each scene", () => {
  const run = (eventid: string, sceneid: string, status: SceneStatus) => ({ eventid, sceneid, status });
  const started = [sceneStarted("a", "sleep"), sceneStarted("b", "leave"), sceneStarted("c", "sleep")];
  expect(after(...started, ack("a"), ack("c"), sceneUpdate("b", SceneStatus.Done)).scene_events).toEqual([
    run("c", "sleep", SceneStatus.ReturnFirstAck),
    run("b", "leave", SceneStatus.Done),
  ]);
  // The second copy of an acknowledgement still counts for a run that learned its id late.
  expect(after(ack("c"), ...started, ack("c")).scene_events[0]?.status).toBe(SceneStatus.ReturnFirstAck);
});
