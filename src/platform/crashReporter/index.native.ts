import * as Sentry from "@sentry/react-native";

import { random } from "../random";
import { sayOnce } from "../sayOnce";
import type { CrashReporter } from "./contract";
import { toException } from "./toException";

const OUR_BREADCRUMBS = "application";

/**
 * These integrations would report the log, every request's address and a failure's causes. They are turned
 * off because an address can be a login link.
 */
const TALKATIVE = ["Breadcrumbs", "HttpContext", "NativeLinkedErrors"];

/**
 * The reporter's iOS side sends native crashes by itself, so it needs its own options to leave addresses out.
 */
const QUIET_NATIVE_SIDE = { enableNetworkBreadcrumbs: false, enableAutoBreadcrumbTracking: false };

/** Every report passes through here, including those of uncaught errors. */
function withoutSecrets(report: Sentry.ErrorEvent, failure: unknown): Sentry.ErrorEvent {
  const { extra: _carriedAlong, message, breadcrumbs, ...rest } = report;
  const ours = { ...rest, breadcrumbs: breadcrumbs?.filter(({ category }) => category === OUR_BREADCRUMBS) };
  // Only `captureMessage` makes reports of this level. In any other report the message is a thrown string,
  // which is left out.
  if (report.level === "info") return { ...ours, message };
  const { type, value } = toException(failure);
  const { stacktrace, mechanism } = report.exception?.values?.at(-1) ?? {};
  return { ...ours, exception: { values: [{ type, value, stacktrace, mechanism }] } };
}

/** The library is large, so it is never loaded without a DSN. */
let service: typeof Sentry | undefined;
let userId: string | undefined;

const unsentId = () => random.uuid().replaceAll("-", "");

export const crashReporter: CrashReporter = {
  init({ dsn, environment }) {
    if (!dsn) return sayOnce("No address for crash reports is set: they stay on this phone.");
    service = Sentry;
    service.init({
      dsn,
      environment,
      ...QUIET_NATIVE_SIDE,
      integrations: (all) => all.filter(({ name }) => !TALKATIVE.includes(name)),
      beforeSend: (report, { originalException }) => withoutSecrets(report, originalException),
    });
  },
  setUser(user) {
    userId = user?.id;
    service?.setUser(user);
  },
  getUserId: () => userId,
  addBreadcrumb: ({ message }) => service?.addBreadcrumb({ category: OUR_BREADCRUMBS, message }),
  captureMessage: (message) => service?.captureMessage(message) ?? unsentId(),
  captureException: (failure) => service?.captureException(failure) ?? unsentId(),
};
