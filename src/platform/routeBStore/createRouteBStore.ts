import type { RouteBCredential, RouteBStore, Vault } from "./contract";

export const KEY_PREFIX = "rba:";

const unsupported = () => Promise.reject(new Error("Not supported on this platform"));

export function createRouteBStore(os: "android" | "ios", vault: Vault, now: () => number): RouteBStore {
  const setValue: RouteBStore["setValue"] = (credential, key) => vault.write(KEY_PREFIX + key, credential);

  async function entries() {
    const pairs: Record<string, RouteBCredential> = {};
    for (const key of await vault.keys()) {
      const credential = key.startsWith(KEY_PREFIX) && key !== KEY_PREFIX && (await vault.read(key));
      if (credential) pairs[key.slice(KEY_PREFIX.length)] = credential;
    }
    return pairs;
  }

  async function getCredential() {
    const newest = Object.values(await entries()).at(-1);
    if (!newest) throw new Error("No credential is stored");
    return newest;
  }

  if (os === "ios") return { setValue, entries, saveCredential: unsupported, getCredential: unsupported };
  const saveCredential = (credential: RouteBCredential) => setValue(credential, String(now()));
  return { setValue: unsupported, entries: unsupported, saveCredential, getCredential };
}
