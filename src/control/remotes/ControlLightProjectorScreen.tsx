import { client } from "@/api/client";
import { ControlLightProjectorView } from "@/control/shared/remotes";
import { postCommand } from "@/control/state";
import type { ApplianceLightProjector, LayoutButton } from "@/model/appliance";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { Screen } from "@/ui/screen";

import { useSend } from "./useSend";

export function ControlLightProjectorScreen({ appliance }: { appliance: ApplianceLightProjector }) {
  const send = useSend();
  const buttonPressed = (button: LayoutButton) =>
    void send(
      postCommand(() => client.SendLightProjectorButton(appliance.id, button.name ?? "")),
      () => voiceShortcuts.donateLightProjector(appliance, button),
    );
  return (
    <Screen scroll={false}>
      <ControlLightProjectorView appliance={appliance} onPress={buttonPressed} />
    </Screen>
  );
}
