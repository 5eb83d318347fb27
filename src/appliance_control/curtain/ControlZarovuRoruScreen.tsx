import { useLayoutEffect, useState } from "react";

import type { ControlProps } from "@/control/shared/controlStack";
import { logShortcutFailure } from "@/control/shared/logShortcutFailure";
import { controlZarovuRoru, runCommand, signalStatusUpdate } from "@/control/state";
import { i18n } from "@/i18n";
import type { ZarovuRoruControlParams } from "@/model/appliance";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { Status } from "@/store/rootState";
import { useLatest, useOnChange } from "@/ui/hooks";
import { Screen } from "@/ui/screen";

import { useScreenAlerts } from "../parts/useScreenAlerts";
import { ControlZarovuRoru } from "../shared/curtain";
import { morninErrorMsg } from "../shared/morninErrorMsg";
import { controlZarovuRoruErrors } from "../state";
import { createPendingSend } from "./pendingSend";

export function ControlZarovuRoruScreen({ appliance }: ControlProps<"MORNIN_PLUS", "ControlZarovuRoru">) {
  const dispatch = useAppDispatch();
  useControlErrorAlert();

  const send = useLatest(async (params: ZarovuRoruControlParams) => {
    await dispatch(runCommand(controlZarovuRoru(appliance.id, params)));
    if (params.command)
      void logShortcutFailure(
        voiceShortcuts.donateZarovuRoru(appliance, params, appliance.mornin_plus.devices ?? []),
      );
  });
  const [sendSoon] = useState(() => createPendingSend((params) => void send(params)));

  const update = (params: ZarovuRoruControlParams, isFromStore?: boolean) => {
    dispatch(signalStatusUpdate(Status.Sending));
    sendSoon(params, isFromStore);
  };

  return (
    <Screen scroll={false}>
      <ControlZarovuRoru onCommand={update} onUpdate={update} zarovuRoru={appliance.mornin_plus} />
    </Screen>
  );
}

/** Tells of the first error that the openers report, and of no further one until the user has answered. */
function useControlErrorAlert() {
  const dispatch = useAppDispatch();
  const { alert } = useScreenAlerts();
  const [first] = useAppSelector(({ zarovuRoru }) => zarovuRoru.controlErrors);
  // Errors from before the screen was opened are dropped unseen.
  useLayoutEffect(() => void dispatch(controlZarovuRoruErrors([])), [dispatch]);
  useOnChange(first !== undefined, () => {
    if (!first) return;
    const ok = { text: i18n.t("OK"), onPress: () => void dispatch(controlZarovuRoruErrors([])) };
    alert(i18n.t("Failed to control mornin' plus"), morninErrorMsg(first.error_code), [ok], {
      cancelable: false,
    });
  });
}
