/*
 * Lists the members of a home, each with a role and, if the home has a location, whether the
 * member is there. The caller decides through the props which members appear and whether a press
 * leads anywhere. The status line is a component of its own, since it looks up in the store
 * whether the member is the signed-in user.
 */
import { Fragment } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { getHomeUserLocationStatusLabel, type Home, type HomeUser } from "@/model/home";
import { useAppSelector } from "@/store/hooks";
import { CellSeparatorWithBackground, TwoLineTouchableCell } from "@/ui/cells";
import { ChevronIcon, IconName } from "@/ui/icons";
import { Caption2Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { CellIcon } from "../cells";

interface HomeUserListProps {
  home: Home;
  /** With this, members who don't share their location with the home are left out. */
  showOnlyHomeLocationUsers?: boolean;
  /** The owner's row opens nothing, and without this none does. */
  homeUserPressed?: (homeUser: HomeUser) => void;
}

/** The list renders only rows and separators; the caller puts the rounded group around them. */
export function HomeUserList({ home, showOnlyHomeLocationUsers, homeUserPressed }: HomeUserListProps) {
  // Only "no_permission" counts as not sharing. A member whose location is merely unavailable
  // stays in the list.
  const members = home.users.filter(
    ({ locationState }) => !showOnlyHomeLocationUsers || locationState !== "no_permission",
  );
  return members.map((member, index) => {
    // This is undefined without a handler and false for the owner. Either way the press does
    // nothing and the chevron is left out, so that a row doesn't look as if it opened something.
    const opens = homeUserPressed && member.role !== "owner";
    return (
      <Fragment key={member.id}>
        {index > 0 && <CellSeparatorWithBackground />}
        <TwoLineTouchableCell
          description={<HomeUserStatus home={home} homeUser={member} />}
          itemId={GAScreenItemID.HomeUser_Item_Cell}
          label={member.nickname}
          leftElement={<CellIcon name={IconName.Neutral} />}
          onPress={() => opens && homeUserPressed(member)}
          rightElement={opens && <ChevronIcon />}
        />
      </Fragment>
    );
  });
}

function HomeUserStatus({ home, homeUser }: { home: Home; homeUser: HomeUser }) {
  const { green500 } = useTheme().themeColors.brand.green;
  const isMe = useAppSelector(({ account }) => account.user?.id === homeUser.id);
  const role = i18n.t(homeUser.role === "owner" ? "Owner" : "Guest");
  const { locationState } = homeUser;
  const label = getHomeUserLocationStatusLabel(locationState);
  // The label function answers "-" for a state that it has no text for. Such a state is logged if
  // the home has a location, and its label is left out.
  const isKnown = label !== "-";
  if (home.location && !isKnown) console.log(`Unknown user location status: ${locationState}`);
  // For the signed-in owner at home this reads "Me / Owner: " followed by the label in green.
  // Without a home location it ends after the role, since there is no area to be inside of.
  return (
    <Caption2Text style={{ lineHeight: 16 }} tone="secondary">
      {isMe ? `${i18n.t("Me")} / ${role}` : role}
      {home.location && i18n.t(": ")}
      {home.location && isKnown && (
        <Caption2Text style={[{ lineHeight: 16 }, locationState === "at_home" && { color: green500 }]}>
          {label}
        </Caption2Text>
      )}
    </Caption2Text>
  );
}
