import { openTable } from "../database";
import type { Storage } from "./contract";

export type { Storage };

/** The page's `localStorage` won't do: it ends at some five megabytes and stops the page while it writes. */
const table = openTable<string>("storage");

export const storage: Storage = {
  getItem: async (key) => (await table.get(key)) ?? null,
  setItem: (key, value) => table.put(key, value),
  removeItem: (key) => table.delete(key),
};
