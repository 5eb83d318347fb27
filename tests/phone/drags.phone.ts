import { fireEvent, labelled, press, scrollersAround, start, until } from "./support";

beforeAll(() => start());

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
