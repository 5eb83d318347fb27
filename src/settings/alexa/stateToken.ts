import { signClaims, verifiedClaims } from "@/api/jws";

const LIFETIME_IN_SECONDS = 3600;

const toSeconds = (milliseconds: number) => Math.floor(milliseconds / 1000);

/** Amazon sends this token back, which proves that the linking began here, under this login, within the hour. */
export const createStateToken = (accessToken: string, now: number): string =>
  signClaims({ exp: toSeconds(now) + LIFETIME_IN_SECONDS }, accessToken, {});

export function isOwnStateToken(state: string, accessToken: string, now: number): boolean {
  const expiry = verifiedClaims(state, accessToken)?.exp;
  return typeof expiry === "number" && expiry >= toSeconds(now);
}
