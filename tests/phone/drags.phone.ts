import { useSafeAreaInsets } from "react-native-safe-area-context";

import { fireEvent, labelled, press, screen, scrollersAround, start, until } from "./support";

beforeAll(async () => {
  // The phone lay on its side when the application started, where it has no upper inset, and stands upright now.
  jest.mocked(useSafeAreaInsets).mockReturnValue({ top: 59, right: 0, bottom: 34, left: 0 });
  await start();
});

it("lets a sheet be pulled down by all of its header, and by nothing below it", async () => {
  await press(/^Air conditioner/);
  await labelled("Target temp");
  const areas = screen.UNSAFE_root.findAll(
    ({ props }) => props.gestureDirection === "vertical" && props.layout,
  );
  expect(areas.at(-1)?.props.gestureResponseDistance).toBe(59 + 44);
  await press("Close");
});

it("keeps a page from scrolling while its slider is dragged", async () => {
  await press(/^Air conditioner/);
  const slider = await labelled("Target temp");
  const [page] = scrollersAround(slider);
  expect(page!.props.scrollEnabled).toBe(true);
  // Android's scroll view only leaves a touch alone if this answers true.
  expect(fireEvent(slider, "responderGrant", { nativeEvent: { pageY: 300 } })).toBe(true);
  await until(() => !page!.props.scrollEnabled, "the hold");
  fireEvent(slider, "responderRelease", { nativeEvent: { pageY: 300 } });
  await until(() => page!.props.scrollEnabled, "the release");
  await press("Close");
});

it("keeps a remote's pages in place while a learned signal is dragged", async () => {
  await press(/^TV/);
  await press("Edit");
  const signal = await labelled("Cinema mode");
  const around = scrollersAround(signal);
  expect(around).toHaveLength(2);
  fireEvent(signal, "longPress");
  await until(() => around.every(({ props }) => !props.scrollEnabled), "the hold");
  fireEvent(signal, "touchEnd");
  await until(() => around.every(({ props }) => props.scrollEnabled), "the release");
});
