import { MyError } from "@/api/errors";

import { aesDecrypt, aesEncrypt, calcCheckSum } from "./crypto";
import {
  type BlufiFrame,
  BlufiFrameControl,
  has,
  hasChecksum,
  isFragment,
  readLittleEndian,
  toLittleEndian,
} from "./frame";

/**
 * The forms differ in what checksum and cipher cover in a fragment. The published protocol includes the two
 * bytes of the total length; some hubs in the field leave them out.
 */
export type FragmentForm = "published" | "contentOnly";

const isEncrypted = (frame: BlufiFrame) => has(frame, BlufiFrameControl.FrameIsEncrypted);

const coversLength = (frame: BlufiFrame, form: FragmentForm) => form === "published" && isFragment(frame);

const covered = (frame: BlufiFrame, form: FragmentForm) =>
  coversLength(frame, form)
    ? Uint8Array.of(...toLittleEndian(frame.totalContentLength), ...frame.data)
    : frame.data;

const withCovered = (frame: BlufiFrame, form: FragmentForm, bytes: Uint8Array): BlufiFrame =>
  coversLength(frame, form)
    ? { ...frame, totalContentLength: readLittleEndian(bytes, 0), data: bytes.slice(2) }
    : { ...frame, data: bytes };

/** Adds the checksum and encrypts, as far as the frame's control bits ask for it. */
export function seal(frame: BlufiFrame, form: FragmentForm, key: Uint8Array | undefined): BlufiFrame {
  const plain = covered(frame, form);
  const summed = hasChecksum(frame)
    ? { ...frame, checkSum: calcCheckSum(frame.sequenceNumber, plain) }
    : frame;
  if (!isEncrypted(frame)) return summed;
  if (!key) throw new MyError("hexSecretKey is nesesarry but not set");
  return withCovered(summed, form, aesEncrypt(plain, key, frame.sequenceNumber));
}

/**
 * Decrypts a frame from the hub, or returns undefined if the key is missing. The checksum is only used to
 * detect that the hub speaks the published form of fragments.
 */
export function unseal(
  frame: BlufiFrame,
  known: FragmentForm,
  key: Uint8Array | undefined,
): { frame: BlufiFrame; form: FragmentForm } | undefined {
  if (isEncrypted(frame) && !key) return undefined;
  const read = (form: FragmentForm) =>
    key && isEncrypted(frame)
      ? withCovered(frame, form, aesDecrypt(covered(frame, form), key, frame.sequenceNumber))
      : frame;
  if (!isFragment(frame) || !hasChecksum(frame)) return { frame: read(known), form: known };
  const published = read("published");
  const fits = calcCheckSum(frame.sequenceNumber, covered(published, "published")) === frame.checkSum;
  return fits ? { frame: published, form: "published" } : { frame: read("contentOnly"), form: known };
}
