export interface QRReader {
  /** Resolves with the texts of all QR codes in a picture, and rejects when the bytes are not a picture. */
  read(base64: string): Promise<string[]>;
}
