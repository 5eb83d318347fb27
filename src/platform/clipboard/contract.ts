export interface Clipboard {
  setString(text: string): Promise<void>;
  /** The text is empty when the clipboard holds none, or the user refuses to let it be read. */
  getString(): Promise<string>;
}
