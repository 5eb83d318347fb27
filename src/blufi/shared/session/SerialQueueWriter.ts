/*
 * Queues frames and drains them in a single loop, so two writes never overlap within one writer.
 * Each frame is encoded only when its turn comes, then passed to the injected write function after
 * the pause in withSleep. A failed encoding or write ends the loop and reaches the owner through
 * the failure handler.
 */
import { describeError, MyError } from "@/api/errors";
import { BlufiFrame } from "@/blufi/shared/frames/frame";

import { withSleep } from "./withSleep";

/** Writes frames one at a time and paced, in the order in which the session has numbered them. */
export class SerialQueueWriter {
  private readonly queue: BlufiFrame[] = [];
  private writing = false;

  constructor(
    private readonly write: (bytes: Uint8Array) => Promise<void>,
    private readonly onWriteFailHandler: (error: unknown) => void,
  ) {}

  addFrames(frames: BlufiFrame[]) {
    this.queue.push(...frames);
    // A running loop also picks up the frames just pushed, so a second loop would only break the
    // order.
    if (!this.writing) void this.writeSerial();
  }

  private async writeSerial() {
    this.writing = true;
    try {
      for (let frame = this.queue.shift(); frame; frame = this.queue.shift()) {
        const bytes = BlufiFrame.encode(frame);
        if (!bytes) throw new MyError("BlufiFrame.encode fail");
        await withSleep(() => this.write(bytes));
      }
    } catch (error) {
      console.log("SerialQueueWriter::writeSerial fail: ", describeError(error));
      this.onWriteFailHandler(error);
    } finally {
      this.writing = false;
    }
  }
}
