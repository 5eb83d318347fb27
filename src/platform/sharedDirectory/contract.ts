/** On an iPhone, widgets and the watch read this directory. */
export interface SharedDirectory {
  writeSyncedDirectory(name: string, text: string): Promise<void>;
}
