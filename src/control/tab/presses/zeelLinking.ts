import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import { isOwnedBy } from "@/model/home";
import { openIn, openScreen } from "@/navigation/go";
import type { RootState } from "@/store/hooks";
import { tell } from "@/ui/dialogs";

/** The hub could be linked with the partner retailer, but is not. */
export const isUnlinked = ({ zeel }: Device): boolean => zeel !== undefined && !zeel.linked;

/** Only the owner of a home can link it to the retailer. */
export function openZeelLinking({ account: { home, user } }: RootState): void {
  if (!home) return;
  const isOwner = isOwnedBy(home, user?.id);
  if (!isOwner) {
    tell(i18n.t("Please ask the homeowner to link with ze Denki."));
    return;
  }
  openIn("RootZeelLinking", "SelectDevice", {
    isRoot: true,
    filterPredicate: isUnlinked,
    onPressed: (device: Device) =>
      openScreen("ZeelLinking", { device, isRoot: false, fromDeviceSetup: false }),
  });
}
