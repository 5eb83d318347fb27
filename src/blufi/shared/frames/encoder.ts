import { type BlufiFrame, BlufiFrameControl, type BlufiType, following } from "./frame";
import { type FragmentForm, seal } from "./sealing";

interface OutgoingMessage {
  type: BlufiType;
  subtype: number;
  /** These are bits of `BlufiFrameControl`. The encoder sets the fragment bit itself. */
  options: number;
  content: Uint8Array;
}

interface Line {
  firstSequenceNumber: number;
  /** No frame is larger than this many bytes. */
  mtu: number;
  key?: Uint8Array;
  form: FragmentForm;
}

/** The overhead counts header, total length and checksum. A frame that has fewer of them carries no more content. */
const OVERHEAD = 8;
const LEAST_CONTENT = 6;

function encode({ type, subtype, options, content }: OutgoingMessage, line: Line): BlufiFrame[] {
  const room = line.mtu - OVERHEAD;
  if (room < LEAST_CONTENT) {
    console.log("len < minLength");
    return [];
  }
  return Array.from({ length: Math.max(1, Math.ceil(content.length / room)) }, (_, index) => {
    const rest = content.subarray(index * room);
    const isLast = rest.length <= room;
    const frame = {
      type,
      subtype,
      frameControl: (options & 0x0f) | (isLast ? 0 : BlufiFrameControl.ThereAreSubsequentDataFragments),
      sequenceNumber: following(line.firstSequenceNumber, index),
      dataLength: isLast ? rest.length : room + 2,
      totalContentLength: isLast ? undefined : rest.length,
      data: rest.slice(0, room),
    };
    return seal(frame, line.form, line.key);
  });
}

/** Cuts a message into numbered frames. */
export const BlufiFrameDataEncoder = { encode };
