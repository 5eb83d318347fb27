/*
 * Turns the newest infrared signal in the store into the next step of the flow. For a new air
 * conditioner, television or light the signal goes to the cloud, and a recognised model opens its
 * check screen. Other signals are learned after a test of their length, which leads to the
 * confirmation or to the button editor. Alerts can stay open for long, so the handlers behind them
 * test the focus again before they navigate.
 */
import { useRef } from "react";

import { describeError } from "@/api/errors";
import { URLs, useOpenSupportURLWithCountry } from "@/api/links";
import type { StreamEventIr } from "@/api/stream";
import { i18n, type TextKey } from "@/i18n";
import type { ApplianceModel } from "@/model/appliance";
import { useScreenNavigation } from "@/navigation/go";
import { Alert } from "@/platform/alert";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { isInOtherHome } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { tell } from "@/ui/dialogs";
import { useOnChange } from "@/ui/hooks";

import type { Detection } from "../params";
import {
  detectAppliance,
  detectLightAppliance,
  detectSignal,
  detectTVAppliance,
  switchDetectIrApplianceType,
} from "../state/actions";
import { isValidSignal } from "./isValidSignal";

/**
 * Holds what differs between the kinds: the request, the route for a match and the text for a
 * miss. The type of detect is taken from detectAppliance, so the other requests must fit its
 * arguments and result.
 */
interface Preset {
  detect: typeof detectAppliance;
  check: "CheckAppliance" | "CheckTVAppliance" | "CheckLightAppliance";
  notIdentified: TextKey;
}

/** The cloud can recognise the remote controls of these kinds. */
const PRESETS: Partial<Record<string, Preset>> = {
  AC: {
    detect: detectAppliance,
    check: "CheckAppliance",
    notIdentified: "Couldn't identify the air conditioner. Let's manually register the appliance!",
  },
  TV: {
    detect: detectTVAppliance,
    check: "CheckTVAppliance",
    notIdentified: "Couldn't identify the tv. Let's manually register the appliance!",
  },
  LIGHT: {
    detect: detectLightAppliance,
    check: "CheckLightAppliance",
    notIdentified: "Couldn't identify the light. Let's manually register the appliance!",
  },
};

/**
 * Acts on each signal that a hub captures while the screen is in front, one at a time. In another home somebody
 * may just be using a remote.
 */
export function useSignalDetection(detection: Detection): void {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const lastIrSignal = useAppSelector(({ stream }) => stream.lastIrSignal);
  // Before the first signal there is no device to look up, so the && stops there. The falsy result
  // does not count as foreign, and the handler below tests for the missing event itself.
  const isForeign = useAppSelector((state) => lastIrSignal && isInOtherHome(state, lastIrSignal.device));
  const openHelp = useOpenSupportURLWithCountry(URLs.HowDoIRecognizeIR);
  // A ref is enough because a miss changes nothing on the screen. It is not cleared, so while the
  // screen stays mounted every miss after the first one brings the alert.
  const hasMissed = useRef(false);
  // A failed request is reported at once and does not count as a miss.
  const { run } = useRequest({
    onFailure(failure) {
      console.log("the signal was not identified:", describeError(failure));
      tell(i18n.t("Failed to detect signal"));
    },
  });

  function keep(event: StreamEventIr) {
    // A later signal may have opened the next screen while an alert about this one was open.
    if (!navigation.isFocused()) return;
    // The confirmation is opened without params, so the signal and its hub have to be dispatched
    // before it.
    dispatch(detectSignal(event.toSignal(), event.device));
    if (detection.detectionMode === "appliance") navigation.navigate("ConfirmAppliance");
    else navigation.navigate("EditSignalButton", { appliance: detection.appliance });
  }

  // Data that is no array counts as length 0 and is therefore valid. On a hub with a limit of
  // 1024, a signal of 900 values is kept at once, one of 1010 only after the user agrees, and one
  // of 1024 cannot be registered.
  function learn(event: StreamEventIr) {
    const verdict = isValidSignal(Array.isArray(event.data) ? event.data.length : 0, event.device.model());
    const help = { text: i18n.t("Help"), onPress: openHelp };
    if (verdict === "valid") keep(event);
    else if (verdict === "invalid")
      Alert.alert("", i18n.t("Failed to detect signal"), [help, { text: i18n.t("OK") }]);
    else
      Alert.alert("", i18n.t("This signal might not work. Do you still want to register this signal?"), [
        { text: i18n.t("Try Again"), style: "cancel" },
        help,
        { text: i18n.t("Register"), onPress: () => keep(event) },
      ]);
  }

  // Gives up on the preset and goes on with the type "IR", for which the confirmation leads to the
  // editor of the first button.
  function learnInstead() {
    if (!navigation.isFocused()) return;
    dispatch(switchDetectIrApplianceType("IR"));
    navigation.navigate("ConfirmAppliance");
  }

  function propose({ check, notIdentified }: Preset, model: ApplianceModel | undefined) {
    if (model) navigation.navigate(check, { model, isDetected: true });
    // The first miss is often a badly aimed remote, and the user presses again anyway.
    else if (!hasMissed.current) hasMissed.current = true;
    else
      Alert.alert("", i18n.t(notIdentified), [
        { text: i18n.t("Retry") },
        { text: i18n.t("OK"), onPress: learnInstead },
      ]);
  }

  // A signal from another home, or one that comes while another screen is in front, is dropped and
  // not kept for later. When a button is added, or when the type has no preset, the signal is
  // learned. Only the first model of an answer is proposed; an empty answer gives undefined, which
  // propose takes as a miss.
  useOnChange(lastIrSignal, (event) => {
    if (!event || isForeign || !navigation.isFocused()) return;
    const preset = detection.detectionMode === "appliance" && PRESETS[detection.type];
    if (!preset) return learn(event);
    void run({
      write: () => dispatch(preset.detect(event.toSignal(), event.device)),
      leave: ([first]) => propose(preset, first),
    });
  });
}
