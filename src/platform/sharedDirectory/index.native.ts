import { File, Paths } from "expo-file-system";
// The newer half of this library empties the file before it writes, so a widget could read half an account.
import { writeAsStringAsync } from "expo-file-system/legacy";

import { phone } from "../phone";
import type { SharedDirectory } from "./contract";

export const sharedDirectory: SharedDirectory = {
  async writeSyncedDirectory(name, text) {
    if (phone.os === "android") {
      console.log("android not implemented");
      return;
    }
    const [directory] = Object.values(Paths.appleSharedContainers);
    if (!directory) throw new Error("The application shares no directory with its widgets");
    await writeAsStringAsync(new File(directory, `${name}.json`).uri, text);
  },
};
