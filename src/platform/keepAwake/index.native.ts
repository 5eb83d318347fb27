import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";

import type { KeepAwake } from "./contract";

let uses = 0;

export const keepAwake: KeepAwake = {
  start() {
    const tag = `use-${(uses += 1)}`;
    const started = activateKeepAwakeAsync(tag).catch(() => {});
    return () => void started.then(() => deactivateKeepAwake(tag)).catch(() => {});
  },
};
