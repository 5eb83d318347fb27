import { phone } from "../phone";
import { onSend } from "../recorder";
import type { BackgroundTask } from "./contract";

export const backgroundTask: BackgroundTask = {
  beginBackgroundTask: async () => "no-background-task",
  async endBackgroundTaskWithUUID() {},
  registerTask(name, run) {
    if (phone.os !== "android") return;
    onSend("androidTask", (task) => {
      if (task.name === name)
        run(task.data).catch((error: Error) => console.error(`${name} failed:`, error.name));
    });
  },
};
