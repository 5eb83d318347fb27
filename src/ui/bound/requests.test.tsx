// @vitest-environment jsdom
import { act } from "react";
import { createRoot } from "react-dom/client";
import { beforeEach, describe, expect, it, vi } from "vitest";

import { askToConfirm } from "@/ui/dialogs";

import { useLoad } from "./useLoad";
import { useRequest } from "./useRequest";

const { navigation, showAlertNow, showAPIAlert } = vi.hoisted(() => ({
  navigation: { isFocused: vi.fn(), goBack: vi.fn(), addListener: () => () => {} },
  showAlertNow: vi.fn(),
  showAPIAlert: vi.fn(),
}));
vi.mock("@react-navigation/native", async (original) => ({
  ...(await original<object>()),
  useNavigation: () => navigation,
}));
vi.mock("@/platform/alert", () => ({ showAlertNow }));
vi.mock("@/store/actions/serverStatus", () => ({ showAPIAlert }));

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

/** Renders a hook; `show` renders it again with another key, and `close` unmounts it. */
async function mount<Result>(useHook: (key: string) => Result) {
  const results: Result[] = [];
  const Probe = ({ name }: { name: string }) => (results.push(useHook(name)), null);
  const root = createRoot(document.createElement("div"));
  const show = (name: string) => act(async () => root.render(<Probe name={name} />));
  await show("first");
  return { now: () => results.at(-1) as Result, show, close: () => act(async () => root.render(null)) };
}

function pending<Value>() {
  let settle!: { resolve: (value: Value) => void; reject: (failure: unknown) => void };
  const promise = new Promise<Value>((resolve, reject) => (settle = { resolve, reject }));
  return { promise, ...settle };
}

const succeeds = async () => {};
const fails = () => Promise.reject(new Error("refused"));
const throws = () => {
  throw new Error("broken");
};

beforeEach(() => {
  vi.clearAllMocks();
  navigation.isFocused.mockReturnValue(true);
});

describe("a write", () => {
  it.each([
    { when: "all goes well", write: succeeds, refresh: succeeds, isInFront: true, outcome: [true, 1, 0] },
    { when: "it fails", write: fails, refresh: succeeds, isInFront: true, outcome: [false, 0, 1] },
    {
      when: "only the refresh fails",
      write: succeeds,
      refresh: fails,
      isInFront: true,
      outcome: [true, 1, 1],
    },
    {
      when: "the refresh throws at once",
      write: succeeds,
      refresh: throws,
      isInFront: true,
      outcome: [true, 1, 1],
    },
    {
      when: "the screen is covered",
      write: succeeds,
      refresh: succeeds,
      isInFront: false,
      outcome: [true, 0, 0],
    },
  ])(
    "succeeds, leaves and alerts as it should when $when",
    async ({ write, refresh, isInFront, outcome }) => {
      const { now } = await mount(() => useRequest());
      navigation.isFocused.mockReturnValue(isInFront);
      const isDone = await act(() => now().run({ write, refresh, leave: true }));
      expect([isDone, navigation.goBack.mock.calls.length, showAPIAlert.mock.calls.length]).toEqual(outcome);
      expect(now().busy).toBe(false);
    },
  );

  it("goes out once, however often its button is pressed before and while the screen leaves", async () => {
    const { now } = await mount(() => useRequest());
    const reply = pending<void>();
    const write = vi.fn(() => reply.promise);
    navigation.goBack.mockImplementation(() => navigation.isFocused.mockReturnValue(false));
    const { run } = now();
    await act(async () => {
      void run({ write, leave: true });
      void run({ write, leave: true });
    });
    await act(async () => reply.resolve());
    await act(() => run({ write, leave: true }));
    expect(write).toHaveBeenCalledOnce();
  });

  it("drops a question that would come over the saving form", async () => {
    vi.useFakeTimers();
    const { now } = await mount(() => useRequest());
    askToConfirm({ title: "Delete Desk lamp?" }, () => {});
    await act(() => now().run({ write: succeeds }));
    vi.runAllTimers();
    vi.useRealTimers();
    expect(showAlertNow).not.toHaveBeenCalled();
  });
});

describe("a load", () => {
  it("shows only the answer for the newest key", async () => {
    const answers = { first: pending<string>(), second: pending<string>() };
    const { now, show } = await mount((key) => useLoad(() => answers[key as "first"].promise, { key }));
    await show("second");
    await act(async () => answers.second.resolve("new"));
    await act(async () => answers.first.resolve("old"));
    expect(now()).toMatchObject({ data: "new", isLoaded: true, isLoading: false });
  });

  it("keeps the last answer through a failure, and tells of none after the screen has closed", async () => {
    const late = pending<string>();
    const load = vi
      .fn(() => late.promise)
      .mockResolvedValueOnce("one")
      .mockImplementationOnce(fails);
    const { now, close } = await mount(() => useLoad(load));
    await act(() => now().reload());
    expect(now()).toMatchObject({ data: "one", hasFailed: true });
    await act(async () => void now().reload());
    await close();
    await act(async () => late.reject(new Error("late")));
    await act(() => now().reload());
    expect(showAPIAlert).toHaveBeenCalledOnce();
  });

  it("is repeated after a failure whenever the network returns, and tells of the first failure only", async () => {
    const load = vi.fn(async () => "one");
    for (const message of ["no network", "still none"]) load.mockRejectedValueOnce(new Error(message));
    const { now } = await mount(() => useLoad(load));
    const reconnect = () => act(async () => void globalThis.dispatchEvent(new Event("online")));
    await reconnect();
    expect(now()).toMatchObject({ isLoaded: false, hasFailed: true });
    await reconnect();
    await reconnect();
    expect(now()).toMatchObject({ data: "one", hasFailed: false });
    expect([load.mock.calls.length, showAPIAlert.mock.calls.length]).toEqual([3, 1]);
  });

  it("shares its alert with the loads that fail beside it, whatever their codes, and with no later one", async () => {
    vi.useFakeTimers();
    const load = vi.fn<() => Promise<void>>();
    for (const code of [91, 27, 27, 27])
      load.mockRejectedValueOnce(new Error(`Network Error\ncode: ${code}`));
    const { now } = await mount(() => useLoad(load));
    const alertsAfterReload = async () => {
      await act(() => now().reload());
      return showAPIAlert.mock.calls.length;
    };
    const beside = await alertsAfterReload();
    showAPIAlert.mock.lastCall?.[1].onOKButtonPress();
    const afterOK = await alertsAfterReload();
    // Nothing tells that another alert has taken this one's place.
    vi.advanceTimersByTime(15_000);
    const muchLater = await alertsAfterReload();
    vi.useRealTimers();
    expect([beside, afterOK, muchLater]).toEqual([1, 2, 3]);
  });

  it("shares its alert with a load that began before the alert was closed and fails after it", async () => {
    const [quick, slow] = [pending<void>(), pending<void>()];
    const offline = new Error("The network is gone");
    await mount(() => [useLoad(() => quick.promise), useLoad(() => slow.promise)]);
    await act(async () => quick.reject(offline));
    await new Promise((resolve) => setTimeout(resolve, 5));
    showAPIAlert.mock.lastCall?.[1].onOKButtonPress();
    await act(async () => slow.reject(offline));
    expect(showAPIAlert).toHaveBeenCalledOnce();
  });

  it("fails like any other when it throws at once", async () => {
    const { now } = await mount(() => useLoad(throws));
    expect(now().hasFailed).toBe(true);
  });
});
