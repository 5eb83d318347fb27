import { appState } from "@/platform/appState";
import { clock } from "@/platform/clock";

const PAUSE = 1_000;

/**
 * Reads again until it works, as long as nobody looks at the application. After a restart an iPhone hands out nothing
 * until it is unlocked, and a geofence can start the application before that. Its user would then find the welcome
 * screen, since the process lives on.
 */
export async function whenUnlocked<Value>(read: () => Promise<Value>): Promise<Value> {
  for (;;) {
    const isAway = appState.current() !== "active";
    try {
      return await read();
    } catch (error) {
      if (!isAway) throw error;
      await new Promise<void>((resolve) => clock.after(PAUSE, resolve));
    }
  }
}
