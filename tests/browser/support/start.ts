import { type Browser, type BrowserContextOptions, chromium, type Page } from "playwright-core";

import { startSimulator } from "../../../simulator/server";
import { findShell } from "../../../tools/chromium.mjs";
import { installClock, shareDate } from "./clock";
import { followRequests, quiet, until } from "./traffic";

const QUIET = [
  "--disable-background-networking",
  "--disable-component-update",
  "--disable-sync",
  // The application opens shops and help centres in new tabs, which stay empty.
  "--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost",
];

/** Screens are looked at in these window sizes. */
const SIZES = {
  small: { width: 320, height: 568 },
  phone: { width: 390, height: 844 },
  tablet: { width: 820, height: 1180 },
  desktop: { width: 1440, height: 900 },
} as const;

export interface Options {
  world?: "family" | "newcomer" | "guest" | "crowd";
  os?: "android" | "ios";
  theme?: "light" | "dark";
  lang?: "en" | "ja";
  size?: keyof typeof SIZES;
  /** With this, the page acts as a phone's browser, with a finger instead of a mouse. */
  touch?: boolean;
  timezoneId?: string;
  /** With this, the application stays on the welcome screen. */
  signedOut?: boolean;
  /** The page gets a clock that runs by itself and can be put forward. */
  clock?: boolean;
  context?: BrowserContextOptions;
}

interface Household {
  name: string;
  email: string;
  token: string;
  link: string;
}

/** People and checks outside this repository use the same panel API. */
export function panelOf(url: string) {
  const send = async (path: string, body?: unknown) => {
    const reply = await fetch(`${url}/panel/api/${path}`, {
      method: body === undefined ? "GET" : "POST",
      headers: { "content-type": "application/json" },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!reply.ok) throw new Error(`the panel refused ${path}: ${reply.status} ${await reply.text()}`);
    const text = await reply.text();
    return text ? JSON.parse(text) : undefined;
  };
  return {
    world: (name: string): Promise<Household> => send("world", { name }),
    mails: (): Promise<{ to: string; subject: string; link: string }[]> => send("mails"),
    requests: (): Promise<
      { method: string; path: string; query: unknown; headers: unknown; body: unknown; status: number }[]
    > => send("requests"),
    event: (event: object) => send("events", event),
    fault: (fault: {
      method: string;
      path: string;
      status?: number;
      body?: unknown;
      delay?: number;
      drop?: boolean;
      times?: number;
    }) => send("faults", fault),
    stream: (change: { ack?: "normal" | "none" | "early"; cut?: "close" | "freeze" }) =>
      send("stream", change),
    household: (changes: object) => send("household", changes),
    phone: (change?: object) => send("phone", change),
    hubs: (): Promise<Record<string, string>[]> => send("hubs"),
    reading: (reading: { device?: string; metric: string; val: number }) => send("reading", reading),
    news: () => send("news", {}),
    /** Counts the applications that listen to the event stream. */
    listeners: async (): Promise<number> => (await send("events", { type: "ping" })).connections,
  };
}

let browser: Promise<Browser> | undefined;

const launch = () =>
  (browser ??= findShell().then((executablePath) => chromium.launch({ executablePath, args: QUIET })));

/** Each start gets its own simulator and page, signed in to a household unless asked otherwise. */
export async function start(options: Options = {}) {
  const simulator = await startSimulator({ port: 0, compresses: false });
  const panel = panelOf(simulator.url);
  const household = await panel.world(options.world ?? "family");
  const context = await (
    await launch()
  ).newContext({
    viewport: SIZES[options.size ?? "phone"],
    locale: "en-US",
    timezoneId: options.timezoneId ?? "Asia/Tokyo",
    permissions: ["clipboard-read", "clipboard-write"],
    isMobile: options.touch,
    hasTouch: options.touch,
    ...options.context,
  });
  await shareDate(context);
  if (options.clock) await installClock(context);
  const page = await context.newPage();
  followRequests(page);
  if (process.env.SHOTS) (await import("./shots")).takeShots(page);

  /** Opens a path of the application with this test's language, theme and system. */
  const open = (path = "/") => {
    const address = new URL(path, simulator.url);
    // Pictures are taken in both themes, so the application follows the phone.
    const { os, theme = process.env.SHOTS && "device_settings", lang } = options;
    for (const [key, value] of Object.entries({ os, theme, lang }))
      if (value) address.searchParams.set(key, value);
    return page.goto(address.href);
  };

  /** Waits for the end of the start-up, whose requests would take the faults that are meant for later ones. */
  async function startUp(load: () => Promise<unknown>) {
    await Promise.all([page.waitForResponse(/\/1\/homes\/[^/]+\/energy$/, { timeout: 60_000 }), load()]);
    // In a home without hubs the set-up opens over the welcome text, sooner or later.
    await page
      .getByRole("tab", { name: /Control|コントロール/ })
      .or(page.getByText(/Whenever|準備ができたら/))
      .first()
      .waitFor({ state: "attached" });
    await until("the event stream", async () => (await panel.listeners()) > 0);
    await until("the phone's line to the panel", async () => (await panel.phone({})).pages > 0);
    await quiet(page);
  }

  /** A screen that is closing steps back in the page's history, which cancels a reload that has just begun. */
  const reload = () => page.reload().catch(() => page.reload());

  if (options.signedOut) await open();
  else await startUp(() => open(household.link));

  return {
    page: page as Page,
    context,
    simulator,
    panel,
    household,
    open,
    restart: () => startUp(reload),
    async close() {
      await context.close();
      await simulator.close();
    },
  };
}

export type App = Awaited<ReturnType<typeof start>>;
