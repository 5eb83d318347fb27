/*
 * Renders the children only while the user's role in the home equals the required one; the match
 * is exact, so an owner does not pass for a guest.
 */
import type { ReactNode } from "react";

import { useAppSelector } from "@/store/hooks";
import { getLoginUserHomeRole } from "@/store/selectors";

interface ShowChildComponentIfProps {
  homeId: string | undefined;
  requiredUserRole: "owner" | "guest";
  children: ReactNode;
}

export function ShowChildComponentIf({ homeId, requiredUserRole, children }: ShowChildComponentIfProps) {
  const role = useAppSelector((state) => getLoginUserHomeRole(state.account, homeId));
  return role === requiredUserRole ? children : null;
}
