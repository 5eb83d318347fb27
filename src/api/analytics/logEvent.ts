import { isObject } from "@/model/json";
import { analytics, type AnalyticsParameters } from "@/platform/analytics";

export interface AnalyticsEvent {
  name: string;
  parameters: AnalyticsParameters;
}

/** The function is async so that even a missing event rejects the promise instead of throwing. */
export const logEvent = async ({ name, parameters }: AnalyticsEvent): Promise<void> =>
  analytics.logEvent(name, parameters);

/** Logs an event that the server sent with a banner or a link; one that is absent or incomplete is left out. */
export async function bannerLogEvent(event: unknown): Promise<void> {
  if (!isObject(event)) return;
  const { name, parameters } = event;
  if (typeof name === "string" && name && isObject(parameters)) await logEvent({ name, parameters });
}
