// @vitest-environment jsdom
import { act } from "react";
import { createRoot } from "react-dom/client";
import { afterEach, expect, it, vi } from "vitest";

import { Status } from "@/store/rootState";

import { SignalStatus } from "./SignalStatus";

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

afterEach(() => vi.useRealTimers());

it("tells each outcome for its full time, also when the next command follows at once", () => {
  vi.useFakeTimers();
  const page = document.createElement("div");
  const root = createRoot(page);
  const show = (status: Status) =>
    act(() => root.render(<SignalStatus defaultView={null} status={status} />));
  const pass = (time: number) => void act(() => vi.advanceTimersByTime(time));

  show(Status.Initial);
  show(Status.Sending);
  expect(page.textContent).toBe("");
  show(Status.Success);
  pass(1500);
  expect(page.textContent).toBe("Successfully Sent");

  show(Status.Sending);
  expect(page.textContent).toBe("");
  show(Status.Error);
  pass(2000);
  expect(page.textContent).toBe("Sending Error");
  pass(500);
  expect(page.textContent).toBe("");
});
