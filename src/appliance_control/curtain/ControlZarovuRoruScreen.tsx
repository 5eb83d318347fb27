import { useEffect, useLayoutEffect, useRef, useState } from "react";

import { logFailure } from "@/api/errors";
import type { ControlProps } from "@/control/shared/controlStack";
import { logShortcutFailure } from "@/control/shared/logShortcutFailure";
import { controlZarovuRoru, runCommand, selectUnanswered, signalStatusUpdate } from "@/control/state";
import { i18n } from "@/i18n";
import type { ZarovuRoruControlParams, ZarovuRoruState } from "@/model/appliance";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { Status } from "@/store/rootState";
import { useLatest, useOnChange } from "@/ui/hooks";
import { Screen } from "@/ui/screen";

import { useScreenAlerts } from "../parts/useScreenAlerts";
import { ControlZarovuRoru } from "../shared/curtain/ControlZarovuRoru";
import { morninErrorMsg } from "../shared/morninErrorMsg";
import { controlZarovuRoruErrors } from "../state";
import { createPendingSend } from "./pendingSend";

const withParams = (
  { devices = [] }: Partial<ZarovuRoruState>,
  { hi_speed_mode, mornin_plus_ids = "" }: ZarovuRoruControlParams,
): Partial<ZarovuRoruState> => ({
  devices: devices.map((unit) => ({ ...unit, active: mornin_plus_ids.split(",").includes(unit.id) })),
  hi_speed_mode: hi_speed_mode === "on",
});

export function ControlZarovuRoruScreen({
  appliance,
  navigation,
}: ControlProps<"MORNIN_PLUS", "ControlZarovuRoru">) {
  const dispatch = useAppDispatch();
  useControlErrorAlert();
  const unanswered = useAppSelector((state) => selectUnanswered(state, appliance.id)?.curtains);
  // The view sees this record until the user's last change is answered. An earlier answer would undo that change.
  const [held, setHeld] = useState(() => unanswered && withParams(appliance.mornin_plus, unanswered));
  const changes = useRef(0);

  const send = useLatest(async (params: ZarovuRoruControlParams) => {
    const sent = changes.current;
    const command = controlZarovuRoru(appliance.id, params);
    // Once the user has left, the header's status belongs to another appliance.
    if (navigation.isFocused()) await dispatch(runCommand(command));
    else await dispatch(command).catch(logFailure("the curtain's last change was not sent:"));
    if (sent === changes.current) setHeld(undefined);
    if (params.command)
      void logShortcutFailure(
        voiceShortcuts.donateZarovuRoru(appliance, params, appliance.mornin_plus.devices ?? []),
      );
  });
  const [{ sendSoon, sendNow }] = useState(() => createPendingSend((params) => void send(params)));
  // The remote may be opened again at once, and then builds on what was sent.
  useEffect(() => sendNow, [sendNow]);

  const update = (params: ZarovuRoruControlParams, isFromStore?: boolean) => {
    if (!isFromStore) {
      changes.current += 1;
      setHeld(held ?? appliance.mornin_plus);
    }
    dispatch(signalStatusUpdate(Status.Sending));
    sendSoon(params, isFromStore);
  };

  return (
    <Screen scroll={false}>
      <ControlZarovuRoru onCommand={update} onUpdate={update} zarovuRoru={held ?? appliance.mornin_plus} />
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
