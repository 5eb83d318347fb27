import { backgroundTask } from "@/platform/backgroundTask";
import { geofences, type GeofenceTransition } from "@/platform/geofences";
import { phone } from "@/platform/phone";
import { push } from "@/platform/push";
import { watch, type WatchRecord } from "@/platform/watch";
import { soloGeofence } from "@/store/actions/automations";
import { fetchAutomations } from "@/store/actions/fetching";
import type { RootState } from "@/store/hooks";
import { toWatchAppInfo } from "@/store/informWatch";
import { filterAutomationsByUser } from "@/store/selectors";
import { persistor, store } from "@/store/store";

import { runAutomation, tellHome } from "./crossings";

/** Resolves when the stored account and login have been read, at once when they already are. */
function waitUntilStateRehydrated(): Promise<RootState> {
  return new Promise((resolve) => {
    const check = () => {
      if (!persistor.isRestored()) return false;
      resolve(store.getState());
      return true;
    };
    if (check()) return;
    const unsubscribe = persistor.subscribe(() => check() && unsubscribe());
  });
}

/**
 * A geofence that still belongs to an automation of the user must be kept, even after a transition that it
 * doesn't wait for.
 */
const isAutomation = ({ account }: RootState, identifier: string): boolean =>
  filterAutomationsByUser(account.geofenceAutomationsFromEachHome, account.user).some(
    (automation) => soloGeofence(automation)?.identifier === identifier,
  );

async function handle(state: RootState, identifier: string, crossing: GeofenceTransition): Promise<void> {
  const { transition, since } = crossing;
  if (state.account.homes.some(({ home }) => home.id === identifier))
    return tellHome(identifier, transition, since);
  if (isAutomation(state, identifier)) return runAutomation(identifier, transition, since);
  console.log("remove zombie geofence");
  return geofences.removeGeofenceList([identifier]);
}

/** The phone crossed geofences: the cloud must know, also when no screen is open. */
export async function BackgroundTask(crossing: GeofenceTransition): Promise<void> {
  const state = await waitUntilStateRehydrated();
  const task = await backgroundTask.beginBackgroundTask();
  const results = await Promise.allSettled(crossing.ids.map((id) => handle(state, id, crossing)));
  await backgroundTask.endBackgroundTaskWithUUID(task);
  // Failures are reported after all tasks have ended, since the system may stop the process at the first one.
  for (const result of results) if (result.status === "rejected") throw result.reason;
}

/**
 * A restart makes Android forget the geofences. The task manager puts the old ones back by itself;
 * this task, for a build with a boot receiver of its own, brings them up to date with the cloud.
 */
export async function BootCompleteWorker(): Promise<void> {
  if (phone.os !== "android") return;
  console.log("registering geofences after reboot");
  await waitUntilStateRehydrated();
  await store.dispatch(fetchAutomations());
  console.log("registering geofences finished");
}

/** The watch asks for the login when its application opens, which starts ours in the background. */
async function answerWatch(question: WatchRecord, reply?: (answer: WatchRecord) => void): Promise<void> {
  if (question.message === "appRequestInfo") reply?.(toWatchAppInfo(await waitUntilStateRehydrated()));
}

/** The entry file calls this while it loads, since the process may have been started for a task alone. */
export function registerTasks(): void {
  geofences.onTransition(BackgroundTask);
  push.start();
  watch.onMessage((question, reply) => void answerWatch(question, reply));
  backgroundTask.registerTask("BootCompleteWorker", BootCompleteWorker);
}
