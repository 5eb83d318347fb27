import { AREAS } from "@/model/values";

import { useAppSelector } from "../hooks";
import type { RootState } from "../rootState";
import { getAccountDashboard } from "./home";

export const areaName = (area: number): string | number =>
  AREAS.find(({ value }) => value === area)?.name ?? area;

const isZeelLinked = (state: RootState): boolean =>
  getAccountDashboard(state).devices.some(({ zeel }) => zeel?.linked === true);

/** Builds the value of the analytics parameter `PARTNER`. */
export function buildPartner(isLinkedWithZeel: boolean, isPelmoriaCustomer: boolean): string {
  return [isPelmoriaCustomer && "pelmoria", isLinkedWithZeel && "ze_denki"].filter(Boolean).join(",");
}

export const selectPartner = (state: RootState): string =>
  buildPartner(isZeelLinked(state), state.account.splashScreen === "pelmoria");

/** `linked` is true when a hub of the current home is linked with the partner retailer. */
export const useZeel = (): { linked: boolean } => ({ linked: useAppSelector(isZeelLinked) });

export const usePartner = (): string => useAppSelector(selectPartner);
