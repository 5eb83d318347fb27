/*
 * Guards the way into a partner product's setup with two checks on the hub. The capability is
 * checked first and decides whether the hub list opens at all, and which hubs it offers. The
 * firmware is checked when a hub is pressed, so a hub that merely needs an update stays visible
 * and the user learns which version it lacks. The caller's `proceed` runs only after both.
 */
import { CountryLinking, URLs } from "@/api/links";
import { i18n, type TextKey } from "@/i18n";
import {
  type Device,
  DeviceCapability,
  ExpectedDeviceVersion,
  type ExpectedVersionEntry,
  getDeviceSupportStatus,
} from "@/model/device";
import { useScreenNavigation } from "@/navigation/go";
import { Alert } from "@/platform/alert";
import { useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";
import { tell } from "@/ui/dialogs";

/** This says what a hub needs to drive a partner's product, and what a home without such a hub is told. */
interface Needs {
  capability: number;
  firmware?: ExpectedVersionEntry[];
  missing: TextKey;
}

/**
 * Without a `firmware` entry the version check is skipped, so the capability alone decides.
 */
export const FOR_CURTAINS: Needs = {
  capability: DeviceCapability.CanAddMorninAndQrioAppliance,
  missing: "Tavelo Ovra3 is required to register this appliance",
};

/**
 * This takes the capability and the message from the curtain needs, so a change there also changes
 * what Qrio requires.
 */
export const FOR_QRIO: Needs = { ...FOR_CURTAINS, firmware: ExpectedDeviceVersion.toAddQrio };

export const FOR_MACROS: Needs = {
  capability: DeviceCapability.CanAddBLEMacroAppliance,
  firmware: ExpectedDeviceVersion.toAddBleMacroAppliance,
  missing: "Tavelo Ovra3 or Tavelo Ovra mini2 is required to register this appliance",
};

const showAlertForNoCompatibleOvraDevice = ({ missing }: Needs) =>
  Alert.alert("", i18n.t(missing), [
    { text: i18n.t("Visit our shop"), onPress: () => CountryLinking.openURL(URLs.TaveloStoreShopify) },
    { text: i18n.t("OK") },
  ]);

const showAlertDeviceVersionIsLowerThanExpected = (applianceName: string, expectedVersion: string) =>
  tell(
    i18n.t(
      'To add {{applianceName}}, Tavelo Ovra device software version has to be {{expectedVersion}} or above. Please select your Tavelo Ovra from the "Settings" and perform a software update.',
      { applianceName, expectedVersion },
    ),
  );

/** Lets the user choose a hub for a product, and goes on only with one that can drive it. */
export function useHubChoice() {
  const navigation = useScreenNavigation();
  const hubs = useAppSelector((state) => getAccountDashboard(state).devices);

  return (product: string, needs: Needs, proceed: (device: Device) => void): void => {
    const isCompatible = (hub: Device) => hub.capabilityIncludes(needs.capability);
    // One capable hub is enough to go on. A home without hubs gets this alert too, since `some` is
    // false for an empty list.
    if (!hubs.some(isCompatible)) return showAlertForNoCompatibleOvraDevice(needs);
    navigation.navigate("SelectDevice", {
      isRoot: false,
      filterPredicate: isCompatible,
      onPressed(hub) {
        // The status is undefined where the product sets no version, and that counts as supported.
        // A status other than the two handled below is only logged, and the user stays on the hub
        // list.
        const status = needs.firmware && getDeviceSupportStatus(hub, needs.firmware);
        if (!status || status.type === "supported") proceed(hub);
        else if (status.type === "not_supported")
          showAlertDeviceVersionIsLowerThanExpected(product, status.expectedVersion);
        else console.log(`unexpected. reason: ${status.type}`);
      },
    });
  };
}
