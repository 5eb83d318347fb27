import { openTable } from "../database";
import type { Storage } from "./contract";

export type { Storage };

/**
 * IndexedDB is used because `localStorage` holds only about five megabytes and blocks the page while it
 * writes.
 */
const table = openTable<string>("storage");

export const storage: Storage = {
  getItem: async (key) => (await table.get(key)) ?? null,
  setItem: (key, value) => table.put(key, value),
  removeItem: (key) => table.delete(key),
};
