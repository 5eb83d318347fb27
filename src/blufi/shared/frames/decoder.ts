/*
 * Joins the fragments of one message and turns their content into a HubMessage. Each frame passed
 * to `update` is judged against the frames held so far, and the verdict is kept as the state that
 * decides whether the next frame continues the message or begins a new one. `decode` gives a
 * result only after ReadyToDecode and empties the decoder, so a second call returns undefined.
 */
import { concatBytes } from "@noble/hashes/utils.js";

import { type BlufiFrame, BlufiFrameControl, following, has, isFragment } from "./frame";
import { decodeData, type HubMessage } from "./messages";

export enum BlufiFrameDataDecoderUpdateResult {
  Empty = 0,
  TypeMismatch = 1,
  SubtypeMismatch = 2,
  DataDirectionMismatch = 3,
  SequenceNumberSkipped = 4,
  NeedMoreFrame = 5,
  InvalidContentLength = 6,
  ReadyToDecode = 7,
}

const Result = BlufiFrameDataDecoderUpdateResult;

const isFromHub = (frame: BlufiFrame) => has(frame, BlufiFrameControl.RepresentsTheDataDirection);

/** Each fragment must announce exactly what it and the frames after it carry. */
function addsUp(frames: BlufiFrame[]): boolean {
  let rest = frames.reduce((sum, { data }) => sum + data.length, 0);
  // The last frame is left out because it announces no total. Contents of 3, 3 and 2 bytes need
  // the totals 8 and 5. A single unfragmented frame passes, as there is nothing to compare.
  return frames.slice(0, -1).every(({ totalContentLength, data }) => {
    const announced = totalContentLength === rest;
    rest -= data.length;
    return announced && rest > 0;
  });
}

function judge(held: BlufiFrame[], frame: BlufiFrame): BlufiFrameDataDecoderUpdateResult {
  const last = held.at(-1);
  if (last) {
    if (frame.type !== last.type) return Result.TypeMismatch;
    if (frame.subtype !== last.subtype) return Result.SubtypeMismatch;
    if (isFromHub(frame) !== isFromHub(last)) return Result.DataDirectionMismatch;
    if (frame.sequenceNumber !== following(last.sequenceNumber)) return Result.SequenceNumberSkipped;
  }
  if (isFragment(frame)) return Result.NeedMoreFrame;
  return addsUp([...held, frame]) ? Result.ReadyToDecode : Result.InvalidContentLength;
}

/** Collects the decrypted frames of one message. Whatever fails is thrown away, so that it spoils no later message. */
export class BlufiFrameDataDecoder {
  private frames: BlufiFrame[] = [];
  private state = Result.Empty;

  update(frame: BlufiFrame): BlufiFrameDataDecoderUpdateResult {
    // After any verdict but NeedMoreFrame the held frames are dropped. A mismatching frame is
    // therefore discarded as well; it does not become the start of a new message.
    const held = this.state === Result.NeedMoreFrame ? this.frames : [];
    this.state = judge(held, frame);
    this.frames = [...held, frame];
    return this.state;
  }

  decode(): HubMessage | undefined {
    const { frames, state } = this;
    if (state !== Result.ReadyToDecode || !frames[0]) return undefined;
    // `frames` was taken out above, so emptying first loses nothing and holds even if decoding
    // throws.
    this.empty();
    return decodeData(frames[0].type, frames[0].subtype, concatBytes(...frames.map(({ data }) => data)));
  }

  empty() {
    this.frames = [];
    this.state = Result.Empty;
  }
}
