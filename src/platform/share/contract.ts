export interface SharedFile {
  title: string;
  /** The name includes the file's extension. */
  name: string;
  mimeType: string;
  base64: string;
  /** On an iPad the sheet points to this place. */
  anchor?: { x: number; y: number };
}

/** The system's share sheet. A user who cancels it is no failure. */
export interface Share {
  shareText(content: { title: string; message: string }): Promise<void>;
  shareFile(file: SharedFile): Promise<void>;
}
