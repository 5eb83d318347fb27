export interface Clipboard {
  setString(text: string): Promise<void>;
  /** Empty when the clipboard holds no text, or the user refuses to let it be read. */
  getString(): Promise<string>;
}
