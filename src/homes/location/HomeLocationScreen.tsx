/*
 * Lets the owner place, save or clear a home's location circle, while other members see it without
 * the buttons. The shown circle is the user's unsaved change, else the saved one, else an initial
 * location; the view reports each change back here. Saving and clearing both go through one
 * request helper, which writes first and then updates the geofence and the energy data from the
 * changed home.
 */
import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { DEFAULT_HOME_RADIUS } from "@/automation/shared/map";
import { getInitialLocation, isValidLocation, updateHomeGeofence } from "@/automation/state/geofences";
import { energyGraphUIReset, fetchTodaysHomeEnergy } from "@/energy/state";
import { i18n } from "@/i18n";
import { isHomeLocationTriggerType } from "@/model/automationTrigger";
import type { Home, HomeLocation } from "@/model/home";
import { closeFlow } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { refreshed } from "@/store/actions/failures";
import { type AppThunk, useAppDispatch, useAppSelector } from "@/store/hooks";
import { checkLocationPermissionOnDevice } from "@/store/permissions";
import { getHomeDashboard, selectHome, useCountry, useIsOwner } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { OutlinedButton } from "@/ui/buttons";
import { askToConfirm } from "@/ui/dialogs";
import { SaveButton } from "@/ui/header";
import { useLeaveQuestion, useOpened } from "@/ui/hooks";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";

import { deleteHomeLocation, updateHomeLocation } from "../state";
import { isSameCircle } from "./circle";
import { HomeLocationJoinSwitch } from "./HomeLocationJoinSwitch";
import { HomeLocationView } from "./HomeLocationView";

/** The weather in the energy data follows the home's place. */
const refreshEnergy =
  ({ id }: Home): AppThunk =>
  async (dispatch, getState) => {
    const hubs = getHomeDashboard(getState(), id).dashboard.devices.filter((hub) => hub.isPowerManagement());
    // The graph state of every power managing hub is reset before the fetch below starts, so the
    // new data doesn't meet a reset that is still running. Other hubs are left alone.
    await Promise.all(hubs.map((hub) => dispatch(energyGraphUIReset(hub.id))));
    await dispatch(fetchTodaysHomeEnergy());
  };

export function HomeLocationScreen({ params, navigation }: ScreenProps<"HomeLocation">) {
  const { home, hideClearLocation, showJoinSwitch, isFromTutorial } = params;
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const isOwner = useIsOwner(home.id);
  const country = useCountry();
  // The route's home keeps the location it was passed with, so the store is read for later
  // changes.
  const stored = useAppSelector((state) => selectHome(state, home.id).home?.location);
  // Stays undefined until the view reports a change, which is how the code below tells an
  // untouched map from an edited one.
  const [moved, setMoved] = useState<HomeLocation>();
  const saved = useOpened(home.location, stored, () => moved !== undefined);
  const edited = moved ?? saved ?? getInitialLocation(DEFAULT_HOME_RADIUS);

  const send = (change: AppThunk<Promise<Home>>) =>
    run({
      write: () => dispatch(change),
      // Both refreshes start together and use the home that the write returned, not the one from
      // the route, which still holds the old location.
      refresh: (changed) =>
        Promise.all([
          updateHomeGeofence(changed),
          refreshed(dispatch(refreshEnergy(changed)), "failed to refresh the energy:"),
        ]),
      leave: isFromTutorial ? () => closeFlow(navigation) : true,
    });
  // Without the permission nothing is sent, and the edited circle stays on the map for another
  // try.
  const save = async () => {
    if (await checkLocationPermissionOnDevice("always", { country }))
      await send(updateHomeLocation(home, edited));
  };
  useHeader({
    right: isOwner ? <SaveButton disabled={!isValidLocation(edited)} onPress={() => void save()} /> : null,
  });
  // A save whose answer was lost may have stored the circle, so the stored one is compared, not the one on the map.
  useLeaveQuestion(isOwner && moved !== undefined && isValidLocation(moved) && !isSameCircle(moved, stored));

  // Clearing needs a saved circle; one that is only drawn on the map doesn't count. It skips the
  // permission check that saving makes.
  const canClear = isOwner && saved !== undefined && !hideClearLocation;
  return (
    <Screen footer={canClear && <ClearButton home={home} onClear={() => send(deleteHomeLocation(home))} />}>
      <HomeLocationView
        edited={edited}
        isOwner={isOwner}
        // A map shows another place only when it starts anew.
        key={JSON.stringify(saved)}
        onChange={setMoved}
        saved={saved}
      />
      {showJoinSwitch && <HomeLocationJoinSwitch home={home} style={{ marginTop: 40 }} />}
    </Screen>
  );
}

function ClearButton({ home, onClear }: { home: Home; onClear: () => unknown }) {
  // Only the first trigger of an automation is looked at, and an automation without triggers
  // doesn't throw here. The list spans several homes, hence the test on the home id.
  const hasAutomations = useAppSelector(({ account }) =>
    account.geofenceAutomationsFromEachHome.some(
      (automation) =>
        automation.home === home.id && isHomeLocationTriggerType(automation.triggers[0]?.type ?? ""),
    ),
  );
  const question = hasAutomations
    ? {
        title: i18n.t("Are you sure you want to clear the home location?"),
        message: i18n.t(
          "Once the home location is cleared, your home location automations will no longer be in operation.",
        ),
      }
    : {
        title: i18n.t("CLEAR_HOME_LOCATION_ALERT_TITLE Are you sure?"),
        message: i18n.t("Clearing the home location will disable Home locations"),
      };
  return (
    <OutlinedButton
      itemId={GAScreenItemID.HomeLocation_ClearLocation_Button}
      label={i18n.t("Clear location")}
      onPress={() => askToConfirm({ ...question, label: i18n.t("Yes, clear") }, onClear)}
      variant="danger"
    />
  );
}
