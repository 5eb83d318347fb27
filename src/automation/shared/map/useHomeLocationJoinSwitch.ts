import { useRef, useState } from "react";

import { logFailure } from "@/api/errors";
import { getUserLocationStatus, hasHomeLocationPermission } from "@/automation/state/geofences";
import { disjoinHomeLocation, joinHomeLocation, updateHomeUserLocationState } from "@/homes/state/location";
import { i18n } from "@/i18n";
import { getHomeUserLocationStatusLabel, type Home } from "@/model/home";
import { Alert } from "@/platform/alert";
import { position } from "@/platform/position";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { askForLocationAlways } from "@/store/permissions";
import { getLoginUserHomeRole } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { tell } from "@/ui/dialogs";

function askToUpdateStatus(status: string, update: () => void): void {
  Alert.alert(
    i18n.t("Location status update"),
    i18n.t(
      'Your actual location status is "{{statusLabel}}". If it looks not accurate, please try to update your location. It does not cause automations with Home Location trigger to work.',
      { statusLabel: getHomeUserLocationStatusLabel(status) },
    ),
    [
      { text: i18n.t("Cancel"), style: "cancel" },
      { text: i18n.t("Update"), onPress: update },
    ],
  );
}

/**
 * With this switch a member shares their location with a home. The hook shows its own overlay and alerts. It reads
 * the stored permission only once.
 */
export function useHomeLocationJoinSwitch(home: Home) {
  const dispatch = useAppDispatch();
  const { run, busy } = useRequest();
  const user = useAppSelector(({ account }) => account.user);
  const role = useAppSelector(({ account }) => getLoginUserHomeRole(account, home.id));
  const [hasPermission, setHasPermission] = useState(() => hasHomeLocationPermission(home, user));

  const saved = useRef(hasPermission);
  const lastTap = useRef(Promise.resolve());

  const save = async (isOn: boolean) => {
    if (isOn === saved.current || (isOn && !(await dispatch(askForLocationAlways())))) return;
    setHasPermission(isOn);
    const isSaved = await run({
      write: () => dispatch(isOn ? joinHomeLocation(home) : disjoinHomeLocation(home)),
    });
    if (isSaved) saved.current = isOn;
    else setHasPermission(!isOn);
  };
  /** Asking the phone takes a moment, in which the switch can be tapped again. The last tap decides. */
  const onToggleHomeLocationPermission = (isOn: boolean) => {
    const saving = lastTap.current.then(() => save(isOn));
    lastTap.current = saving.catch(logFailure("the phone can't be asked for its location:"));
  };

  const updateHomeLocation = async () => {
    if (!(await dispatch(askForLocationAlways()))) return;
    const here = await position.current().catch(logFailure("the position can't be read:"));
    if (!here) return tell(i18n.t("Your location couldn't be determined. Please try again."));
    if (!home.location || !home.users.some(({ id }) => id === user?.id)) return;
    const status = getUserLocationStatus(here, home.location);
    askToUpdateStatus(
      status,
      () => void run({ write: () => dispatch(updateHomeUserLocationState(status, home)) }),
    );
  };

  return { loading: busy, hasPermission, home, role, updateHomeLocation, onToggleHomeLocationPermission };
}
