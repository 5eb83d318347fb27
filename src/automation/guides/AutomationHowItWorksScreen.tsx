import { i18n } from "@/i18n";
import { Screen } from "@/ui/screen";
import { BodyText } from "@/ui/text";

import { AutomationRecipeBanner } from "./AutomationRecipeBanner";
import { HowItWorks1, HowItWorks2, HowItWorks3 } from "./guidePictures";

export const AutomationHowItWorksScreen = () => (
  <Screen contentStyle={{ paddingTop: 24, gap: 16 }}>
    <BodyText style={{ marginBottom: 8 }}>
      {i18n.t(
        "Set up automation to make your home smarter. For example, you can automatically turn on your A/C when it reaches a certain temperature.",
      )}
    </BodyText>
    <HowItWorks1 />
    <BodyText tone="secondary">
      {i18n.t("1. In the Automation tab, tap the + button to add automation")}
    </BodyText>
    <HowItWorks2 />
    <BodyText tone="secondary">
      {i18n.t("2. Tap ‘Add Trigger’ to add condition that will trigger the automation")}
    </BodyText>
    <HowItWorks3 />
    <BodyText tone="secondary">
      {i18n.t("3. To add actions that your automation will perform, tap ‘Add Action’")}
    </BodyText>
    <AutomationRecipeBanner />
  </Screen>
);
