import { getReachability, sendMessage, watchEvents } from "react-native-watch-connectivity";

import { phone } from "../phone";
import type { Watch } from "./contract";

export type { WatchRecord } from "./contract";

const appleWatch: Watch = {
  isReachable: () => getReachability(),
  // Without a reply callback, the library writes the watch's answer into the log.
  send: (record) => sendMessage(record, () => {}),
  onMessage: (listener) =>
    watchEvents.addListener("message", (message, reply) => listener(message, reply ?? undefined)),
};

/** The library has nothing for Android. */
const noWatch: Watch = { isReachable: async () => false, send() {}, onMessage: () => () => {} };

export const watch = phone.os === "ios" ? appleWatch : noWatch;
