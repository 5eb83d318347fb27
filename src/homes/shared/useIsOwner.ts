/*
 * Tells whether the signed-in user has the owner's role in a home.
 */
import { useAppSelector } from "@/store/hooks";
import { getLoginUserHomeRole } from "@/store/selectors";

export const useIsOwner = (homeId: string): boolean =>
  useAppSelector(({ account }) => getLoginUserHomeRole(account, homeId) === "owner");
