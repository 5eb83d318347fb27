export type LockState = "LOCKED" | "UNLOCKED";

export type LockStatus = "CONNECTING" | `CONNECTING to ${LockState}` | LockState;

export type LockOperation = "lock to unlock" | "unlock to lock";

/** This holds what a lock has reported since the screen connected to it, and the command under way. */
export interface LockReports {
  first?: LockState;
  latest?: LockState;
  operation?: LockOperation;
}

export const statusOf = ({ first, latest }: LockReports): LockStatus =>
  first ? (latest ?? `CONNECTING to ${first}`) : "CONNECTING";
