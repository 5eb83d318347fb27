import type { App } from "./start";
import { alerted } from "./steps";

type Cloud = Pick<App, "simulator" | "household">;

/** Asks the cloud directly, as the household's user. With a body it is a POST, of a form or else of JSON. */
export function askCloud({ simulator, household }: Cloud, path: string, body?: URLSearchParams | object) {
  const isJson = body !== undefined && !(body instanceof URLSearchParams);
  return fetch(`${simulator.url}/api${path}`, {
    method: body ? "POST" : "GET",
    headers: {
      authorization: `Bearer ${household.token}`,
      ...(isJson && { "content-type": "application/json" }),
    },
    body: isJson ? JSON.stringify(body) : (body as URLSearchParams | undefined),
  });
}

/** Changes something behind the application's back, as another member of the family may at any time. */
export async function changeElsewhere(cloud: Cloud, path: string, form: Record<string, string> = {}) {
  const reply = await askCloud(cloud, path, new URLSearchParams(form));
  if (!reply.ok) throw new Error(`the cloud refused ${path}: ${reply.status}`);
  return reply;
}

/** Gives what the cloud answers now. */
export const stored = async (cloud: Cloud, path: string) => (await askCloud(cloud, path)).json();

/** Lets the cloud refuse the next request like "POST /1/scenes", or the next few, with the words "Not now". */
export function refuseNext(panel: App["panel"], request: string, times = 1) {
  const [method = "", path = ""] = request.split(" ");
  return panel.fault({ method, path, status: 400, body: { code: 1, message: "Not now" }, times });
}

/** Lets the cloud refuse the request that `act` causes, and confirms the alert. */
export async function refused(
  { page, panel }: App,
  request: string,
  act: () => Promise<unknown>,
  times?: number,
) {
  await refuseNext(panel, request, times);
  await act();
  await alerted(page, "Not now");
}
