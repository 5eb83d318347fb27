import { phone } from "@/platform/phone";

const PREFIX = `${phone.packageId}:id/`;

/**
 * Gives the id under which UI automation finds a control: Android wants the package's name in front, iOS the
 * bare id.
 */
export function getTestID(id?: string): string | undefined {
  if (!id) return undefined;
  const bare = id.startsWith(PREFIX) ? id.slice(PREFIX.length) : id;
  return phone.os === "android" ? PREFIX + bare : bare;
}
