import { ScrollView } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { openIn } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import { Button } from "@/ui/buttons";
import { Touchable } from "@/ui/press";
import { column } from "@/ui/screen";
import { BodyText, CalloutText } from "@/ui/text";

import { AutomationRecipeBanner } from "../guides/AutomationRecipeBanner";
import { AutomationRecommendationsView } from "./AutomationRecommendationsView";

/** A home without automations shows the cloud's suggestions, or else an invitation to make one. */
export function AutomationEmptyContents({ homeId }: { homeId: string }) {
  const recommendations = useAppSelector(({ account }) => account.rules.recommendations);
  const hasSuggestions = recommendations.length > 0;
  return (
    <ScrollView contentContainerStyle={[column, { paddingTop: hasSuggestions ? 40 : 32, paddingBottom: 24 }]}>
      {!hasSuggestions && (
        <BodyText style={{ marginBottom: 32 }} tone="secondary">
          {i18n.t("Let's make your life more convenient by automatically operating home appliances.")}
        </BodyText>
      )}
      <Button
        itemId={GAScreenItemID.Automations_AddAutomation_Button}
        label={i18n.t("Add Automation")}
        onPress={() => openIn("AutomationAdd", "AutomationNew")}
      />
      <Touchable
        onPress={() => openIn("AutomationTutorial", "AutomationHowItWorks")}
        pressedOpacity={0.5}
        style={{ alignSelf: "center", marginTop: 4, padding: 12 }}
      >
        <CalloutText tone="action">{i18n.t("How it works")}</CalloutText>
      </Touchable>
      {hasSuggestions ? (
        <AutomationRecommendationsView homeId={homeId} recommendations={recommendations} />
      ) : (
        <AutomationRecipeBanner />
      )}
    </ScrollView>
  );
}
