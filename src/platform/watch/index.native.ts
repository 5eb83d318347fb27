import { requireOptionalNativeModule } from "expo";

import { phone } from "../phone";
import type { Watch, WatchRecord } from "./contract";

export type { WatchRecord };

interface Received {
  message: WatchRecord;
  /** Absent when the watch waits for no answer. */
  replyId?: string;
}

interface Native {
  isReachable(): Promise<boolean>;
  send(record: WatchRecord): void;
  reply(replyId: string, answer: WatchRecord): void;
  addListener(name: "message", listener: (event: Received) => void): { remove(): void };
}

const native = phone.os === "ios" ? requireOptionalNativeModule<Native>("WatchModule") : null;

export const watch: Watch = {
  isReachable: async () => (await native?.isReachable()) ?? false,
  send: (record) => native?.send(record),
  onMessage(listener) {
    const subscription = native?.addListener("message", ({ message, replyId }) =>
      listener(message, replyId === undefined ? undefined : (answer) => native.reply(replyId, answer)),
    );
    return () => subscription?.remove();
  },
};
