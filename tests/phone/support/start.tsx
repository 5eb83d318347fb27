import { render } from "@testing-library/react-native/pure";
import { AppRegistry, Linking } from "react-native";

import { pause, until } from "./screen";

export interface SentRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number;
}

/** Calls the simulator's panel, as in `panel("faults", {…})`. Without a body it sends a GET. */
export async function panel(path: string, body?: object) {
  const reply = await machine.fetch(`${machine.url}/panel/api/${path}`, {
    method: body ? "POST" : "GET",
    headers: { "content-type": "application/json" },
    body: body && JSON.stringify(body),
  });
  const text = await reply.text();
  if (!reply.ok) throw new Error(`The panel refused ${path}: ${reply.status} ${text}`);
  return text ? JSON.parse(text) : undefined;
}

/** Lists the application's requests whose paths end with `pathEnd`. */
export async function requests(pathEnd = ""): Promise<SentRequest[]> {
  const all: SentRequest[] = await panel("requests");
  return all.filter(({ path }) => path.endsWith(pathEnd));
}

/** Waits for an answered request to such a path, and gives the newest. */
export const sent = (pathEnd: string, method = "POST") =>
  until(
    async () => (await requests(pathEnd)).findLast((request) => request.method === method && request.status),
    `${method} ${pathEnd}`,
  );

/** Keeps what the application sends on the phone until the returned function is called. */
export function holdRequests(): () => void {
  const { fetch } = globalThis;
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  globalThis.fetch = (...given) => released.then(() => fetch(...given));
  return () => {
    globalThis.fetch = fetch;
    release();
  };
}

/** Runs the real entry file and draws what it registered. A test file is one process: it launches once. */
export function launch(): void {
  const register = jest.spyOn(AppRegistry, "registerComponent");
  require("../../../index");
  const Root = register.mock.lastCall![1]();
  render(<Root />);
}

export function openLink(url: string): void {
  for (const [, listener] of jest.mocked(Linking.addEventListener).mock.calls) listener({ url });
}

/** Waits until no request is under way and no new one comes. */
export async function settle(): Promise<void> {
  let count = -1;
  await until(async () => {
    await pause(200);
    const all = await requests();
    const isCalm = all.length === count && all.every(({ status }) => status);
    count = all.length;
    return isCalm;
  }, "the last request");
}

/** Opens a login link. The sign-in ends by going to the Control tab once more, after its last request. */
export async function signIn(link: string): Promise<void> {
  openLink(link);
  await sent("/3/dashboard", "GET");
  await settle();
}

/** Launches the application and signs in to a household. `prepare` changes that household first. */
export async function start({ world = "family", prepare = async () => {} } = {}) {
  const household: { email: string; token: string; link: string } = await panel("world", { name: world });
  await prepare();
  launch();
  // The link comes before the first screen.
  await signIn(household.link);
  return household;
}
