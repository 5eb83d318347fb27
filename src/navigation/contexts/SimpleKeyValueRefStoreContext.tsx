/*
 * Gives the screens below the provider a shared map of values under fixed keys. A reader must ask
 * for the value when it needs it, since a change notifies nobody.
 */
import { createContext, type ReactNode, useContext, useState } from "react";

export const SimpleKeyValueRefStoreContextKey = {
  SuppressAutomationsScreenInitialLoading: "SuppressAutomationsScreenInitialLoading",
} as const;

type Key = (typeof SimpleKeyValueRefStoreContextKey)[keyof typeof SimpleKeyValueRefStoreContextKey];

interface KeyValueStore {
  setKeyValue: (key: Key, value: unknown) => void;
  getValueForKey: (key: Key) => unknown;
}

/** Screens leave hints for one another here. Writing one causes no render. */
const SimpleKeyValueRefStoreContext = createContext<KeyValueStore>({
  // Without a provider above, writes are dropped and reads give undefined.
  setKeyValue: () => {},
  getValueForKey: () => undefined,
});

export const useSimpleKeyValueRefStoreContext = () => useContext(SimpleKeyValueRefStoreContext);

function createKeyValueStore(): KeyValueStore {
  const values = new Map<Key, unknown>();
  return {
    setKeyValue: (key, value) => void values.set(key, value),
    getValueForKey: (key) => values.get(key),
  };
}

export function SimpleKeyValueRefStoreContextProvider({ children }: { children: ReactNode }) {
  // The function itself is passed, not its result, so React creates the map on mounting and keeps
  // it until the provider unmounts.
  const [values] = useState(createKeyValueStore);
  return <SimpleKeyValueRefStoreContext value={values}>{children}</SimpleKeyValueRefStoreContext>;
}
