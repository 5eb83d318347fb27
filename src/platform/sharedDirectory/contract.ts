/** The directory that widgets and the watch read, on iPhones. */
export interface SharedDirectory {
  writeSyncedDirectory(name: string, text: string): Promise<void>;
}
