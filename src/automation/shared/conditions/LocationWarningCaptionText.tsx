/*
 * Warns about whatever keeps a location setting from working and links to the remedy. `warningOf`
 * picks at most one obstacle from the account state, and its key selects both the text and what
 * the link does. Since the obstacle is selected from the store, the caption changes or disappears
 * as the state does.
 */
import { i18n, type TextKey } from "@/i18n";
import { openIn } from "@/navigation/go";
import { type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import { askForLocationAlways } from "@/store/permissions";
import { getHomeLocationAccess, getLoginUserHomeRole } from "@/store/selectors";
import { Caption1Text, InlineLinkText } from "@/ui/text";

import { WarningCaption } from "./WarningCaption";

/**
 * The link takes the place of `{{here}}`. The text for guests has no such mark, so it offers no
 * link.
 */
const WARNINGS = {
  askOwner: "Please ask the home owner to set the home location in the settings page",
  setHomeLocation:
    "You can set up this setting if you have activated home location.\nClick {{here}} to set your home location.",
  allowPhone: "Please enable location services on your device to use this feature. Click {{here}} to setup.",
  join: "It seems you are not part of the Home Location. If you wish to use automation filtering, please click {{here}} to join the home location.",
} satisfies Record<string, TextKey>;

/**
 * The order of the tests ranks the obstacles. If a home location is needed and set, but the
 * phone's permission is missing and the user has not joined, the result is "allowPhone"; once
 * permission is granted it becomes "join". Without the need for a home location, only "allowPhone"
 * can result.
 */
function warningOf({ account }: RootState, homeId: string | undefined, homeLocationRequired: boolean) {
  const { home, homeLocationAvailable, allowHomeLocation } = getHomeLocationAccess(account, homeId);
  if (homeLocationRequired && !homeLocationAvailable)
    return getLoginUserHomeRole(account, home?.id) === "guest" ? "askOwner" : "setHomeLocation";
  if (account.locationStatus !== "granted") return "allowPhone";
  return homeLocationRequired && !allowHomeLocation ? "join" : undefined;
}

interface LocationWarningCaptionTextProps {
  /** This is the automation's home, or nothing while the automation is new. */
  homeId?: string;
  homeLocationRequired: boolean;
}

/** The caption tells what keeps a location setting from working, with a link to the remedy. */
export function LocationWarningCaptionText({
  homeId,
  homeLocationRequired,
}: LocationWarningCaptionTextProps) {
  const dispatch = useAppDispatch();
  const home = useAppSelector(({ account }) => getHomeLocationAccess(account, homeId).home);
  const warning = useAppSelector((state) => warningOf(state, homeId, homeLocationRequired));
  if (!warning) return null;

  const remedy = async () => {
    // Permission is asked for first, whatever the warning, and a refusal ends the remedy. For
    // "allowPhone" nothing more is needed; the other warnings go on to the home's location, which
    // needs a home to open.
    if (!(await dispatch(askForLocationAlways())) || warning === "allowPhone" || !home) return;
    openIn("HomeLocationSettings", "HomeLocation", {
      home,
      isDismissAfterSave: true,
      hideClearLocation: true,
      showJoinSwitch: true,
    });
  };
  const here = (
    <InlineLinkText
      label={i18n.t(
        warning === "allowPhone" ? "Enable location services here" : "Open the home location here",
      )}
      onPress={remedy}
      textElement={Caption1Text}
    >
      {i18n.t("here")}
    </InlineLinkText>
  );
  return <WarningCaption isError={warning !== "join"}>{i18n.tt(WARNINGS[warning], { here })}</WarningCaption>;
}
