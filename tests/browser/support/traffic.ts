import { setTimeout as wait } from "node:timers/promises";

import type { Page, Request, Route, WebSocket } from "playwright-core";

const PATIENCE = 60_000;

/** Asks again and again until the answer is yes. */
export async function until(awaited: string, isTrue: () => Promise<boolean> | boolean): Promise<void> {
  const end = performance.now() + PATIENCE;
  while (!(await isTrue())) {
    if (performance.now() > end) throw new Error(`waited in vain for ${awaited}`);
    await wait(20);
  }
}

const underWay = new WeakMap<Page, Set<Request | WebSocket>>();

/** Over Bluetooth each question to a hub has a number, which its answer repeats. */
function followQuestions(socket: WebSocket, requests: Set<Request | WebSocket>): void {
  const questions = new Set<number>();
  const numberOf = ({ payload }: { payload: string | Buffer }) => JSON.parse(String(payload)).question;
  socket.on("framesent", (frame) => {
    questions.add(numberOf(frame));
    requests.add(socket);
  });
  socket.on("framereceived", (frame) => {
    questions.delete(numberOf(frame));
    if (questions.size === 0) requests.delete(socket);
  });
  socket.on("close", () => requests.delete(socket));
}

/** Keeps track of what the page is asking of the cloud or a hub. */
export function followRequests(page: Page): void {
  const requests = new Set<Request | WebSocket>();
  underWay.set(page, requests);
  page.on("request", (request) => {
    if (request.isNavigationRequest()) requests.clear();
    else if (/^\/(api|hub|status-page)\//.test(new URL(request.url()).pathname)) requests.add(request);
  });
  page.on("requestfinished", (request) => requests.delete(request));
  page.on("requestfailed", (request) => requests.delete(request));
  page.on("websocket", (socket) => {
    if (socket.url().endsWith("/hub/air")) followQuestions(socket, requests);
  });
}

const nextFrame = (page: Page) => page.evaluate(() => new Promise(requestAnimationFrame));

/** Waits until the page has had all its answers, and has asked nothing new because of them. */
export const quiet = (page: Page) =>
  until("the end of all requests", async () => {
    if (underWay.get(page)?.size) return false;
    await nextFrame(page);
    return !underWay.get(page)?.size;
  });

// oxlint-disable-next-line typescript/no-explicit-any -- Answers are changed at any depth.
export type Reply = any;

async function fetchAnswer(route: Route, change?: (reply: Reply) => void) {
  const response = await route.fetch();
  if (!change) return { response };
  const json: Reply = await response.json();
  change(json);
  return { response, json };
}

/** The page gets every answer from this address in a changed form. */
export const changeAnswers = (page: Page, address: string, change: (reply: Reply) => void) =>
  page.route(address, async (route) => route.fulfill(await fetchAnswer(route, change)));

/** The next such write is carried out, but its answer never arrives. */
export function loseAnswer(page: Page, address: string) {
  let isLost = false;
  return page.route(address, async (route) => {
    if (isLost || route.request().method() === "GET") return route.fallback();
    isLost = true;
    await route.fetch();
    await route.abort();
  });
}

/** The phone enters a lift: the next such request is carried out, but then its answer and the network are gone. */
export const loseNetwork = (page: Page, address: string) =>
  page.route(
    address,
    async (route) => {
      await route.fetch();
      await page.context().setOffline(true);
      await route.abort();
    },
    { times: 1 },
  );

/** Keeps the answer to the next such request from the page, until the returned function is called. */
export async function holdAnswer(page: Page, address: string, change?: (reply: Reply) => void) {
  let release = () => {};
  let isTaken = false;
  const released = new Promise<void>((resolve) => (release = resolve));
  // The route stays, because the browser lets go of every held request when the last route is removed.
  await page.route(address, async (route) => {
    if (isTaken) return route.fallback();
    isTaken = true;
    const answer = await fetchAnswer(route, change);
    await released;
    await route.fulfill(answer);
  });
  return release;
}
