/*
 * Describes the update as a state machine that returns steps and effects and performs nothing
 * itself. It normally goes from `Wait` through `FotaProgress` and `WaitFirmwareUpdate` to
 * `FirmwareUpdated`. A watchdog runs alongside, and when it fires the cloud's answer decides
 * between success and failure.
 */
import { type Change, type Flow, type Outcome, startTimer, stopTimers } from "@/store/flow";

import type { CloudAnswer } from "../state/askCloud";

const WATCHDOG = 100_000;

type UpdateFirmwareStep =
  | "Wait"
  | "FotaProgress"
  | "WaitFirmwareUpdate"
  | "AskingCloud"
  | "FirmwareUpdated"
  | "Failed";

interface Seen {
  progress?: number;
  isUpdated: boolean;
}

type UpdateEvent = { type: "started" | "foregrounded" } | { type: "refused"; error: unknown } | CloudAnswer;

type UpdateEffect =
  | { type: "start" }
  | { type: "tellRefusal"; error: unknown }
  | { type: "askCloud" }
  | { type: "tellTimeout" }
  | { type: "tellSuccess" }
  | { type: "dismissed"; reason: "firmware_updated" | "other" };

type Result = Outcome<UpdateFirmwareStep, UpdateEffect, "watchdog">;

/**
 * It is issued again at each sign of life, so it limits the silence between events and not the
 * whole update.
 */
const watch = startTimer("watchdog", WATCHDOG);
const end = (state: UpdateFirmwareStep, effect: UpdateEffect): Result => ({
  state,
  effects: [stopTimers, effect],
});

/**
 * The update notice is tested first, because it ends the flow whatever the progress says. Going
 * from no progress to 5 enters `FotaProgress`, 5 to 60 keeps the step, and 60 to 100 enters
 * `WaitFirmwareUpdate`.
 */
function react({ previous, next }: Change<Seen>): Result {
  if (next.isUpdated && !previous.isUpdated) return end("FirmwareUpdated", { type: "tellSuccess" });
  if (next.progress === undefined) return { effects: [watch] };
  if (previous.progress === undefined) return { state: "FotaProgress", effects: [watch] };
  return { state: next.progress === 100 ? "WaitFirmwareUpdate" : undefined, effects: [watch] };
}

/** The cloud updates an installed hub, and tells of the progress on the event stream. */
export const cloudUpdateFlow: Flow<UpdateFirmwareStep, Seen, UpdateEvent, UpdateEffect, "watchdog"> = {
  select: ({ homeSetting }) => ({
    progress: homeSetting.streamFotaProgress?.progress,
    isUpdated: homeSetting.streamFirmwareUpdated !== undefined,
  }),

  step(step, event, change) {
    // This stands before the test for final steps, so that closing is also reported after a
    // success or a failure.
    if (event.type === "closed")
      return {
        effects: [{ type: "dismissed", reason: step === "FirmwareUpdated" ? "firmware_updated" : "other" }],
      };
    // Late answers and store changes are ignored here, so the user is not told a second result.
    if (step === "FirmwareUpdated" || step === "Failed") return {};
    switch (event.type) {
      case "opened":
        return { effects: [watch, { type: "start" }] };
      case "started":
        return { state: "FotaProgress", effects: [watch] };
      case "refused":
        return end("Failed", { type: "tellRefusal", error: event.error });
      case "timer":
        // Silence does not prove failure, as the notice may have been lost, so the cloud is asked
        // before giving up.
        return end("AskingCloud", { type: "askCloud" });
      case "foregrounded":
        // The step stays as it is, so a negative answer to this question has no effect.
        return { effects: [{ type: "askCloud" }] };
      case "asked":
        if (event.device) return end("FirmwareUpdated", { type: "tellSuccess" });
        // Only the question asked after the watchdog may end in a timeout. One asked on return to
        // the foreground lets the update go on.
        return step === "AskingCloud" ? end("Failed", { type: "tellTimeout" }) : {};
      case "changed":
        return react(change);
    }
  },
};
