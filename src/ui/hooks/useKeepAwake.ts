import { keepAwake } from "@/platform/keepAwake";

import { useWhileFocused } from "./useWhileFocused";

/** Keeps the display on while the screen is in front. */
export function useKeepAwake(): void {
  useWhileFocused(() => keepAwake.start());
}
