import { bytesToHex, hexToBytes } from "@noble/hashes/utils.js";

interface QRCode<Key> {
  sk: Key & { productType: number; secretKey: string; productUuid: string };
  /** An owner has level 0, a manager level 1. */
  keyLevel: 0 | 1;
  productName: string;
}

export type SesameBotQRCode = QRCode<{ publicKey: string; userIndex: string }>;
export type Sesame5QRCode = QRCode<{ serverSecret: string; keyIndex: string }>;
export type SesameQRCode = SesameBotQRCode | Sesame5QRCode;

type Refusal =
  | "value not exist"
  | "key level not owner or manager"
  | "sk data is not enough"
  | "product type not match";

export type ParseResult<Code> = { result: "success"; qrcode: Code } | { result: Refusal };

/**
 * A layout describes the bytes of one family's key after the product type and the secret key. The UUID comes
 * last.
 */
interface Layout<Key> {
  productTypes: number[];
  length: number;
  read(hex: (first: number, last: number) => string): Key;
}

const BASE64 = /^([A-Za-z0-9+/]{4})*([A-Za-z0-9+/]{2}(==)?|[A-Za-z0-9+/]{3}=?)?$/;

/** The error is shown and reported, so it never quotes the text, which is the key to a door. */
function decodeKey(text: string): Uint8Array {
  if (!BASE64.test(text)) throw new Error("The key is not valid base64");
  return Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
}

const toUuid = (hex: string) => hex.toUpperCase().replace(/^(.{8})(.{4})(.{4})(.{4})/, "$1-$2-$3-$4-");

function parse<Key>(text: string, layout: Layout<Key>): ParseResult<QRCode<Key>> {
  const query = new URLSearchParams(text);
  const [productName, level, key] = [query.get("n"), query.get("l"), query.get("sk")];
  if (productName === null || level === null) return { result: "value not exist" };
  const keyLevel = Number.parseInt(level, 10);
  if (keyLevel !== 0 && keyLevel !== 1) return { result: "key level not owner or manager" };
  if (key === null) return { result: "value not exist" };

  // Reading the query has turned each plus sign of the base64 text into a blank.
  const bytes = decodeKey(key.replaceAll(" ", "+"));
  const [productType] = bytes;
  if (productType === undefined) return { result: "sk data is not enough" };
  if (!layout.productTypes.includes(productType)) return { result: "product type not match" };
  if (bytes.length < layout.length) return { result: "sk data is not enough" };

  const hex = (first: number, last: number) => bytesToHex(bytes.subarray(first, last + 1));
  const productUuid = toUuid(hex(layout.length - 16, layout.length - 1));
  const sk = { productType, secretKey: hex(1, 16), ...layout.read(hex), productUuid };
  return { result: "success", qrcode: { sk, keyLevel, productName } };
}

export const readSesameBotQRCodeAndGetInformation = (text: string): ParseResult<SesameBotQRCode> =>
  parse(text, {
    productTypes: [2],
    length: 99,
    read: (hex) => ({ publicKey: hex(17, 80), userIndex: hex(81, 82) }),
  });

export const readSesame5QRCodeAndGetInformation = (text: string): ParseResult<Sesame5QRCode> =>
  parse(text, {
    productTypes: [5, 7],
    length: 39,
    read: (hex) => ({ serverSecret: hex(17, 20), keyIndex: hex(21, 22) }),
  });

/** A SESAME device advertises itself under its UUID in unpadded base64. */
export const uuidStringToBase64 = (uuid: string): string =>
  btoa(String.fromCharCode(...hexToBytes(uuid.replaceAll("-", "")))).replaceAll("=", "");
