import { useEffect, useState } from "react";

import type { FoundBleDevice } from "@/api/stream";
import { useHubCommand } from "@/appliance_control/shared/hubCommand";
import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import { leaveOnce, useScreenNavigation } from "@/navigation/go";
import { Alert } from "@/platform/alert";
import { messageOf } from "@/store/actions/failures";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { tell } from "@/ui/dialogs";
import { useLatest } from "@/ui/hooks";

import { uuidStringToBase64 } from "./sesameKey";
import type { SesameKind } from "./sesameKinds";
import { useOpenSesameHelp } from "./SupportLink";

/** The hub looks for the device with this UUID once, when the screen opens. */
export function useSesameScan(kind: SesameKind, hub: Device, productUuid: string) {
  const navigation = useScreenNavigation();
  const { run, isWaiting } = useHubCommand();
  const [found, setFound] = useState<FoundBleDevice>();
  const [problem, setProblem] = useState<string>();

  const scan = useLatest(() => {
    const giveUp = (message: string) => tell(message, () => leaveOnce(navigation));
    const answer = { hasCome: false };
    run({
      kind: "scan",
      send: (trackingId) => kind.scan(hub, trackingId, uuidStringToBase64(productUuid)),
      isOutcome: () => !answer.hasCome,
      onResult({ error, results }) {
        answer.hasCome = true;
        const { code = 0 } = error ?? {};
        if (code > 0) giveUp(i18n.t("Request failed: {{error_code}}", { error_code: code }));
        else if (!results?.length) giveUp(i18n.t("{{type}} not found.", { type: kind.name }));
        else setFound(results[0]);
      },
      onTimeout: () => giveUp(i18n.t("Request timed out")),
      onReturn: "sendAgain",
      onFailure(failure) {
        showAPIAlert(failure);
        setProblem(messageOf(failure));
      },
    });
  });
  useEffect(() => scan(), [scan]);

  return { found, problem, isScanning: isWaiting };
}

/** A SESAME5 reports each phase of a command, and only the last one or a failure ends it. */
function isFinal({ error, metadata }: { error?: object; metadata?: object }): boolean {
  const { phase, max_phase }: { phase?: number; max_phase?: number } = metadata ?? {};
  return Boolean(error) || phase === undefined || max_phase === undefined || phase === max_phase;
}

/** The hub tries to connect to a found device. An answer that comes after the time-out still counts. */
export function useSesameVerification(kind: SesameKind, hub: Device, onVerified: (addr: string) => void) {
  const navigation = useScreenNavigation();
  const { run, isWaiting } = useHubCommand();
  const openHelp = useOpenSesameHelp();

  const showVerifyError = () =>
    Alert.alert(
      i18n.t("Failed to connect {{type}}", { type: kind.name }),
      i18n.t("Place the {{type}} near the Ovra and select the device on the screen again.", {
        type: kind.name,
      }),
      [{ text: i18n.t("Help"), onPress: openHelp }, { text: i18n.t("OK") }],
    );

  function verify(addr: string) {
    const answer = { isVerified: false };
    run({
      kind: kind.answersAs,
      send: (trackingId) => kind.verify(hub, trackingId, addr),
      isOutcome: (result) => !answer.isVerified && isFinal(result),
      onResult({ error }) {
        if (error) return showVerifyError();
        answer.isVerified = true;
        if (navigation.isFocused()) onVerified(addr);
      },
      onTimeout: showVerifyError,
      onReturn: "sendAgain",
      onFailure: (failure) => showAPIAlert(failure),
    });
  }

  return { verify, isVerifying: isWaiting };
}
