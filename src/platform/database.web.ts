const NAME = "tavelo";
const TABLES = ["storage", "secure", "keys"] as const;

export interface Table<Value> {
  get(key: string): Promise<Value | undefined>;
  put(key: string, value: Value): Promise<void>;
  /** Stores the value unless the key already has one, and returns whichever value is then stored. */
  putIfAbsent(key: string, value: Value): Promise<Value>;
  delete(key: string): Promise<void>;
  keys(): Promise<string[]>;
}

let database: Promise<IDBDatabase> | undefined;

const open = () =>
  (database ??= new Promise((resolve, reject) => {
    const request = indexedDB.open(NAME, 1);
    request.onupgradeneeded = () => TABLES.forEach((table) => request.result.createObjectStore(table));
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error("The browser keeps no data"));
  }));

/** The browser carries out the transactions of one table in the order in which they were made. */
async function transact<Result>(
  table: string,
  mode: IDBTransactionMode,
  step: (store: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  const transaction = (await open()).transaction(table, mode, { durability: "strict" });
  const request = step(transaction.objectStore(table));
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error ?? new Error("The browser refused to keep data"));
  });
}

const inDatabase = <Value>(table: string): Table<Value> => ({
  get: (key) => transact<Value | undefined>(table, "readonly", (store) => store.get(key)),
  async put(key, value) {
    await transact(table, "readwrite", (store) => {
      const request = store.put(value, key);
      // Without an explicit commit the browser waits for this page, which may have been closed by then.
      store.transaction.commit();
      return request;
    });
  },
  async putIfAbsent(key, value) {
    return transact<Value>(table, "readwrite", (store) => {
      const kept = store.get(key);
      kept.onsuccess = () => {
        if (kept.result === undefined) store.put(value, key);
      };
      return kept;
    }).then((kept) => kept ?? value);
  },
  async delete(key) {
    await transact(table, "readwrite", (store) => store.delete(key));
  },
  async keys() {
    return (await transact(table, "readonly", (store) => store.getAllKeys())).map(String);
  },
});

/** Without a browser (in unit tests and measurements) the values are kept for as long as the process lives. */
function inMemory<Value>(): Table<Value> {
  const values = new Map<string, Value>();
  return {
    get: async (key) => values.get(key),
    async put(key, value) {
      values.set(key, value);
    },
    async putIfAbsent(key, value) {
      if (!values.has(key)) values.set(key, value);
      return values.get(key) ?? value;
    },
    async delete(key) {
      values.delete(key);
    },
    keys: async () => [...values.keys()],
  };
}

export const openTable = <Value>(table: (typeof TABLES)[number]): Table<Value> =>
  globalThis.indexedDB ? inDatabase(table) : inMemory();
