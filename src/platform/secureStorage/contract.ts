export interface SecureStorageOptions {
  /** Each service has its own set of keys. */
  service: string;
}

/** The phone encrypts these small secrets. Writes land in the order of the calls. */
export interface SecureStorage {
  getItem(key: string, options: SecureStorageOptions): Promise<string | null>;
  setItem(key: string, value: string, options: SecureStorageOptions): Promise<void>;
  removeItem(key: string, options: SecureStorageOptions): Promise<void>;
  getAllKeys(options: SecureStorageOptions): Promise<string[]>;
}
