export interface QRReader {
  /** The texts of all QR codes in a picture. It rejects when the bytes are no picture. */
  read(base64: string): Promise<string[]>;
}
