import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import { openIn, openScreen } from "@/navigation/go";
import { Alert } from "@/platform/alert";
import type { RootState } from "@/store/hooks";

/** The hub could be linked with the partner retailer, but is not. */
export const isUnlinked = ({ zeel }: Device): boolean => zeel !== undefined && !zeel.linked;

/** Only the owner of a home can link it to the retailer. */
export function openZeelLinking({ account: { home, user } }: RootState): void {
  if (!home) return;
  const isOwner = home.users.some(({ id, role }) => id === user?.id && role === "owner");
  if (!isOwner) {
    Alert.alert("", i18n.t("Please ask the homeowner to link with ze Denki."), [{ text: i18n.t("OK") }]);
    return;
  }
  openIn("RootZeelLinking", "SelectDevice", {
    isRoot: true,
    filterPredicate: isUnlinked,
    onPressed: (device: Device) =>
      openScreen("ZeelLinking", { device, isRoot: false, fromDeviceSetup: false }),
  });
}
