export interface SharedFile {
  title: string;
  /** The name includes the file's extension. */
  name: string;
  mimeType: string;
  base64: string;
  /** On an iPad the sheet points to this place. */
  anchor?: { x: number; y: number };
}

/** These calls open the system's share sheet. They do not reject when the user cancels it. */
export interface Share {
  shareText(content: { title: string; message: string }): Promise<void>;
  shareFile(file: SharedFile): Promise<void>;
}
