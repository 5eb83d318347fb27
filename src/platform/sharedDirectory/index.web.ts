import { phone } from "../phone";
import { perform } from "../recorder";
import type { SharedDirectory } from "./contract";

export const sharedDirectory: SharedDirectory = {
  async writeSyncedDirectory(name, text) {
    if (phone.os === "android") console.log("android not implemented");
    // The account can be megabytes long, and it holds nothing that a reader of the records needs.
    else await perform("sharedDirectory", "writeSyncedDirectory", { name, length: text.length });
  },
};
