import { onRequestFailure } from "@/api/client";
import { logFailure } from "@/api/errors";
import { CountryLinking, setLinkServices } from "@/api/links";
import { settings } from "@/api/settings";
import {
  bleMacroReducer,
  echonetLiteReducer,
  qrioReducer,
  zarovuRoruReducer,
} from "@/appliance_control/state";
import { addApplianceReducer } from "@/appliance_setup/state/reducer";
import { automationReducer } from "@/automation/state";
import { GeofenceClient, syncGeofences, updateGeofence } from "@/automation/state/geofences";
import { blufiReducer } from "@/blufi/state/reducer";
import { signalStatusReducer } from "@/control/state";
import {
  energyAllReducer,
  energyGraphUIFetch,
  energyGraphUIReducer,
  fetchTodaysHomeEnergy,
} from "@/energy/state";
import { clock } from "@/platform/clock";
import { crashReporter } from "@/platform/crashReporter";
import { phone } from "@/platform/phone";
import { sharedDirectory } from "@/platform/sharedDirectory";
import { appLinkingReducer, homeReducer, zeelReducer } from "@/settings/state";
import { fotaReducer, setupReducer } from "@/setup/state/reducers";
import { captureTestUserError } from "@/store/actions/serverStatus";
import { zendeskSSOLink } from "@/store/actions/support";
import { whenReadingsAreDue } from "@/store/persistence/whenIdle";
import { setServices } from "@/store/services";
import { configureStore, type FeatureReducers, store } from "@/store/store";
import { retryFailedViews } from "@/ui/screen/ErrorBoundary";

import { registerTasks } from "./background/tasks";
import { fillScreens } from "./router/screens";
import { readAnewAfter } from "./start/readAnew";
import { retryableDispatch } from "./start/retryableDispatch";
import { prepareAccountDataIfNeed } from "./start/startup";

const features: FeatureReducers = {
  addAppliance: addApplianceReducer,
  appLinking: appLinkingReducer,
  automation: automationReducer,
  bleMacro: bleMacroReducer,
  blufi: blufiReducer,
  echonetLite: echonetLiteReducer,
  energyAll: energyAllReducer,
  energyGraphUI: energyGraphUIReducer,
  fota: fotaReducer,
  homeSetting: homeReducer,
  qrio: qrioReducer,
  setup: setupReducer,
  signalStatus: signalStatusReducer,
  zarovuRoru: zarovuRoruReducer,
  zeel: zeelReducer,
};

const country = () => store.getState().account.user?.country;

/**
 * Home-screen widgets and the watch read the account from a directory that they share with the application.
 * Writing it takes long in a large home, so it is written as rarely as sensor readings are saved. After a
 * logout it is written at once, since nothing of the former user may stay there.
 */
function mirrorAccount(): void {
  let mirrored: unknown;
  let isDue = false;
  const write = () => {
    mirrored = store.getState().account;
    return sharedDirectory
      .writeSyncedDirectory("account", JSON.stringify(mirrored))
      .catch(logFailure("the account was not mirrored:", "warn"));
  };
  store.subscribe(async () => {
    const { account, auth } = store.getState();
    if (account === mirrored) return;
    if (auth.isRestored && !auth.email) return write();
    if (isDue) return;
    isDue = true;
    await whenReadingsAreDue();
    isDue = false;
    await write();
  });
}

/** A view that broke on what the cloud sent gets another try with the next reply. */
function retryViewsOnNewData(): void {
  let seen: unknown[] = [];
  store.subscribe(() => {
    const { user, settings: fetched, discover, rules } = store.getState().account;
    const now = [user, fetched, discover, rules];
    if (now.every((part, index) => part === seen[index])) return;
    seen = now;
    retryFailedViews();
  });
}

/** This runs once in the life of the process, before the first render. */
export function setUp() {
  crashReporter.init({ dsn: settings.crashReporterDsn, environment: "production" });
  setServices({
    prepareAccountData: () =>
      retryableDispatch(prepareAccountDataIfNeed(), { message: "called from the login" }),
    energyGraphUIFetch: (...window) => store.dispatch(energyGraphUIFetch(...window)),
    fetchTodaysHomeEnergy: () => store.dispatch(fetchTodaysHomeEnergy()),
    syncGeofences,
    updateGeofence,
    removeGeofence: GeofenceClient.removeGeofence,
    getGeofences: GeofenceClient.getGeofences,
    now: () => new Date(clock.now()),
  });
  onRequestFailure((report) => {
    captureTestUserError(report);
    readAnewAfter(report);
  });
  setLinkServices({ zendeskSSOLink, getUserCountry: country });
  const created = configureStore(features);
  if (phone.os === "ios") mirrorAccount();
  store.subscribe(() => {
    CountryLinking.country = country();
  });
  retryViewsOnNewData();
  registerTasks();
  fillScreens();
  return created;
}
