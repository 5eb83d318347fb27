/** This key-value storage takes records of any size. Writes land in the order of the calls. */
export interface Storage {
  getItem(key: string): Promise<string | null>;
  /** The promise resolves once the record is stored. */
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}
