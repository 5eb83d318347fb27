/** These random values come from the phone's cryptographically secure source. */
export interface Random {
  bytes(count: number): Uint8Array;
  /** Returns a version-4 UUID in lower case, with hyphens. */
  uuid(): string;
}
