/** Key-value storage for records of any size. Writes land in the order of the calls. */
export interface Storage {
  getItem(key: string): Promise<string | null>;
  /** Completes once the record is kept. */
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}
