import { useState } from "react";

import type { ApplianceWithSignals } from "@/control/shared/remotes";
import { useScreenNavigation } from "@/navigation/go";
import { AddEditButtonsView } from "@/ui/header";

const LEARNING = {
  IR: "ControlIRDetectAppliance",
  TV: "ControlTVDetectAppliance",
  LIGHT: "ControlLightDetectAppliance",
} as const;

/** The hook keeps the edit mode of the learned signals, and puts the buttons to add and edit into the header. */
export function useSignalEditing(appliance: ApplianceWithSignals, onSwitched?: () => void) {
  const navigation = useScreenNavigation();
  const [isSwitchedOn, setIsSwitchedOn] = useState(false);
  // Without a signal there is nothing to edit, and the hint on the screen points at the button that adds one.
  const hasSignals = appliance.signals.length > 0;
  const edit = isSwitchedOn && hasSignals;
  const learn = () => {
    setIsSwitchedOn(false);
    navigation.navigate(LEARNING[appliance.type], {
      screen: "DetectAppliance",
      params: { detectionMode: "signal", appliance },
    });
  };
  const switchEdit = () => {
    setIsSwitchedOn(!edit && hasSignals);
    onSwitched?.();
  };
  return { edit, buttons: <AddEditButtonsView edit={edit} onPressAdd={learn} onPressEdit={switchEdit} /> };
}
