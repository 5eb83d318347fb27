import { requireOptionalNativeModule } from "expo";
import { AppRegistry } from "react-native";

import { phone } from "../phone";
import type { BackgroundTask } from "./contract";

type Native = Pick<BackgroundTask, "beginBackgroundTask" | "endBackgroundTaskWithUUID">;

const native = phone.os === "ios" ? requireOptionalNativeModule<Native>("BackgroundTaskModule") : null;

export const backgroundTask: BackgroundTask = {
  beginBackgroundTask: async () => (native ? native.beginBackgroundTask() : "no-background-task"),
  endBackgroundTaskWithUUID: async (id) => native?.endBackgroundTaskWithUUID(id),
  registerTask(name, run) {
    if (phone.os === "android") AppRegistry.registerHeadlessTask(name, () => run);
  },
};
