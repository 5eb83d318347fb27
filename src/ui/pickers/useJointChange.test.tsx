// @vitest-environment jsdom
import { act, useState } from "react";
import { createRoot } from "react-dom/client";
import { expect, it, vi } from "vitest";

import { useJointChange } from "./useJointChange";

it("keeps what two drums report before the next render, and follows what the screen makes of it", () => {
  vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);
  let value = { hour: 8, minute: 0 };
  let change!: (edit: (now: typeof value) => typeof value) => void;
  const Probe = () => {
    const [time, setTime] = useState(value);
    value = time;
    change = useJointChange(time, ({ hour, minute }) => setTime({ hour: Math.min(hour, 20), minute }));
    return null;
  };
  act(() => createRoot(document.createElement("div")).render(<Probe />));
  act(() => {
    change((now) => ({ ...now, hour: 22 }));
    change((now) => ({ ...now, minute: 45 }));
  });
  expect(value).toEqual({ hour: 20, minute: 45 });
  act(() => change((now) => ({ ...now, minute: 15 })));
  expect(value).toEqual({ hour: 20, minute: 15 });
});
