import { client } from "@/api/client";
import { ControlTVView } from "@/control/shared/remotes";
import { postCommand } from "@/control/state";
import type { ApplianceTV, Signal } from "@/model/appliance";
import { voiceShortcuts } from "@/platform/voiceShortcuts";

import { RemoteWithSignals } from "./RemoteWithSignals";
import { useSend } from "./useSend";

export function ControlTVScreen({ appliance }: { appliance: ApplianceTV }) {
  const send = useSend();
  const buttonPressed = (button: Signal) =>
    void send(
      postCommand(() => client.SendTVButton(appliance.id, button.name ?? "")),
      () => voiceShortcuts.donateTV(appliance, button),
    );
  return (
    <RemoteWithSignals appliance={appliance}>
      <ControlTVView appliance={appliance} onButtonPressed={buttonPressed} />
    </RemoteWithSignals>
  );
}
