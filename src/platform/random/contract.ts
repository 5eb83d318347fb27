/** Chance that nobody can foresee, from the phone's secure source. */
export interface Random {
  bytes(count: number): Uint8Array;
  /** A version-4 UUID in lower case, with its hyphens. */
  uuid(): string;
}
