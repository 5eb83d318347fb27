import { fireEvent, native, openTab, press, requests, screen, sent, start, told, until } from "./support";

const touch = (locationX: number, pageX: number) => ({ nativeEvent: { locationX, pageX } });

it("shows the house, swipes the graph a day back and shares a month", async () => {
  await start();
  await openTab("Energy");
  await sent("/energy_flow");
  await until(() => screen.queryByTestId("energy-flows"));

  await press(/^Utility room/);
  const chart = await until(() => screen.queryByTestId("energy-chart"));
  const asked = async () => (await requests("/dashboard/hourly")).length;
  const before = await asked();
  fireEvent(chart, "responderGrant", touch(100, 100));
  fireEvent(chart, "responderRelease", touch(160, 160));
  await until(async () => (await asked()) === before + 1);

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
