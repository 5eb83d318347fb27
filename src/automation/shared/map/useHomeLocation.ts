import { useState } from "react";

import type { HomeLocation } from "@/model/home";
import type { Region } from "@/platform/map";
import { useAppSelector } from "@/store/hooks";
import { getUserDistanceUnit } from "@/store/selectors";

import { DEFAULT_HOME_RADIUS, makeRegion } from "./geometry";
import { usePosition } from "./usePosition";

/** A home's map starts at its location. Without one it starts at the phone's place, which is passed to `onFound`. */
export function useHomeLocation(
  width: number,
  height: number,
  location: HomeLocation | undefined,
  onFound?: (region: Region, radius: number) => void,
) {
  const distanceUnit = useAppSelector(({ account }) => getUserDistanceUnit(account));
  const [aroundPhone, setAroundPhone] = useState<Region>();
  const { isMissing } = usePosition(!location && !aroundPhone, ({ latitude, longitude }) => {
    const region = makeRegion(latitude, longitude, DEFAULT_HOME_RADIUS, width, height);
    setAroundPhone(region);
    onFound?.(region, DEFAULT_HOME_RADIUS);
  });
  const currentRegion = location
    ? makeRegion(location.latitude, location.longitude, location.radius, width, height)
    : aroundPhone;
  return {
    radius: location?.radius ?? DEFAULT_HOME_RADIUS,
    distanceUnit,
    isRegionInitialized: currentRegion !== undefined,
    currentRegion,
    isMissing,
  };
}
