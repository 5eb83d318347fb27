/*
 * Lets the user pick one of the current home's hubs and hands it to the caller's onPressed,
 * ignoring taps while an earlier one is still being handled.
 */
import { useRoute } from "@react-navigation/native";
import { useRef } from "react";

import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import type { Navigation } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";
import { useHeader } from "@/ui/stack";

import type { HubChoice } from "../params";
import { SelectOvraList } from "./SelectOvraList";

/** Lists the current home's hubs that pass the caller's filter. The caller decides what a tap does. */
export function SelectDeviceScreen({ params, navigation }: { params: HubChoice; navigation: Navigation }) {
  const { isRoot, filterPredicate, onPressed } = params;
  const devices = useAppSelector((state) => getAccountDashboard(state).devices).filter(filterPredicate);
  // The advice on moving a meter makes sense only when there is a second hub to move it to.
  const canMoveMeter = useRoute().name === "AddSmartMeter" && devices.length > 1;
  // A ref changes at once, without waiting for a render, so it also stops a second tap in quick
  // succession.
  const isHandling = useRef(false);
  useHeader({ title: i18n.t("Select device"), left: isRoot ? "close" : "back" });

  const choose = (device: Device) => {
    if (isHandling.current || !navigation.isFocused()) return;
    // Promise.resolve accepts a plain result, a promise or no handler at all. The flag is set
    // after the call, so a handler that throws right away does not leave the list locked.
    const handled = Promise.resolve(onPressed?.(device));
    isHandling.current = true;
    // The flag is cleared after a rejection too, so the user can try again.
    void handled.finally(() => (isHandling.current = false));
  };

  const note = i18n.t(
    "If you wish to transfer smart meter information from an existing device to a new device, please transfer the currently registered smart meter from the edit screen to the new device and then perform the authentication.",
  );
  return <SelectOvraList devices={devices} note={canMoveMeter ? note : undefined} onPress={choose} />;
}
