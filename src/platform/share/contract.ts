export interface SharedFile {
  title: string;
  /** With its ending. */
  name: string;
  mimeType: string;
  base64: string;
  /** Where the sheet points to on an iPad. */
  anchor?: { x: number; y: number };
}

/** The system's share sheet. A user who cancels it is no failure. */
export interface Share {
  shareText(content: { title: string; message: string }): Promise<void>;
  shareFile(file: SharedFile): Promise<void>;
}
