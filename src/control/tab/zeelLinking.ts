import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import { RouteName } from "@/navigation/routeNames";
import { Alert } from "@/platform/alert";
import type { RootState } from "@/store/hooks";

import { continueTo, openInRoot } from "./openInRoot";

/** The hub could be linked with the partner retailer, but is not. */
export const isUnlinked = ({ zeel }: Device): boolean => zeel !== undefined && !zeel.linked;

/** Only the owner of a home can link it. */
export function openZeelLinking({ account: { home, user } }: RootState): void {
  if (!home) return;
  const isOwner = home.users.some(({ id, role }) => id === user?.id && role === "owner");
  if (!isOwner) {
    Alert.alert("", i18n.t("Please ask the homeowner to link with ze Denki."), [{ text: i18n.t("OK") }]);
    return;
  }
  openInRoot("RootZeelLinking", RouteName.SelectDevice, {
    isRoot: true,
    filterPredicate: isUnlinked,
    onPressed: (device: Device) =>
      continueTo(RouteName.ZeelLinking, { device, isRoot: false, fromDeviceSetup: false }),
  });
}
