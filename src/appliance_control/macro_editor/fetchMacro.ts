import { MyError } from "@/api/errors";
import { settings } from "@/api/settings";
import { i18n, type TextKey } from "@/i18n";
import { clock } from "@/platform/clock";

const EditBlePrivateButtonViewMaxUrlLength = 1024;
const MAX_MACRO_LENGTH = 40_960;
const FETCH_TIMEOUT = 30_000;

const complaint = (key: TextKey, values?: Record<string, string>) => new MyError(i18n.t(key, values));

function parse(address: string): URL {
  try {
    return new URL(address);
  } catch {
    throw complaint("PUBLIC GITHUB URL does not look like URL");
  }
}

/** Turns the address of a file's page into that of its raw text. Errors carry a message for the user. */
export function toRawAddress(address: string): string {
  if (address === "") throw complaint("PUBLIC GITHUB URL must not be empty");
  if (address.length > EditBlePrivateButtonViewMaxUrlLength) throw complaint("PUBLIC GITHUB URL is too long");
  const { protocol, hostname, port, pathname, search, hash } = parse(address);
  if (protocol !== "https:")
    throw complaint("PUBLIC GITHUB URL protocol must be https, but it is {{protocol}}.", { protocol });
  const host = new URL(settings.hosts.macroPages).hostname;
  if (hostname !== host)
    throw complaint("PUBLIC GITHUB URL hostname must be {{host}}, but it is {{hostname}}.", {
      host,
      hostname,
    });
  const parts = pathname.split("/");
  if (parts.length < 6) throw complaint("PUBLIC GITHUB URL paths are incorrect");

  // A page's path reads owner, repository, "blob", branch and file; a folder may have the name "blob", too.
  const segments = parts.filter(Boolean).filter((segment, index) => index !== 2 || segment !== "blob");
  const raw = new URL(settings.hosts.macroTexts);
  const origin = port ? `${raw.protocol}//${raw.hostname}:${port}` : raw.origin;
  return `${origin}${raw.pathname.replace(/\/$/, "")}/${segments.join("/")}${search}${hash}`;
}

/** This bypasses the REST client, whose headers would give the token to a foreign host. */
async function fetchText(address: string): Promise<string> {
  const abort = new AbortController();
  const cancelTimeout = clock.after(FETCH_TIMEOUT, () => abort.abort());
  try {
    const reply = await fetch(address, { signal: abort.signal, credentials: "omit" }).catch(() => undefined);
    // An error page must never be taken for the macro.
    const text = reply?.ok ? await reply.text() : undefined;
    // After the time-out, Android hands over what has arrived.
    if (text !== undefined && !abort.signal.aborted) return text;
    throw new Error([i18n.t("Network Error"), reply && `HTTP ${reply.status}`].filter(Boolean).join("\n"));
  } finally {
    cancelTimeout();
  }
}

export async function validateGithubUrlThenFetchMacro(address: string): Promise<string> {
  const macro = await fetchText(toRawAddress(address));
  if (macro.length > MAX_MACRO_LENGTH) throw complaint("macro size exceeds 40kb");
  return macro;
}
