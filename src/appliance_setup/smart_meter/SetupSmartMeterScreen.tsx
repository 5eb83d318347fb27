import { useEffect } from "react";

import { errorEncounteredEventSmartMeterForm, logEvent } from "@/api/analytics";
import { logFailure } from "@/api/errors";
import { blufiBluetoothInitialize } from "@/blufi/shared";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { Alert } from "@/platform/alert";
import { keepAwake } from "@/platform/keepAwake";
import { ScanningView } from "@/setup/shared/ScanningView";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { hasSmartmeter } from "@/store/selectors";
import { tell } from "@/ui/dialogs";
import { useBackGuard, useLatest } from "@/ui/hooks";

import type { Mistake } from "../route_b/routeBPair";
import { SetupSmartMeterForm } from "../route_b/SetupSmartMeterForm";
import { loadingFooterMessage, spinnerVisible } from "./setupStates";
import { errorPlace } from "./smartMeterFlow";
import { useSmartMeterSetup } from "./useSmartMeterSetup";

export function SetupSmartMeterScreen({ params: { device, home } }: ScreenProps<"SetupSmartMeter">) {
  const dispatch = useAppDispatch();
  const hasMeter = useAppSelector((state) => hasSmartmeter(state, device, home));
  const begin = useLatest(() => {
    dispatch(blufiBluetoothInitialize());
    if (!hasMeter) return;
    tell(
      i18n.t(
        "Tavelo Ovra E can only connect to one smart meter at a time. You will still be able to view the past data after the re-verification.",
      ),
    );
  });
  useEffect(() => begin(), [begin]);

  const { setup, entry, submit, send } = useSmartMeterSetup(device);
  const { stage, trackingId, error } = setup;
  const progress = useAppSelector(({ addAppliance }) =>
    trackingId ? addAppliance.elScanProgress[trackingId] : undefined,
  );
  const isBusy = spinnerVisible(stage);
  useEffect(() => (isBusy ? keepAwake.start() : undefined), [isBusy]);
  useBackGuard(isBusy, () =>
    Alert.alert(i18n.t("Confirmation"), i18n.t("Do you want to interrupt and return to the input screen?"), [
      { text: i18n.t("Back"), style: "destructive", onPress: () => send({ type: "aborted" }) },
      { text: i18n.t("Continue"), style: "cancel" },
    ]),
  );

  const tellMistake = ({ text, reason }: Mistake) => {
    logEvent(errorEncounteredEventSmartMeterForm(reason, ...errorPlace(device))).catch(
      logFailure("the form's mistake was not logged:", "warn"),
    );
    tell(i18n.t(text));
  };

  if (!isBusy && !error)
    return <SetupSmartMeterForm initialValues={entry} onError={tellMistake} onSubmit={submit} />;
  return (
    <ScanningView
      error={error && { ...error, onTryAgain: () => send({ type: "tryAgain" }) }}
      footer={loadingFooterMessage(stage, progress)}
      message={i18n.t("Setup may take 5~10 minutes")}
      title={i18n.t("SMART_METER_Looking for a device")}
    />
  );
}
