import { phone } from "../phone";
import { perform } from "../recorder";
import type { SharedDirectory } from "./contract";

export const sharedDirectory: SharedDirectory = {
  async writeSyncedDirectory(name, text) {
    if (phone.os === "android") console.log("android not implemented");
    // Only the length is recorded, since the account can be megabytes long and the panel has no use for it.
    else await perform("sharedDirectory", "writeSyncedDirectory", { name, length: text.length });
  },
};
