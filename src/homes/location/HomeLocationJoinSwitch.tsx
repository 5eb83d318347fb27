import { type StyleProp, View, type ViewStyle } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { useHomeLocationJoinSwitch } from "@/automation/shared/map";
import { hasHomeLocationPermission } from "@/automation/state/geofences";
import { i18n, type TextKey } from "@/i18n";
import type { Home } from "@/model/home";
import { useAppSelector } from "@/store/hooks";
import { CellStyleButton } from "@/ui/buttons";
import { CellGroup, SwitchCell } from "@/ui/cells";

interface HomeLocationJoinSwitchProps {
  home: Home;
  showUpdateLocation?: boolean;
  style?: StyleProp<ViewStyle>;
}

function captionOf({ location }: Home, isOwner: boolean): TextKey {
  if (location)
    return "Turning it on will allow you to use Home automation. This permission is used to detect when you enter or exit the Home and to display the weather information.";
  return isOwner
    ? "Please set up your home location first."
    : "Home location has not been set up. Please contact home owner.";
}

/** The switch decides whether this phone tells the home when its user comes and goes. */
export function HomeLocationJoinSwitch(props: HomeLocationJoinSwitchProps) {
  const isJoined = useAppSelector(({ account }) => hasHomeLocationPermission(props.home, account.user));
  // The permission may be changed on another phone, and then the switch starts anew.
  return <JoinSwitch {...props} key={String(isJoined)} />;
}

function JoinSwitch({ home, showUpdateLocation, style }: HomeLocationJoinSwitchProps) {
  const { hasPermission, role, onToggleHomeLocationPermission, updateHomeLocation } =
    useHomeLocationJoinSwitch(home);
  return (
    <View style={style}>
      <CellGroup note={i18n.t(captionOf(home, role === "owner"))}>
        <SwitchCell
          disabled={!home.location}
          label={i18n.t("Join home location")}
          onValueChange={onToggleHomeLocationPermission}
          value={hasPermission}
        />
      </CellGroup>
      {showUpdateLocation && home.location && hasPermission && (
        <CellGroup
          note={i18n.t("If your location status is not accurate, please try to update your location status.")}
          style={{ marginTop: 24 }}
        >
          <CellStyleButton
            isInsideCellContainer
            itemId={GAScreenItemID.HomeSetting_UpdateHomeLocation_Button}
            label={i18n.t("Update location status")}
            onPress={updateHomeLocation}
          />
        </CellGroup>
      )}
    </View>
  );
}
