import { i18n } from "@/i18n";
import type { ApplianceBase, ApplianceGroupBase } from "@/model/appliance";
import { EchonetLiteApplianceTypeHelper } from "@/model/echonetLite";

/** Gives the warning to show before the appliance moves to another hub; most appliances need none. */
export function transferWarning(appliance: ApplianceBase | ApplianceGroupBase): string | undefined {
  if (appliance.type === "BLE_PRIVATE" && appliance.ble.bonded) {
    return i18n.t("You will need to pair again, would you like to continue?");
  }
  if (appliance.type === "EL_SMART_METER") {
    return i18n.t(
      "Power data will be carried over to the new device and will not be viewable from the existing device. This process is not possible if the new device already has a smart meter configured. When the transfer is complete, the smart meter will be accessed by the new device, and it will need to be reconfigured.",
    );
  }
  if (!EchonetLiteApplianceTypeHelper.isEchonetLiteAppliance(appliance.type)) return undefined;
  return i18n.t(
    "Power data will be transferred to the new device and will not be viewable anymore by the existing device. Access to {{name}} from the device will take place on the new device after the transfer, so it may not work correctly depending on the network conditions of the new device.",
    { name: appliance.nickname },
  );
}
