export interface SecureStorageOptions {
  /** Records of different services do not meet. */
  service: string;
}

/** Small secrets, encrypted by the phone. Writes land in the order of the calls. */
export interface SecureStorage {
  getItem(key: string, options: SecureStorageOptions): Promise<string | null>;
  setItem(key: string, value: string, options: SecureStorageOptions): Promise<void>;
  removeItem(key: string, options: SecureStorageOptions): Promise<void>;
  getAllKeys(options: SecureStorageOptions): Promise<string[]>;
}
