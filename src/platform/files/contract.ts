export interface Files {
  /** Writes a file that lasts until the system clears its temporary files, and returns the file's address. */
  writeTemporary(name: string, base64: string, mimeType: string): Promise<string>;
}
