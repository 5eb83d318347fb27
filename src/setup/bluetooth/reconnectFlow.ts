import { type Flow, startTimer, stopTimers } from "@/store/flow";
import { type BlufiState, BlufiStateCondition } from "@/store/slices/blufi";

/** On an iPhone, connecting to a hub that is out of reach never ends by itself. */
const LIMIT = 15_000;
/** Some phones write the keys in two dozen small frames, which take long over a slow radio. */
const TALK_LIMIT = 30_000;

const LOST = [BlufiStateCondition.Disconnected, BlufiStateCondition.OnError];

interface ReconnectState {
  step: "idle" | "connecting" | "asking";
}

type ReconnectEvent = { type: "wanted" | "reached" };

type ReconnectEffect = { type: "connect" } | { type: "askStatus" } | { type: "goOn" } | { type: "giveUp" };

/** Connects to the hub that was found before, and reads its status again, which is gone with the connection. */
export const reconnectFlow: Flow<
  ReconnectState,
  Pick<BlufiState, "condition" | "status">,
  ReconnectEvent,
  ReconnectEffect,
  "limit"
> = {
  select: ({ blufi: { condition, status } }) => ({ condition, status }),

  step({ step }, event, { next }) {
    if (event.type === "wanted")
      return { state: { step: "connecting" }, effects: [{ type: "connect" }, startTimer("limit", LIMIT)] };
    if (step === "idle") return {};
    if (event.type === "reached") return { effects: [startTimer("limit", TALK_LIMIT)] };
    if (event.type === "timer" || LOST.includes(next.condition))
      return { state: { step: "idle" }, effects: [stopTimers, { type: "giveUp" }] };
    if (next.condition !== BlufiStateCondition.Connected) return {};
    if (step === "connecting") return { state: { step: "asking" }, effects: [{ type: "askStatus" }] };
    return next.status ? { state: { step: "idle" }, effects: [stopTimers, { type: "goOn" }] } : {};
  },
};
