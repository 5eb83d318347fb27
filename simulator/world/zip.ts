/*
 * Builds a zip archive with a single entry in memory: the local header with the deflated text,
 * then the central directory, then the end record.
 */
import { crc32, deflateRawSync } from "node:zlib";

const VERSION = 20;
const UTF8_NAME = 0x800;
const DEFLATED = 8;
/** This encodes 1 January 1980, the format's first day. */
const DATE = 0x21;

/** Packs one text file into a zip archive. */
export function zipped(name: string, text: string): Uint8Array {
  const fileName = Buffer.from(name);
  const plain = Buffer.from(text);
  const packed = deflateRawSync(plain);

  // Both headers of the entry share these 26 bytes, so they are filled once. Bytes 6 and 24 stay
  // zero: the time and the length of the extra field.
  const common = Buffer.alloc(26);
  common.writeUInt16LE(VERSION, 0);
  common.writeUInt16LE(UTF8_NAME, 2);
  common.writeUInt16LE(DEFLATED, 4);
  common.writeUInt16LE(DATE, 8);
  common.writeUInt32LE(crc32(plain), 10);
  common.writeUInt32LE(packed.length, 14);
  common.writeUInt32LE(plain.length, 18);
  common.writeUInt16LE(fileName.length, 22);

  const local = Buffer.concat([Buffer.from("PK\x03\x04"), common, fileName, packed]);
  const directory = Buffer.concat([
    Buffer.from("PK\x01\x02"),
    Buffer.from([VERSION, 0]),
    common,
    Buffer.alloc(14),
    fileName,
  ]);
  const end = Buffer.alloc(18);
  end.writeUInt16LE(1, 4);
  end.writeUInt16LE(1, 6);
  end.writeUInt32LE(directory.length, 8);
  // The directory follows the local part directly, so that part's length is the directory's
  // offset.
  end.writeUInt32LE(local.length, 12);
  return Buffer.concat([local, directory, Buffer.from("PK\x05\x06"), end]);
}
