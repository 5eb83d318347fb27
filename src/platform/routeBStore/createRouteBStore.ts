import type { RouteBCredential, RouteBStore, Vault } from "./contract";

export function createRouteBStore(vault: Vault): RouteBStore {
  const prefixOf = (userId: string) => `${userId}.`;
  const keysOf = async (userId: string) =>
    (await vault.keys()).filter((key) => key.startsWith(prefixOf(userId)));

  return {
    setValue: (credential, key, userId) => vault.write(prefixOf(userId) + key, credential),
    async entries(userId) {
      const pairs: Record<string, RouteBCredential> = {};
      for (const key of await keysOf(userId)) {
        const credential = await vault.read(key);
        if (credential) pairs[key.slice(prefixOf(userId).length)] = credential;
      }
      return pairs;
    },
    async removeAll(userId) {
      for (const key of await keysOf(userId)) await vault.remove(key);
    },
  };
}
