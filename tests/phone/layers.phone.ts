import { Share } from "react-native";

import {
  gone,
  holdRequests,
  labelled,
  openTab,
  panel,
  press,
  requests,
  screen,
  settle,
  start,
  told,
  until,
} from "./support";

it("shows above an open sheet that its request is under way, but not above the system's own sheet", async () => {
  let closeShareSheet = () => {};
  jest
    .mocked(Share.share)
    .mockReturnValueOnce(
      new Promise((resolve) => (closeShareSheet = () => resolve({ action: "dismissedAction" }))),
    );
  await start();
  await openTab("Automation");
  await press(/^Weekday mornings/);
  await press("Share automation");
  await told("What is shared");
  const release = holdRequests();
  await press("Share automation");
  await labelled("Loading");
  release();
  await until(() => jest.mocked(Share.share).mock.calls.length);
  await until(() => !screen.queryByLabelText("Loading"));
  closeShareSheet();
  await gone("What is shared");
});

it("opens a sheet while news waits on the covered tab", async () => {
  await panel("news", {});
  const loads = async () => (await requests("/3/dashboard")).length;
  const before = await loads();
  await press("Test automation");
  await until(async () => (await loads()) > before);
  await settle();
  await press("Share automation");
  await told("What is shared");
});
