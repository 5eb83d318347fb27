/*
 * Builds the sections of a home's settings: weather region, devices, users and electricity area.
 * Each takes the home as a prop, adds what it needs from the store, such as the hubs or the user's
 * role, and opens a further screen when a row is pressed. The weather region and the devices
 * decide for themselves when to render nothing, but whether the sections for owners appear at all
 * is up to the screen that renders them.
 */
import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { Home } from "@/model/home";
import { AREAS } from "@/model/values";
import { useScreenNavigation } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import { getHomeDashboard, selectHome, useIsOwner } from "@/store/selectors";
import { AddCell } from "@/ui/buttons";
import { CellGroup, OneLineTouchableCell, TwoLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";

import { ChevronWithBadge } from "../shared/cells";
import { deviceCellProps } from "../shared/DeviceStatus";
import { HomeUserList } from "../shared/members/HomeUserList";
import { regionOf } from "../town/prefectures";

/**
 * The hubs come from the dashboard kept for this home's id and not from the `Home` record, which
 * is why two sections look them up separately.
 */
const useDevices = (home: Home) =>
  useAppSelector((state) => getHomeDashboard(state, home.id).dashboard.devices);

/** The weather shows on the Energy tab, which a home gets with its first hub. */
export function HomeTownCell({ home }: { home: Home }) {
  const navigation = useScreenNavigation();
  const hasEnergyTab = useDevices(home).length > 0;
  if (!home.location || !hasEnergyTab) return null;
  // Only a town that the user selected gets the short note. Any other origin, and a home without a
  // town, gets the one that calls the region an estimate.
  const note = i18n.t(
    home.town?.origin === "town_selected"
      ? "Used to display accurate weather."
      : "Region is estimated from the home location.\nMake sure you set up the weather display region from your home settings to display accurate weather.",
  );
  return (
    <CellGroup note={note} title={i18n.t("WEATHER REGION")}>
      <OneLineTouchableCell
        itemId={GAScreenItemID.Home_Town_Cell}
        label={regionOf(home)}
        onPress={() =>
          navigation.navigate("SettingsHomeTownGuide", { screen: "HomeTownGuide", params: { home } })
        }
        rightElement={<ChevronIcon />}
      />
    </CellGroup>
  );
}

export function DeviceSection({ home }: { home: Home }) {
  const navigation = useScreenNavigation();
  const devices = useDevices(home);
  // The updates are keyed by home and then by device. A home without an entry leaves this
  // undefined, and its rows then count 0 updates, which hides the badge; a device with an entry
  // counts 1.
  const updates = useAppSelector(({ fota }) => fota.homeUpdatableDevices[home.id]);
  const isMember = useAppSelector((state) => selectHome(state, home.id).homeUser !== undefined);
  // The setup flow is a stack of its own. `onClose` pops with this screen's navigation, so that
  // the whole stack goes and not just one of the screens inside it.
  const addDevice = () =>
    navigation.navigate("SettingsSelectOvra", {
      screen: "SelectOvraSeries",
      params: { home, isFromSettings: true, onClose: () => navigation.pop() },
    });
  // A member sees every hub and the row for adding one. Somebody who isn't a member sees nothing
  // if the home has hubs, and only the row for adding one if it has none.
  if (!isMember && devices.length > 0) return null;
  return (
    <CellGroup title={i18n.t("DEVICES")}>
      {devices.map((device) => (
        <TwoLineTouchableCell
          {...deviceCellProps(device)}
          itemId={GAScreenItemID.HomeSetting_Device_Cell}
          key={device.id}
          onPress={() => navigation.navigate("SettingsDevice", { home, device })}
          rightElement={<ChevronWithBadge count={updates?.[device.id] === undefined ? 0 : 1} />}
        />
      ))}
      <AddCell
        itemId={GAScreenItemID.HomeSetting_SetupNewOvra_Button}
        label={i18n.t("Set up new ovra")}
        onPress={addDevice}
      />
    </CellGroup>
  );
}

/**
 * Owners and guests see the same list, but only an owner gets the row for inviting. The list
 * doesn't report presses on the owner's row, so the user's screen is opened from here for other
 * members only.
 */
export function HomeUserSection({ home }: { home: Home }) {
  const navigation = useScreenNavigation();
  const isOwner = useIsOwner(home.id);
  return (
    <CellGroup
      note={i18n.t(
        '"At Home" means the user is within the home location area. "Away from Home" means the user is out of the home location area. "Location unavailable" indicates we can not get the location of the user. If "Location unavailable," please move in or out of the home location range. Please confirm in advance if your home location permission is valid.',
      )}
      title={i18n.t("USERS")}
    >
      <HomeUserList
        home={home}
        homeUserPressed={(selectedHomeUser) => navigation.navigate("HomeUser", { home, selectedHomeUser })}
      />
      {isOwner && (
        <AddCell
          itemId={GAScreenItemID.HomeSetting_AddNewUserToHome_Button}
          label={i18n.t("Add a new user to Home")}
          onPress={() => navigation.navigate("InviteUser", { home })}
        />
      )}
    </CellGroup>
  );
}

/**
 * An area that isn't set, or isn't among the known ones, leaves the label empty. The same value
 * goes to the next screen as the selection, so that screen has to accept undefined.
 */
export function HomeAreaSection({ home }: { home: Home }) {
  const navigation = useScreenNavigation();
  return (
    <CellGroup title={i18n.t("AREA")}>
      <OneLineTouchableCell
        itemId={GAScreenItemID.Home_Area_Cell}
        label={AREAS.find(({ value }) => value === home.area)?.name ?? ""}
        onPress={() =>
          navigation.navigate("HomeElectricityArea", { homeId: home.id, selectedArea: home.area })
        }
        rightElement={<ChevronIcon />}
      />
    </CellGroup>
  );
}
