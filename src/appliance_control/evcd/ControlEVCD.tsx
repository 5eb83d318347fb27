/*
 * Draws the control screen of an EV charger: the stored energy, a gauge of the charge level, a row
 * of mode buttons and a lock or unlock button in the footer. It sends nothing itself: presses go
 * out through the callback props, and new values come back in the charger prop. The waiting prop
 * starts a busy state that swaps the gauge for an animation and disables the buttons. That state
 * ends only when the animation reports its end after waiting has turned false.
 */
import { useRef, useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { toText } from "@/model/json";
import { type LottieHandle, LottieView } from "@/platform/lottie";
import { Button } from "@/ui/buttons";
import { Screen } from "@/ui/screen";
import { CommonColors, useTheme } from "@/ui/theme";

import { operationModeSettingButton } from "../battery/batteryRules";
import { StoredEnergy } from "../battery/StoredEnergy";
import { SVG_CIRCULAR_PROGRESS_SIZE, SvgCircularProgress } from "../battery/SvgCircularProgress";
import { type EchonetAppliance, labelsOf, propertiesOf } from "../echonet/properties";
import { Gap } from "../parts/Gap";
import { ButtonRow, OperationButton } from "../parts/OperationButton";
import { readCharger } from "./chargerRules";
import { waitingAnimations } from "./waitingAnimation";

interface ControlEVCDProps {
  charger: EchonetAppliance;
  waiting: boolean;
  onPressMode: (mode: string) => void;
  onPressLock: () => void;
  onPressUnlock: () => void;
}

/**
 * The buttons appear in this order. A mode that the charger has no label for gets no button.
 */
const MODES = ["charging", "discharging", "standby"];

/**
 * Standby has no entry, so the gauge then gets undefined for both of its colours.
 */
const GAUGE_COLORS: Partial<Record<string, string>> = {
  charging: CommonColors.orange.orange300,
  discharging: CommonColors.blue.blue300,
};

export function ControlEVCD({ charger, waiting, onPressMode, onPressLock, onPressUnlock }: ControlEVCDProps) {
  // The busy state outlasts the wait until the animation has finished its pass.
  const [isBusy, setBusy] = useState(waiting);
  // Setting state during render makes React render again before it shows anything, so the gauge
  // isn't seen for a moment with old values. The check of isBusy keeps this from repeating without
  // end.
  if (waiting && !isBusy) setBusy(true);

  const properties = propertiesOf(charger);
  // It gets isBusy and not waiting, so the values stay hidden and the modes disabled until the
  // last pass of the animation is over.
  const { controllable, needsLock, percent, kWh } = readCharger(properties, isBusy);
  // A missing mode becomes an empty text, which equals none of the MODES, so no button is marked
  // as current.
  const current = toText(properties.operation_mode_setting) ?? "";
  const labels = labelsOf(charger, "operation_mode_setting");

  const lockButton = (
    <Button
      disabled={isBusy}
      itemId={
        needsLock
          ? GAScreenItemID.ControlEVCD_LockCharger_Button
          : GAScreenItemID.ControlEVCD_UnlockCharger_Button
      }
      label={i18n.t(needsLock ? "Lock charger" : "Unlock charger")}
      onPress={needsLock ? onPressLock : onPressUnlock}
      outlined={!needsLock}
    />
  );

  return (
    <Screen footer={lockButton}>
      <View style={{ flexGrow: 100, alignItems: "center", justifyContent: "center", paddingVertical: 8 }}>
        <StoredEnergy kWh={kWh} />
        <Gap size={60} />
        {isBusy ? (
          <WaitingAnimation onEnd={() => setBusy(false)} repeats={waiting} />
        ) : (
          <SvgCircularProgress
            endColor={GAUGE_COLORS[current]}
            percent={percent}
            startColor={GAUGE_COLORS[current]}
          />
        )}
      </View>
      <ButtonRow buttonWidth={88}>
        {MODES.filter((mode) => labels[mode]).map((mode) => (
          <OperationButton
            disabled={!controllable}
            icon={operationModeSettingButton(mode)}
            isCurrent={mode === current}
            key={mode}
            label={labels[mode]?.label ?? mode}
            onPress={() => onPressMode(mode)}
          />
        ))}
      </ButtonRow>
      <Gap least={0} size={12} />
    </Screen>
  );
}

/**
 * Plays one pass at a time instead of looping, because the end of a pass is the moment to decide:
 * play again while repeats is true, or call onEnd. A pass has 48 frames, so a wait that is over at
 * frame 10 still shows the other 38.
 */
function WaitingAnimation({ repeats, onEnd }: { repeats: boolean; onEnd: () => void }) {
  const { currentTheme } = useTheme();
  const player = useRef<LottieHandle>(null);
  return (
    <View accessible aria-label={i18n.t("Loading")} role="progressbar">
      <LottieView
        autoPlay
        loop={false}
        onAnimationFinish={() => (repeats ? player.current?.play() : onEnd())}
        ref={player}
        source={waitingAnimations[currentTheme]}
        style={{ width: SVG_CIRCULAR_PROGRESS_SIZE, height: SVG_CIRCULAR_PROGRESS_SIZE }}
      />
    </View>
  );
}
