import { View } from "react-native";

import { URLs } from "@/api/links";
import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import { Button } from "@/ui/buttons";
import { CellSeparator } from "@/ui/cells";
import { Screen } from "@/ui/screen";
import { BodyText, InlineSupportLinkText } from "@/ui/text";

import { FAMILIES } from "../shared/hubs/drawings";
import { HubPicture } from "./HubPicture";
import { InstructionLabel } from "./texts";

const Link = ({ url, children }: { url: string; children: string }) => (
  <InlineSupportLinkText isBold jaURL={url} otherURL={URLs.EnglishFAQ} textElement={BodyText}>
    {children}
  </InlineSupportLinkText>
);

/** Explains how to make an installed hub forget its Wi-Fi network. */
export function ResetView({ device, onNext }: { device: Device; onNext: () => void }) {
  const isOld = FAMILIES[device.model()] === "ovra";
  const theProblemAfterSetup = (
    <Link url={isOld ? URLs.FlashingRedOldOvra : URLs.FlashingRedNewOvra}>
      {i18n.t("the problem after setup")}
    </Link>
  );
  const readMoreAboutHowToReset = (
    <Link url={isOld ? URLs.ReadMoreAboutHowToResetForOldOvra : URLs.ReadMoreAboutHowToResetForNewOvra}>
      {i18n.t("Learn more about wireless LAN update procedure and how to reset it")}
    </Link>
  );
  return (
    <Screen footer={<Button label={i18n.t("Next")} onPress={onNext} />}>
      <InstructionLabel>{i18n.t("If it's flashing red")}</InstructionLabel>
      <BodyText tone="secondary">
        {i18n.tt(
          "If Tavelo Ovra is flashing red, there is no connection to the cloud, or a wireless LAN connection is not established. Please do not reset and check {{theProblemAfterSetup}}. If the problem is still not resolved, please contact support.",
          { theProblemAfterSetup },
        )}
      </BodyText>
      <View style={{ marginTop: 24, marginHorizontal: -16 }}>
        <CellSeparator />
      </View>
      <InstructionLabel>{i18n.t("Wireless LAN reconfiguration")}</InstructionLabel>
      <BodyText tone="secondary">
        {i18n.tt(
          "To update your Tavelo Ovra wireless LAN settings, press the Reset button for 5 seconds to reset. {{readMoreAboutHowToReset}}",
          { readMoreAboutHowToReset },
        )}
      </BodyText>
      <HubPicture color={device.color()} model={device.model()} state="reset" />
    </Screen>
  );
}
