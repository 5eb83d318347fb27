import type { Random } from "./contract";

export type { Random };

const bytes = (count: number) => crypto.getRandomValues(new Uint8Array(count));

/** The browser has randomUUID on secure origins only, and a phone may open the page over plain HTTP. */
function uuid(): string {
  const drawn = bytes(16);
  drawn[6] = (drawn[6]! & 0x0f) | 0x40;
  drawn[8] = (drawn[8]! & 0x3f) | 0x80;
  const digits = Array.from(drawn, (byte) => byte.toString(16).padStart(2, "0")).join("");
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, "$1-$2-$3-$4-");
}

export const random: Random = { bytes, uuid };
