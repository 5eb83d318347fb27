// @vitest-environment jsdom
import { act, type ReactNode } from "react";
import { createRoot } from "react-dom/client";
import { afterEach, beforeEach, expect, it, vi } from "vitest";

import { useIsDrumTurning } from "./drum/turning";
import { SinglePicker } from "./SinglePicker";

const { logEvent } = vi.hoisted(() => ({ logEvent: vi.fn(async () => {}) }));
vi.mock("@/api/analytics", async (original) => ({ ...(await original<object>()), logEvent }));
vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

const ROW_HEIGHT = 36;
const wait = (ms: number) => act(async () => void vi.advanceTimersByTime(ms));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const Turning = () => <output>{String(useIsDrumTurning())}</output>;

/** Flicks a drum of nine rows, which then passes three of them and has not come to rest. */
async function flickDrum(waitsForRest: boolean) {
  const onIndex = vi.fn();
  const items = Array.from({ length: 9 }, (_, value) => ({ value, label: String(value) }));
  const page = document.body.appendChild(document.createElement("div"));
  const root = createRoot(page);
  const render = (picker?: ReactNode) => act(async () => root.render([<Turning key="turning" />, picker]));
  await render(
    <SinglePicker
      index={0}
      itemId="Some_Drum"
      items={items}
      key="picker"
      onIndex={onIndex}
      waitsForRest={waitsForRest}
    />,
  );
  const drum = page.querySelector("[role=listbox]")!;
  const finger = { identifier: 0, pageX: 0, pageY: 0, target: drum };
  const send = (type: string, touches: object[] = []) =>
    act(async () => {
      const event = new Event(type, { bubbles: true });
      drum.dispatchEvent(Object.assign(event, { touches, changedTouches: [finger] }));
    });
  await send("touchstart", [finger]);
  await send("touchend");
  for (const row of [1, 2, 3]) {
    drum.scrollTop = row * ROW_HEIGHT;
    await send("scroll");
    await wait(20);
  }
  const isTurning = () => page.querySelector("output")!.textContent;
  expect(isTurning()).toBe("true");
  return { onIndex, isTurning, close: () => render() };
}

it("hands over every row that a flicked drum passes, and reports the one on which it rests", async () => {
  const { onIndex, isTurning } = await flickDrum(false);
  await wait(200);
  expect(isTurning()).toBe("false");
  expect(onIndex.mock.calls).toEqual([[1], [2], [3]]);
  expect(logEvent.mock.calls).toEqual([
    [expect.objectContaining({ parameters: expect.objectContaining({ ITEM_ID: "Some_Drum", VALUE: "3" }) })],
  ]);
});

it.each(["comes to rest", "is closed while it turns"])(
  "hands over one row if only that counts and the drum %s",
  async (end) => {
    const { onIndex, isTurning, close } = await flickDrum(true);
    expect(onIndex).not.toHaveBeenCalled();
    await (end === "comes to rest" ? wait(200) : close());
    expect(onIndex.mock.calls).toEqual([[3]]);
    expect(isTurning()).toBe("false");
  },
);
