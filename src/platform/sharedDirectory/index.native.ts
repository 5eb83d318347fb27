import { File, Paths } from "expo-file-system";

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
    const file = new File(directory, `${name}.json`);
    file.create({ overwrite: true });
    file.write(text);
  },
};
