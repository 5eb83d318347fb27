import { Share } from "react-native";

import {
  gone,
  holdRequests,
  labelled,
  openTab,
  panel,
  pause,
  press,
  screen,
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
  await press("Test automation");
  await pause(2000);
  await press("Share automation");
  await told("What is shared");
});
