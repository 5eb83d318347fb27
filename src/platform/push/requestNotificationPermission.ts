import { phone } from "../phone";
import type { Push } from "./contract";

type Needed = Pick<Push, "getToken" | "permissionStatus" | "requestPermission">;

export const makeRequest =
  ({ getToken, permissionStatus, requestPermission }: Needed): Push["requestNotificationPermission"] =>
  async (rationale) => {
    if (phone.os === "ios") {
      const status = await permissionStatus();
      console.debug("notification permission", status);
      // A user who has refused once is not asked again.
      if (status === "denied") return undefined;
    }
    const allowed = await requestPermission(rationale);
    console.debug("notifications allowed", allowed);
    return allowed ? getToken() : undefined;
  };

/** Android asks for the notification permission since version 13; earlier versions need none. */
export const needsPermission = phone.os === "ios" || phone.apiLevel >= 33;
