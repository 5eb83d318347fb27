import type { CrashReporter } from "./contract";

const BREADCRUMBS = 50;

export interface CrashReport {
  event_id: string;
  timestamp: number;
  environment: string;
  level: "error" | "info";
  message?: string;
  exception?: { values: { type: string; value: string; stack?: string }[] };
  user?: { id: string };
  breadcrumbs: { message: string; timestamp: number }[];
}

const newId = () => Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join("");

/**
 * Name, message and stack, nothing else: a failure may carry the whole request with it,
 * and with that the user's token and e-mail address.
 */
function toException(failure: unknown) {
  if (!(failure instanceof Error)) return { type: "Error", value: typeof failure };
  const { name, message, stack } = failure;
  // A parser quotes the text that it could not read, the stored login for one.
  if (failure instanceof SyntaxError) return { type: name, value: "" };
  return { type: name, value: message, ...(stack && { stack }) };
}

async function post(dsn: string, report: CrashReport): Promise<void> {
  const { protocol, host, pathname, username } = new URL(dsn);
  const head = JSON.stringify({ event_id: report.event_id, dsn });
  const envelope = [head, JSON.stringify({ type: "event" }), JSON.stringify(report)].join("\n");
  await fetch(`${protocol}//${host}/api${pathname}/envelope/?sentry_version=7&sentry_key=${username}`, {
    method: "POST",
    body: envelope,
  });
}

export function makeCrashReporter(onReport: (report: CrashReport) => void = () => {}): CrashReporter {
  let dsn: string | undefined;
  let environment = "production";
  let user: { id: string } | undefined;
  let breadcrumbs: CrashReport["breadcrumbs"] = [];
  let toldSo = false;

  function capture(content: Pick<CrashReport, "level" | "message" | "exception">): string {
    const report: CrashReport = {
      event_id: newId(),
      timestamp: Date.now() / 1000,
      environment,
      ...content,
      ...(user && { user }),
      breadcrumbs,
    };
    onReport(report);
    if (dsn) {
      post(dsn, report).catch(() => console.warn("A crash report could not be sent."));
    } else if (!toldSo) {
      toldSo = true;
      console.info("No address for crash reports is set: they stay on this phone.");
    }
    return report.event_id;
  }

  return {
    init(options) {
      ({ dsn, environment } = options);
    },
    setUser(given) {
      user = given ?? undefined;
    },
    getUserId: () => user?.id,
    addBreadcrumb({ message }) {
      breadcrumbs = [...breadcrumbs, { message, timestamp: Date.now() / 1000 }].slice(-BREADCRUMBS);
    },
    captureMessage: (message) => capture({ level: "info", message }),
    captureException: (failure) => capture({ level: "error", exception: { values: [toException(failure)] } }),
  };
}
