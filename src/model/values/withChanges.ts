/** The members of a record that a changed copy may replace. */
export type Changes<T> = { [K in keyof T as T[K] extends (...args: never[]) => unknown ? never : K]?: T[K] };

/** A changed copy of a record; it shares every untouched member with the first. */
export function withChanges<T extends object>(record: T, changes: Changes<T>): T {
  return Object.assign(Object.create(Object.getPrototypeOf(record)), record, changes);
}
