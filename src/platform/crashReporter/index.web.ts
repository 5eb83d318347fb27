import { record } from "../recorder";
import type { CrashReporter } from "./contract";
import { toException } from "./toException";

const BREADCRUMBS = 50;

const newId = () => Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join("");

let user: { id: string } | undefined;
let breadcrumbs: { message: string }[] = [];

function capture(level: "error" | "info", content: object): string {
  const event_id = newId();
  record("crashReporter", level, { event_id, level, ...content, ...(user && { user }), breadcrumbs });
  return event_id;
}

/** A browser's reports go to the simulator's panel and no further. */
export const crashReporter: CrashReporter = {
  init() {},
  setUser(given) {
    user = given ?? undefined;
  },
  getUserId: () => user?.id,
  addBreadcrumb({ message }) {
    breadcrumbs = [...breadcrumbs, { message }].slice(-BREADCRUMBS);
  },
  captureMessage: (message) => capture("info", { message }),
  captureException: (failure) => capture("error", { exception: { values: [toException(failure)] } }),
};
