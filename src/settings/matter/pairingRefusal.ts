import { i18n } from "@/i18n";
import type { Device } from "@/model/device";

/** Returns the reason why the hub can't pair with a new Matter controller, or undefined if it can. */
export function pairingRefusal(device: Device): string | undefined {
  const { commissionee_fabrics: fabrics = [], commissionee_fabrics_limit: limit, online, name } = device;
  if (!limit) return i18n.t("An unexpected error occurred.");
  if (fabrics.length > limit)
    return i18n.t(
      "Pairing cannot be activated because it has already been paired with multiple devices. To continue, please delete pairing with other devices.",
    );
  if (!online) return i18n.t("Pairing cannot be activated because the {{name}} is offline.", { name });
  return undefined;
}
