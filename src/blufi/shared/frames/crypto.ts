/*
 * Derives a shared key by Diffie-Hellman exchange, encrypts and decrypts frame content with AES in
 * CFB mode, and computes the frame checksum. A key pair has to be created first; its private half
 * and the peer's public key then give the 16 bytes that the cipher takes as its key. No state is
 * kept between calls, so the caller passes the key and the sequence number each time.
 */
import { cfb } from "@noble/ciphers/aes.js";
import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex, hexToBytes } from "@noble/hashes/utils.js";

import { random } from "@/platform/random";

/** BluFi uses this prime for its Diffie-Hellman key exchange. */
export const PRIME = BigInt(
  "0xcf5cf5c38419a724957ff5dd323b9c45c3cdd261eb740f69aa94b8bb1a5c96409153bd76b24222d03274e4725a5406092e9e82e9135c643cae98132b0d95f7d6" +
    "5347c68afc1e677da90e51bbab5f5cf429c291b4ba39c6b2dc5e8c7231e46aa7728e87664532cdf547be20c9a3fa8342be6e34371a27c06f7dc0edddd2f86373",
);
export const GENERATOR = 2n;

const KEY_BYTES = 128;

/**
 * The extra 0 digit makes an empty array read as 0n, because BigInt("0x") throws.
 */
const toNumber = (bytes: Uint8Array) => BigInt(`0x0${bytesToHex(bytes)}`);

/** The high byte comes first, and there are no leading zero bytes. */
export function toBytes(number: bigint): Uint8Array {
  const digits = number.toString(16);
  return hexToBytes(digits.length % 2 ? `0${digits}` : digits);
}

function power(base: bigint, exponent: bigint): bigint {
  // Squares and multiplies from the highest bit down, with a reduction after each product to keep
  // the numbers small. Exponent 5 is 101 in binary, so the result runs through base, base^2 and
  // base^4 * base.
  let result = 1n;
  for (const bit of exponent.toString(2)) {
    result = (result * result) % PRIME;
    if (bit === "1") result = (result * base) % PRIME;
  }
  return result;
}

export function createDiffieHellmanKeyPair(): { privateKey: bigint; publicKey: Uint8Array } {
  const privateKey = toNumber(random.bytes(KEY_BYTES));
  // PRIME begins with the byte 0xcf, so roughly one draw in five lies above it and is repeated.
  if (privateKey > PRIME) return createDiffieHellmanKeyPair();
  return { privateKey, publicKey: toBytes(power(GENERATOR, privateKey)) };
}

/** The cipher's key is the MD5 hash of the shared secret, which is how the hub derives it. */
export const generateSecretKey = (privateKey: bigint, peerKey: Uint8Array): Uint8Array =>
  md5(toBytes(power(toNumber(peerKey), privateKey)));

function generateIV(sequenceNumber: number): Uint8Array {
  const iv = new Uint8Array(16);
  // The receiver rebuilds this IV from the sequence number in the frame header, so it is not
  // transmitted.
  iv[0] = sequenceNumber;
  return iv;
}

export const aesEncrypt = (plain: Uint8Array, key: Uint8Array, sequenceNumber: number): Uint8Array =>
  cfb(key, generateIV(sequenceNumber)).encrypt(plain);

export const aesDecrypt = (encrypted: Uint8Array, key: Uint8Array, sequenceNumber: number): Uint8Array =>
  cfb(key, generateIV(sequenceNumber)).decrypt(encrypted);

const CRC_TABLE = Uint16Array.from({ length: 256 }, (_, index) => {
  // Bits shifted beyond the 16th are cut off when the Uint16Array stores the entry: index 1 ends
  // as 0x11021 and is stored as 0x1021.
  let register = index << 8;
  for (let step = 0; step < 8; step += 1) register = (register << 1) ^ (register & 0x8000 ? 0x1021 : 0);
  return register;
});

/** The checksum is the variant CRC-16/GENIBUS. */
const crc16CCITT = (bytes: number[]) =>
  bytes.reduce((register, byte) => (CRC_TABLE[(register >> 8) ^ byte]! ^ (register << 8)) & 0xffff, 0xffff) ^
  0xffff;

/**
 * The sequence number and the length are summed ahead of the content. Both must fit in a byte,
 * since they help to index the 256 table entries.
 */
export const calcCheckSum = (sequenceNumber: number, plain: Uint8Array): number =>
  crc16CCITT([sequenceNumber, plain.length & 0xff, ...plain]);
