import { clock } from "@/platform/clock";

const PAUSE = 200;

/** Bluetooth stacks lose operations that follow one another too closely. */
export async function withSleep<Result>(operation: () => Promise<Result>): Promise<Result> {
  await new Promise<void>((resolve) => clock.after(PAUSE, resolve));
  return operation();
}
