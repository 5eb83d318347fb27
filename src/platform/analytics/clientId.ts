import { storage } from "../storage";

const KEY = "analytics.client";

let clientId: Promise<string> | undefined;

async function readOrMake(): Promise<string> {
  const kept = await storage.getItem(KEY);
  if (kept) return kept;
  const made = `${Math.floor(Math.random() * 2 ** 31)}.${Math.floor(Date.now() / 1000)}`;
  await storage.setItem(KEY, made);
  return made;
}

/** Stands for this installation, so that its events can be told from another's. */
export const getClientId = (): Promise<string> => (clientId ??= readOrMake());
