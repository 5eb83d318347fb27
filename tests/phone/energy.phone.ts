import {
  fireEvent,
  labelled,
  native,
  openTab,
  press,
  requests,
  screen,
  scrollersAround,
  sent,
  start,
  told,
  until,
} from "./support";

const touch = (pageX: number, pageY: number) => ({ nativeEvent: { locationX: pageX, pageX, pageY } });

it("shows the house, swipes the graph a day back and shares a month", async () => {
  await start();
  await openTab("Energy");
  await sent("/energy_flow");
  await until(() => screen.queryByTestId("energy-flows"));
  // A phone doesn't read the texts of a drawing.
  await labelled(/^Home [\d,]+W, Solar [\d,]+W/);

  await press(/^Utility room/);
  const chart = await until(() => screen.queryByTestId("energy-chart"));
  const asked = async () => (await requests("/dashboard/hourly")).length;
  const before = await asked();
  const [page] = scrollersAround(chart);
  fireEvent(chart, "responderGrant", touch(100, 100));
  fireEvent(chart, "responderMove", touch(101, 140));
  expect(page!.props.scrollEnabled).toBe(true);
  fireEvent(chart, "responderTerminate");

  // A quick swipe may stray before the page has heard that it has to stand still.
  fireEvent(chart, "responderGrant", touch(100, 100));
  fireEvent(chart, "responderMove", touch(160, 110));
  await until(() => !page!.props.scrollEnabled, "the hold");
  fireEvent(chart, "responderTerminate");
  await until(async () => (await asked()) === before + 1);
  expect(page!.props.scrollEnabled).toBe(true);

  await press("1W");
  await sent("/dashboard/daily", "GET");
  await press("Show Grid graph");
  await told("Prev week");

  await press("All");
  await press("Download");
  await told("Month and year");
  await press("Download");
  const shareAsync = native("ExpoSharing", "shareAsync");
  await until(() => shareAsync.mock.calls.length);
  expect(shareAsync).toHaveBeenCalledWith(
    expect.stringMatching(/\d{6}\.csv\.zip$/),
    expect.objectContaining({ mimeType: "application/zip" }),
  );
});
