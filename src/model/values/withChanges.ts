/** A change may replace a record's data fields, but not its methods. */
export type Changes<T> = { [K in keyof T as T[K] extends (...args: never[]) => unknown ? never : K]?: T[K] };

/** The copy keeps the record's class and shares every untouched field with the original. */
export function withChanges<T extends object>(record: T, changes: Changes<T>): T {
  return Object.assign(Object.create(Object.getPrototypeOf(record)), record, changes);
}
