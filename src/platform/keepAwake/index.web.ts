import { record } from "../recorder";
import type { KeepAwake } from "./contract";

export const keepAwake: KeepAwake = {
  start() {
    record("keepAwake", "start");
    // A browser may refuse, on a low battery for example.
    const lock = globalThis.navigator?.wakeLock?.request("screen").catch(() => undefined);
    return () => {
      record("keepAwake", "stop");
      void lock?.then((held) => held?.release());
    };
  },
};
