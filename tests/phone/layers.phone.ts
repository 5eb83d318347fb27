import { gone, labelled, openTab, panel, press, start, told } from "./support";

it("shows above an open sheet that its request is under way", async () => {
  await start();
  await openTab("Automation");
  await press(/^Weekday mornings/);
  await press("Share automation");
  await told("What is shared");
  await panel("faults", { method: "POST", path: "/1/automation_share", delay: 3000 });
  await press("Share automation");
  await labelled("Loading");
  await gone("What is shared");
});
