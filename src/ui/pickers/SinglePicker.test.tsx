// @vitest-environment jsdom
import { act } from "react";
import { createRoot } from "react-dom/client";
import { afterEach, beforeEach, expect, it, vi } from "vitest";

import { SinglePicker } from "./SinglePicker";

const { logEvent } = vi.hoisted(() => ({ logEvent: vi.fn(async () => {}) }));
vi.mock("@/api/analytics", async (original) => ({ ...(await original<object>()), logEvent }));
vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

const ROW_HEIGHT = 36;
const wait = (ms: number) => act(async () => void vi.advanceTimersByTime(ms));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it("hands over every row that a flicked drum passes, and reports the one on which it rests", async () => {
  const onIndex = vi.fn();
  const items = Array.from({ length: 9 }, (_, value) => ({ value, label: String(value) }));
  const page = document.body.appendChild(document.createElement("div"));
  await act(async () =>
    createRoot(page).render(<SinglePicker index={0} itemId="Some_Drum" items={items} onIndex={onIndex} />),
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
  for (const row of [1, 2, 3, 4]) {
    drum.scrollTop = row * ROW_HEIGHT;
    await send("scroll");
    await wait(20);
  }
  await wait(200);
  expect(onIndex.mock.calls).toEqual([[1], [2], [3], [4]]);
  expect(logEvent.mock.calls).toEqual([
    [expect.objectContaining({ parameters: expect.objectContaining({ ITEM_ID: "Some_Drum", VALUE: "4" }) })],
  ]);
});
