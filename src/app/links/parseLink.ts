/** An intent says what a link asks of the application. */
export type LinkIntent =
  | { kind: "login"; token: string }
  | { kind: "energySavingResult"; serialNumber: string }
  | { kind: "createAccount"; code: string }
  | { kind: "updateEmail"; code: string }
  | { kind: "alexaLink"; code: string; state: string }
  | { kind: "qrioAuth"; code: string; state: string }
  | { kind: "electricityForecast" }
  | { kind: "joinHome"; token: string }
  | { kind: "sharedAutomation"; id: string }
  | { kind: "zeelLink"; token: string }
  | { kind: "alexaToTavelo"; request: AlexaLinkRequest };

export interface AlexaLinkRequest {
  clientId: string;
  redirectUri: string;
  scope: string;
  state: string;
  responseType: string;
}

const SCHEME = "tavelo-ovra://";
const DEVELOPMENT_SCHEME = "tavelo-ovra-dev://";

/** A key that appears twice is ambiguous, so it counts as missing. */
function readQuery(text: string): (key: string) => string | undefined {
  const query = new URLSearchParams(text);
  return (key) => {
    const values = query.getAll(key);
    return values.length === 1 ? values[0] : undefined;
  };
}

const afterQuestionMark = (path: string): string => path.slice(path.indexOf("?") + 1 || path.length);

interface LinkForm {
  /**
   * A "web" form matches the path of an HTTPS link on our host. The others match the text after the scheme.
   */
  on: "web" | "scheme" | "anyScheme";
  path: RegExp;
  read(found: string[], path: string): LinkIntent | undefined;
}

const code =
  (kind: "createAccount" | "updateEmail") =>
  ([, value = ""]: string[]) => ({ kind, code: value });

/** The first form that matches decides. */
const FORMS: LinkForm[] = [
  { on: "web", path: /^\/launch(.*)$/s, read: ([, rest = ""]) => readLaunch(rest) },
  { on: "web", path: /^\/app\/2\/accounts\/emails\?code=([A-Za-z0-9]*)$/, read: code("createAccount") },
  { on: "scheme", path: /^app\/2\/accounts\/emails\/([A-Za-z0-9]*)$/, read: code("createAccount") },
  { on: "web", path: /^\/app\/2\/accounts\/me\/emails\?code=([A-Za-z0-9]*)$/, read: code("updateEmail") },
  { on: "scheme", path: /^app\/2\/accounts\/me\/emails\/([A-Za-z0-9]*)$/, read: code("updateEmail") },
  { on: "web", path: /^\/alexa\/link/, read: (_, path) => readAlexaLink(path) },
  { on: "anyScheme", path: /^app\/1\/qrio\?(.*)$/s, read: ([, query = ""]) => readQrio(query) },
  { on: "web", path: /^\/widget\/electricity\/forecast/, read: () => ({ kind: "electricityForecast" }) },
  {
    on: "scheme",
    path: /^app\/1\/invites\?token=([A-Za-z0-9]*)$/,
    read: ([, token = ""]) => ({ kind: "joinHome", token }),
  },
  {
    on: "web",
    path: /^\/app\/1\/invites\?token=([A-Za-z0-9]*)$/,
    read: ([, token = ""]) => ({ kind: "joinHome", token }),
  },
  {
    on: "web",
    path: /^\/app\/1\/shared_automations\?id=([A-Za-z0-9-]*)$/,
    read: ([, id = ""]) => ({ kind: "sharedAutomation", id }),
  },
  {
    on: "scheme",
    path: /^app\/1\/shared_automations\?id=([A-Za-z0-9-]*)$/,
    read: ([, id = ""]) => ({ kind: "sharedAutomation", id }),
  },
  {
    on: "web",
    path: /^\/zeel\/link\?token=([A-Za-z0-9-]*)$/,
    read: ([, token = ""]) => ({ kind: "zeelLink", token }),
  },
  { on: "web", path: /^\/app\/1\/alexa\/link_from_alexa/, read: (_, path) => readAlexaToTavelo(path) },
  {
    on: "web",
    path: /^\/app\/1\/emails\/([^/?#]+)\/?(?:[?#].*)?$/,
    read: ([, token = ""]) => readLogin(token),
  },
  {
    on: "anyScheme",
    path: /^app\/1\/emails\/([^/?#]+)\/?(?:[?#].*)?$/,
    read: ([, token = ""]) => readLogin(token),
  },
];

function readLogin(token: string): LinkIntent | undefined {
  try {
    return { kind: "login", token: decodeURIComponent(token) };
  } catch {
    return undefined;
  }
}

function readLaunch(rest: string): LinkIntent | undefined {
  const [, query] = /^\/energy_saving_result\?(.*)$/s.exec(rest) ?? [];
  const serialNumber = query && readQuery(query)("sn");
  return serialNumber ? { kind: "energySavingResult", serialNumber } : undefined;
}

function readAlexaLink(path: string): LinkIntent | undefined {
  const query = readQuery(afterQuestionMark(path));
  const [code, state] = [query("code"), query("state")];
  return code && state ? { kind: "alexaLink", code, state } : undefined;
}

function readQrio(text: string): LinkIntent {
  const query = readQuery(text);
  return { kind: "qrioAuth", code: query("code") ?? "", state: query("state") ?? "" };
}

function readAlexaToTavelo(path: string): LinkIntent | undefined {
  const query = readQuery(afterQuestionMark(path));
  const request = {
    clientId: query("client_id") ?? "",
    redirectUri: query("redirect_uri") ?? "",
    scope: query("scope") ?? "",
    state: query("state") ?? "",
    responseType: query("response_type") ?? "",
  };
  return Object.values(request).every(Boolean) ? { kind: "alexaToTavelo", request } : undefined;
}

/** Reads a link against the known forms; `linkHost` is the origin of the application's HTTPS links. */
export function parseLink(url: string, linkHost: string): LinkIntent | undefined {
  const places: [LinkForm["on"], string][] = [
    ["web", `${linkHost}/`],
    ["scheme", SCHEME],
    ["anyScheme", SCHEME],
    ["anyScheme", DEVELOPMENT_SCHEME],
  ];
  for (const form of FORMS)
    for (const [on, prefix] of places) {
      if (on !== form.on || !url.startsWith(prefix)) continue;
      const path = url.slice(on === "web" ? linkHost.length : prefix.length);
      const found = form.path.exec(path);
      if (found) return form.read(found, path);
    }
  return undefined;
}
