import { useEffect, useState } from "react";
import { useStore } from "react-redux";

import { i18n } from "@/i18n";
import { isWaitOvraProvisioningState, OvraProvisioningState } from "@/model/ovraStatus";
import type { ScreenProps } from "@/navigation/params";
import { clock } from "@/platform/clock";
import { crashReporter } from "@/platform/crashReporter";
import { Actions } from "@/store/action";
import { useFlow } from "@/store/flow";
import { type RootState, useAppDispatch } from "@/store/hooks";
import { useCountry } from "@/store/selectors";
import { useKeepAwake, useOnForeground } from "@/ui/hooks";
import { LoadingOverlay } from "@/ui/sheets";
import { useHeader } from "@/ui/stack";

import { logged } from "../kit/logged";
import { SetupWaitingOvraImage, TapOvraImage } from "../kit/scenes";
import { useCompletion } from "../kit/useCompletion";
import { SetupPage } from "../shared/SetupPage";
import { askForRegistration } from "../state/askCloud";
import { postKeys, storeNewDevice } from "../state/requests";
import { ConnectivityManager, leaveAccessPoint } from "./ConnectivityManager";
import { tellSetupFailure } from "./dialogs";
import { type KeysEffect, type KeysEvent, keysFlow } from "./keysFlow";

function readOpening({ setup: { ovraStatus, ovraStatusLastUpdated } }: RootState) {
  const now = clock.now();
  return { hubState: ovraStatus?.state, statusAge: now - (ovraStatusLastUpdated?.getTime() ?? now) };
}

export function SetupTapOvraScreen({ params: { home }, navigation }: ScreenProps<"SetupTapOvra">) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const country = useCountry();
  const [{ hubState, statusAge }] = useState(() => readOpening(store.getState()));
  const tapRequire = hubState !== OvraProvisioningState.WaitForPost;
  useHeader({ title: i18n.t(tapRequire ? "Tap!" : "Setting Up") });
  const complete = useCompletion(home);
  useKeepAwake();

  useEffect(() => {
    if (!isWaitOvraProvisioningState(hubState ?? OvraProvisioningState.Undetermined)) {
      crashReporter.addBreadcrumb({ message: `the hub's state is ${hubState}` });
      crashReporter.captureMessage(`unexpected state ${hubState}`);
    }
    // The stream has to be back quickly once the phone has left the access point.
    dispatch(Actions.StreamBackoff({ enabled: false }));
    return () => void dispatch(Actions.StreamBackoff({ enabled: true }));
  }, [dispatch, hubState]);

  async function perform(effect: KeysEffect, send: (event: KeysEvent) => void) {
    const attempt = async (step: Promise<void>, type: KeysEvent["type"]) =>
      send({ type: (await logged(step, "handing the keys to the hub")) ? type : "failed" });
    switch (effect.type) {
      case "post":
        return attempt(dispatch(postKeys(effect.ssid, effect.password, effect.deviceCode)), "posted");
      case "leave":
        return attempt(ConnectivityManager.resetNetwork(), "left");
      case "leaveAnyway":
        return leaveAccessPoint();
      case "warn":
        return console.warn("invalid setup state");
      case "askCloud":
        return send(
          await dispatch(askForRegistration(home, { mac: store.getState().setup.ovraStatus?.mac })),
        );
      case "complete":
        await dispatch(storeNewDevice(home, effect.device));
        send({ type: "completed" });
        return complete(effect.device);
      case "fail":
        return tellSetupFailure(effect.reason, country, () => navigation.pop(2));
    }
  }

  const [{ status, end }, send] = useFlow(keysFlow, { retryCount: 0, statusAge }, perform);
  useOnForeground(() => send({ type: "foregrounded" }));
  return (
    <SetupPage
      description={tapRequire ? i18n.t("Tap the Ovra’s center to complete the setup.") : undefined}
      picture={tapRequire ? <TapOvraImage /> : <SetupWaitingOvraImage />}
      title={i18n.t(tapRequire ? "Tap the Ovra!" : "Almost there!")}
    >
      <LoadingOverlay caption={status && i18n.t(status)} visible={status !== undefined && end !== "done"} />
    </SetupPage>
  );
}
