import { openTable } from "../database";
import { inTurn } from "../inTurn";
import type { SecureStorage, SecureStorageOptions } from "./contract";

export type { SecureStorage, SecureStorageOptions };

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const sealed = openTable<Sealed>("secure");
const keys = openTable<CryptoKey>("keys");

/** Encrypting takes a moment, and a later write must not overtake an earlier one. */
const run = inTurn();

/** The key is not extractable, so the browser keeps it without ever revealing it, even to this page. */
async function readKey(): Promise<CryptoKey> {
  const kept = await keys.get("secure");
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, [
    "encrypt",
    "decrypt",
  ]);
  // Another tab may have stored its key first, and then that one is used.
  return keys.putIfAbsent("secure", made);
}

const toPrefix = ({ service }: SecureStorageOptions) => `${service}:`;

export const secureStorage: SecureStorage = {
  getItem: (key, options) =>
    run(async () => {
      const record = await sealed.get(toPrefix(options) + key);
      if (!record) return null;
      const bytes = await crypto.subtle.decrypt(
        { name: "AES-GCM", iv: record.iv },
        await readKey(),
        record.data,
      );
      return new TextDecoder().decode(bytes);
    }),
  setItem: (key, value, options) =>
    run(async () => {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const bytes = new TextEncoder().encode(value);
      const data = await crypto.subtle.encrypt({ name: "AES-GCM", iv }, await readKey(), bytes);
      await sealed.put(toPrefix(options) + key, { iv, data });
    }),
  removeItem: (key, options) => run(() => sealed.delete(toPrefix(options) + key)),
  getAllKeys: (options) =>
    run(async () => {
      const prefix = toPrefix(options);
      return (await sealed.keys())
        .filter((key) => key.startsWith(prefix))
        .map((key) => key.slice(prefix.length));
    }),
};
