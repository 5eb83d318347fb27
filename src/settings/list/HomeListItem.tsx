/*
 * Draws a home's row in the settings list, with the user's role, the number of members and a badge
 * for waiting firmware updates. The user comes from the store, and the rest from the props.
 */
import { GAScreenItemID } from "@/api/analytics";
import { CellIcon, ChevronWithBadge } from "@/homes/shared/cells";
import { i18n } from "@/i18n";
import type { Home } from "@/model/home";
import { isOwnedBy } from "@/model/home";
import { useAppSelector } from "@/store/hooks";
import { TwoLineTouchableCell } from "@/ui/cells";
import { IconName } from "@/ui/icons";
import { getTestID } from "@/ui/utils";

interface HomeListItemProps {
  home: Home;
  /** The hubs that have a firmware update waiting are keyed by id. */
  updatableDevices?: Record<string, string>;
  homePressed: (home: Home) => void;
  testID?: string;
}

/**
 * One member has a text of its own, so that translations can treat the singular apart. A guest in
 * a home of three reads "Guest / 3 members".
 */
function describeMembership({ users }: Pick<Home, "users">, userId: string | undefined): string {
  const isOwner = isOwnedBy({ users }, userId);
  const role = i18n.t(isOwner ? "Owner" : "Guest");
  return users.length === 1
    ? i18n.t("{{role}} / 1 member", { role })
    : i18n.t("{{role}} / {{number}} members", { role, number: users.length });
}

/**
 * The badge counts the hubs with a non-empty version: `{ a: "1.2", b: "" }` gives 1. A home
 * without an entry falls back to an empty record and so to 0.
 */
export function HomeListItem({ home, updatableDevices = {}, homePressed, testID }: HomeListItemProps) {
  const userId = useAppSelector((state) => state.account.user?.id);
  return (
    <TwoLineTouchableCell
      description={describeMembership(home, userId)}
      itemId={GAScreenItemID.Settings_Home_Cell}
      label={home.name}
      leftElement={<CellIcon name={IconName.ControlHome} />}
      onPress={() => homePressed(home)}
      rightElement={<ChevronWithBadge count={Object.values(updatableDevices).filter(Boolean).length} />}
      testID={getTestID(testID)}
    />
  );
}
