export interface Files {
  /** Keeps the bytes until the system clears its temporary files; answers the file's address. */
  writeTemporary(name: string, base64: string, mimeType: string): Promise<string>;
}
