import { type Browser, type BrowserContextOptions, chromium, type Page } from "playwright-core";

import { startSimulator } from "../../../simulator/server";

const QUIET = ["--disable-background-networking", "--disable-component-update", "--disable-sync"];

/** The windows that screens are looked at in. */
const SIZES = {
  small: { width: 320, height: 568 },
  phone: { width: 390, height: 844 },
  tablet: { width: 820, height: 1180 },
  desktop: { width: 1440, height: 900 },
} as const;

interface Options {
  world?: "family" | "newcomer" | "guest" | "crowd";
  os?: "android" | "ios";
  theme?: "light" | "dark";
  lang?: "en" | "ja";
  size?: keyof typeof SIZES;
  /** As a phone's browser, with a finger instead of a mouse. */
  touch?: boolean;
  timezoneId?: string;
  /** Stays on the welcome screen. */
  signedOut?: boolean;
  context?: BrowserContextOptions;
}

interface Household {
  name: string;
  email: string;
  token: string;
  link: string;
}

/** The panel's API, as people and checks outside this repository use it, too. */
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
  };
}

let browser: Promise<Browser> | undefined;

const launch = () =>
  (browser ??= chromium.launch({
    executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium",
    args: QUIET,
  }));

/** A simulator and a page of its own, signed in to a household unless asked otherwise. */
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
    isMobile: options.touch,
    hasTouch: options.touch,
    ...options.context,
  });
  const page = await context.newPage();

  /** Opens a path of the application with this test's language, theme and system. */
  const open = (path = "/") => {
    const address = new URL(path, simulator.url);
    for (const key of ["os", "theme", "lang"] as const)
      if (options[key]) address.searchParams.set(key, options[key]);
    return page.goto(address.href);
  };

  if (options.signedOut) await open();
  else {
    await open(household.link);
    // In a home without hubs the set-up opens over the welcome text, sooner or later.
    await page
      .getByRole("tab", { name: /Control|コントロール/ })
      .or(page.getByText(/Whenever|準備ができたら/))
      .first()
      .waitFor({ state: "attached" });
  }

  return {
    page: page as Page,
    context,
    simulator,
    panel,
    household,
    open,
    async close() {
      await context.close();
      await simulator.close();
    },
  };
}

export type App = Awaited<ReturnType<typeof start>>;
