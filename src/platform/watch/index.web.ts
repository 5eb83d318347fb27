import { record } from "../recorder";
import type { Watch } from "./contract";

export type { WatchRecord } from "./contract";

/** No watch is paired with a browser. */
export const watch: Watch = {
  isReachable: async () => false,
  // Only the message's keys are recorded, since it holds the access token.
  send: (message) => record("watch", "send", Object.keys(message)),
  onMessage: () => () => {},
};
