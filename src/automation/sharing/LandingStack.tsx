import { useEffect } from "react";
import { View } from "react-native";

import { bannerLogEvent, GAScreenItemID } from "@/api/analytics";
import { logFailure } from "@/api/errors";
import { WarningCaption } from "@/automation/shared/conditions";
import { i18n } from "@/i18n";
import { goOnFromTabs, openIn } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { Button } from "@/ui/buttons";
import { Screen, ScreenPicture } from "@/ui/screen";
import { createStack } from "@/ui/stack";
import { BodyText, Title1BoldText, Title3BoldText } from "@/ui/text";
import { LightColors } from "@/ui/theme";

import { AutomationSharedLanding } from "./sharingPictures";

const centred = { textAlign: "center", marginTop: 24 } as const;

/** The link of a shared automation opens this screen. */
function AutomationSharedLandingScreen({ params }: ScreenProps<"AutomationSharedLanding">) {
  const { automationShared } = params;
  const { automation, summary, warnings, view_analytics_event: viewed } = automationShared;
  useEffect(() => void bannerLogEvent(viewed).catch(logFailure("the view was not logged:")), [viewed]);

  const show = () =>
    goOnFromTabs(() => {
      openIn("RootTab", "BottomTabAutomations");
      openIn("AutomationSuggested", "AutomationShared", { automationShared });
    });

  return (
    <Screen
      background="sand"
      contentStyle={{ paddingTop: 24 }}
      footer={
        <Button
          itemId={GAScreenItemID.AutomationSharedLanding_Show_Button}
          label={i18n.t("Show Automation")}
          onPress={show}
        />
      }
      margin={32}
    >
      <ScreenPicture height={160} width={200}>
        <AutomationSharedLanding />
      </ScreenPicture>
      <Title1BoldText role="heading" style={[centred, { marginTop: 40 }]}>
        {i18n.t("Let's add automation")}
      </Title1BoldText>
      <Title3BoldText style={centred}>{automation.name}</Title3BoldText>
      {summary ? <BodyText style={centred}>{summary}</BodyText> : null}
      <View style={{ marginTop: 16, gap: 8 }}>
        {(["trigger", "action", "home_filter"] as const).map((section) => (
          <WarningCaption
            color={LightColors.elements.primary.mediumEmphasis}
            key={section}
            style={{ marginHorizontal: 0 }}
          >
            {warnings?.[section]}
          </WarningCaption>
        ))}
      </View>
    </Screen>
  );
}

export default createStack({
  AutomationSharedLanding: { screen: AutomationSharedLandingScreen, header: "sand" },
});
