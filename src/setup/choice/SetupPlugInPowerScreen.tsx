/*
 * Tells the user to power the hub before its model is chosen, with words and a picture that depend
 * on the series picked earlier. The route params pass through unchanged, because the next screen
 * needs the same home and series flag.
 */
import { GAScreenItemID } from "@/api/analytics";
import { URLs, useOpenSupportURLWithCountry } from "@/api/links";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { Button } from "@/ui/buttons";
import { OutsideLink } from "@/ui/links/OutsideLink";
import { CommonColors } from "@/ui/theme";

import { SetupPowerImage } from "../kit/scenes";
import { SetupNotice } from "../kit/texts";
import { SetupPage } from "../shared/SetupPage";

export function SetupPlugInPowerScreen({ params, navigation }: ScreenProps<"SetupPlugInPower">) {
  const { isFromOvraE } = params;
  const readMore = useOpenSupportURLWithCountry(URLs.ReadSetupDetail);
  const footer = (
    <>
      <Button
        itemId={GAScreenItemID.SetupPluginPower_Next_Button}
        label={i18n.t("Next")}
        onPress={() => navigation.navigate("SelectOvra", params)}
      />
      <OutsideLink
        color={CommonColors.action}
        label={i18n.t("See more about the setup process")}
        onPress={readMore}
        style={{ marginVertical: 12 }}
      />
    </>
  );
  // These sentences are also the keys handed to `i18n.t` below, so rewording one here changes
  // which translation is looked up.
  const description = isFromOvraE
    ? "Please plug Tavelo Ovra E into an outlet near the front entrance."
    : "Connect the cable to Tavelo Ovra.";
  // The advice to start near the router is left out for the E series, whose description already
  // asks for an outlet near the front entrance.
  return (
    <SetupPage
      description={i18n.t(description)}
      footer={footer}
      picture={<SetupPowerImage isEnergy={isFromOvraE} />}
      title={i18n.t("Plug In")}
    >
      {!isFromOvraE && (
        <SetupNotice style={{ marginTop: 24 }}>
          {i18n.t(
            "For the initial setup we recommend that you place the Ovra near your Wi-Fi router.\nYou can relocate your Ovra after the setup process.",
          )}
        </SetupNotice>
      )}
    </SetupPage>
  );
}
