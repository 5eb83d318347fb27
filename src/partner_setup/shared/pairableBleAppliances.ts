import { shallowEqual } from "react-redux";

import type { ApplianceBlePrivate } from "@/model/appliance";
import type { Device } from "@/model/device";
import type { ControlItem, Home } from "@/model/home";
import { useAppSelector } from "@/store/hooks";
import { getHomeDashboard } from "@/store/selectors";

export const MaxPairedBleAppliancesCount = 3;

export const isBonded = ({ ble }: ApplianceBlePrivate): boolean => ble.bonded === true;

export const filterPairableBleAppliances = (
  controls: ControlItem[],
  hub: Pick<Device, "id">,
): ApplianceBlePrivate[] =>
  controls.flatMap((item) =>
    item.type === "appliance" && item.payload.type === "BLE_PRIVATE" && item.payload.device.id === hub.id
      ? [item.payload]
      : [],
  );

export const usePairableBleAppliances = (home: Pick<Home, "id"> | undefined, hub: Pick<Device, "id">) =>
  useAppSelector(
    (state) => filterPairableBleAppliances(getHomeDashboard(state, home?.id).dashboard.controls, hub),
    shallowEqual,
  );
