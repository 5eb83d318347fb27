/*
 * Runs one Bluetooth scan after the screen mounts and hands the hubs it heard to the caller. The
 * result does not come from the awaited scan but through the store, where the end of `scanning` is
 * the signal to look at the peripherals.
 */
import { useEffect, useEffectEvent } from "react";

import { blufiBluetoothInitialize, blufiBluetoothScan, filterSetupEnableDevice } from "@/blufi/shared";
import { DeviceModel } from "@/model/device";
import { useScreenNavigation } from "@/navigation/go";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { mayUseBluetooth } from "@/store/permissions";
import { useCountry } from "@/store/selectors";
import type { DiscoveredPeripheral } from "@/store/slices/blufi";
import { useOnChange } from "@/ui/hooks";

import { logged } from "../kit/logged";
import { setupSelectDeviceModel } from "../state/actions";
import { scanNameBySetupSelectDeviceModel } from "../state/scanName";

/**
 * It serves as the scan's name filter and also as its mark in the store, by which the end of a
 * different scan is told apart.
 */
const PATTERN = scanNameBySetupSelectDeviceModel("MatterSupportedDevice");
const SECONDS = 1;

/** Scans once, briefly, for new hubs that speak Matter. It neither starts nor reports behind another screen. */
export function usePreScan(onFound: (peripherals: DiscoveredPeripheral[]) => void): void {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  const country = useCountry();
  const { scanning, scanName, peripherals } = useAppSelector(({ blufi }) => blufi);

  const start = useEffectEvent(async () => {
    // Focus is checked after the wait for the permission, because the user may have moved on to
    // another screen meanwhile.
    if (!(await mayUseBluetooth(country)) || !navigation.isFocused()) return;
    dispatch(blufiBluetoothInitialize());
    // A chosen Matter model makes the scan listen for Matter advertisements, too.
    dispatch(setupSelectDeviceModel(DeviceModel.OvraNano1stGen));
    await dispatch(blufiBluetoothScan(PATTERN, SECONDS));
  });
  useEffect(() => void logged(start(), "the scan for Matter hubs"), []);

  // The change fires at the start of a scan as well as at its end, hence the test of `scanning`.
  // If the filter leaves nothing, the caller hears nothing.
  useOnChange(scanning, () => {
    const waiting = filterSetupEnableDevice(peripherals);
    if (!scanning && scanName === PATTERN && waiting.length > 0 && navigation.isFocused()) onFound(waiting);
  });
}
