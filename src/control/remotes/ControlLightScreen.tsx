import { ControlLightView } from "@/control/shared/remotes";
import { updateLightState } from "@/control/state";
import type { ApplianceLight, Signal } from "@/model/appliance";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { hapticFeedback } from "@/ui/utils";

import { RemoteWithSignals } from "./RemoteWithSignals";
import { useSend } from "./useSend";

export function ControlLightScreen({ appliance }: { appliance: ApplianceLight }) {
  const send = useSend();
  const buttonPressed = (button: Signal) => {
    hapticFeedback("impactMedium");
    void send(updateLightState(appliance.id, button.name ?? ""), () =>
      voiceShortcuts.donateLight(appliance, button),
    );
  };
  return (
    <RemoteWithSignals appliance={appliance}>
      <ControlLightView appliance={appliance} onButtonPressed={buttonPressed} />
    </RemoteWithSignals>
  );
}
