import * as Sentry from "@sentry/react-native";

import { random } from "../random";
import { sayOnce } from "../sayOnce";
import type { CrashReporter } from "./contract";
import { toException } from "./toException";

const OUR_BREADCRUMBS = "application";

/** These would add the log, the address of every request and a failure's causes; a login link is such an address. */
const TALKATIVE = ["Breadcrumbs", "HttpContext", "NativeLinkedErrors"];

/** The same for the reporter's iOS side, which sends native crashes by itself and reads these as they stand. */
const QUIET_NATIVE_SIDE = { enableNetworkBreadcrumbs: false, enableAutoBreadcrumbTracking: false };

/** Every report passes here, those of uncaught errors too. */
function withoutSecrets(report: Sentry.ErrorEvent, failure: unknown): Sentry.ErrorEvent {
  const { extra: _carriedAlong, message, breadcrumbs, ...rest } = report;
  const ours = { ...rest, breadcrumbs: breadcrumbs?.filter(({ category }) => category === OUR_BREADCRUMBS) };
  // Only `captureMessage` makes reports of this level; in the others a message is a text that was thrown.
  if (report.level === "info") return { ...ours, message };
  const { type, value } = toException(failure);
  const { stacktrace, mechanism } = report.exception?.values?.at(-1) ?? {};
  return { ...ours, exception: { values: [{ type, value, stacktrace, mechanism }] } };
}

/** Without an address the library, which is large, is never loaded. */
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
