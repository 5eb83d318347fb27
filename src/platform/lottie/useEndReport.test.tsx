// @vitest-environment jsdom
import { act, createRef } from "react";
import { createRoot } from "react-dom/client";
import { afterEach, expect, it, vi } from "vitest";

import { type LottieHandle, LottieView, type LottieViewProps } from ".";

vi.mock("lottie-web/build/player/lottie_light", () => {
  throw new Error("no network");
});
vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);
afterEach(() => vi.useRealTimers());

const oneSecond = () => ({ v: "5.7.4", fr: 30, ip: 0, op: 30, w: 10, h: 10, layers: [] });

it("reports the end of each run once, even without a player", () => {
  vi.useFakeTimers();
  const [root, ref, onAnimationFinish] = [
    createRoot(document.createElement("div")),
    createRef<LottieHandle>(),
    vi.fn(),
  ];
  const show = (props: LottieViewProps) =>
    act(() => root.render(<LottieView {...{ ...props, ref, onAnimationFinish }} />));
  const endsAfter = (time: number) => {
    onAnimationFinish.mockClear();
    vi.advanceTimersByTime(time);
    return onAnimationFinish.mock.calls.length;
  };

  show({ source: oneSecond(), autoPlay: true });
  expect(endsAfter(9000)).toBe(0);
  show({ source: oneSecond(), autoPlay: true, loop: false });
  expect([endsAfter(999), endsAfter(9000)]).toEqual([0, 1]);

  show({ source: oneSecond(), loop: false });
  expect(endsAfter(9000)).toBe(0);
  ref.current?.play();
  expect(endsAfter(9000)).toBe(1);

  ref.current?.play();
  act(() => root.unmount());
  expect(endsAfter(9000)).toBe(0);
});
