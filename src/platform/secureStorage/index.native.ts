import * as SecureStore from "expo-secure-store";

import { inTurn } from "../inTurn";
import type { SecureStorage, SecureStorageOptions } from "./contract";

export type { SecureStorage, SecureStorageOptions };

const run = inTurn();

/** The phone's secure store cannot list its keys, so the list is kept in a record of its own. */
const KEYS = "keys";

const toStoreOptions = ({ service }: SecureStorageOptions): SecureStore.SecureStoreOptions => ({
  keychainService: service,
  // Background tasks read the login while the phone is locked.
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK,
});

async function readKeys(options: SecureStorageOptions): Promise<string[]> {
  const text = await SecureStore.getItemAsync(KEYS, toStoreOptions(options));
  return text ? (JSON.parse(text) as string[]) : [];
}

const writeKeys = (keys: string[], options: SecureStorageOptions) =>
  SecureStore.setItemAsync(KEYS, JSON.stringify(keys), toStoreOptions(options));

export const secureStorage: SecureStorage = {
  getItem: (key, options) => run(() => SecureStore.getItemAsync(key, toStoreOptions(options))),
  setItem: (key, value, options) =>
    run(async () => {
      await SecureStore.setItemAsync(key, value, toStoreOptions(options));
      const keys = await readKeys(options);
      if (!keys.includes(key)) await writeKeys([...keys, key], options);
    }),
  removeItem: (key, options) =>
    run(async () => {
      await SecureStore.deleteItemAsync(key, toStoreOptions(options));
      const keys = await readKeys(options);
      await writeKeys(
        keys.filter((other) => other !== key),
        options,
      );
    }),
  getAllKeys: (options) => run(() => readKeys(options)),
};
