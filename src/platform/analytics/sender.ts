import type { AnalyticsParameters } from "./contract";

const COLLECTOR = "https://www.google-analytics.com/mp/collect";

export interface AnalyticsEvent {
  name: string;
  parameters: AnalyticsParameters;
  userId: string | undefined;
}

/** Sends events with a key; without one it says so once and drops them. */
export function makeSender(getClientId: () => Promise<string>) {
  let key: string | undefined;
  let toldSo = false;

  return {
    start(given: string | undefined) {
      key = given;
    },
    async send({ name, parameters, userId }: AnalyticsEvent): Promise<void> {
      if (!key) {
        if (!toldSo) console.info("No analytics key is set: events stay on this phone.");
        toldSo = true;
        return;
      }
      const [measurementId = "", secret = ""] = key.split(":");
      const query = new URLSearchParams({ measurement_id: measurementId, api_secret: secret });
      const reply = await fetch(`${COLLECTOR}?${query.toString()}`, {
        method: "POST",
        body: JSON.stringify({
          client_id: await getClientId(),
          user_id: userId,
          events: [{ name, params: parameters }],
        }),
      });
      if (!reply.ok) throw new Error(`The analytics service answered ${reply.status}`);
    },
  };
}
