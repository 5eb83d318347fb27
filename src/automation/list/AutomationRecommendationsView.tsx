import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { bannerLogEvent, GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import { logFailure } from "@/api/errors";
import { i18n } from "@/i18n";
import type { AutomationRecommendation } from "@/model/automation";
import { openIn } from "@/navigation/go";
import { RemoteImage } from "@/platform/remoteImage";
import { deleteAutomationRecommendation } from "@/store/actions/automations";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { SectionTitle, TouchableCell } from "@/ui/cells";
import { useOnChange } from "@/ui/hooks";
import { Icon, IconName } from "@/ui/icons";
import { guardLastTap, Touchable } from "@/ui/press";
import { SubheadlineText } from "@/ui/text";
import { LightColors, useTheme } from "@/ui/theme";

interface RecommendationsProps {
  homeId: string;
  recommendations: AutomationRecommendation[];
}

export function AutomationRecommendationsView({ homeId, recommendations }: RecommendationsProps) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  useOnChange(recommendations.length, guardLastTap);

  const open = ({ id, shared_automation_id = "", click_analytics_event }: AutomationRecommendation) =>
    run({
      write: () => client.GetAutomationShared(shared_automation_id, homeId),
      leave: (automationShared) => {
        void bannerLogEvent(click_analytics_event).catch(logFailure("the suggestion was not logged:"));
        openIn("AutomationSuggested", "AutomationShared", {
          automationShared,
          automationRecommendationId: id,
        });
      },
    });

  const dismiss = ({ id = "" }: AutomationRecommendation) =>
    run({
      write: () => dispatch(deleteAutomationRecommendation(id)),
      alertTitle: i18n.t("Failed to delete automation recommendation"),
    });

  return (
    <>
      <SectionTitle label={i18n.t("SUGGESTED AUTOMATIONS")} />
      {recommendations.map((recommendation) => (
        <AutomationRecommendationCell
          key={recommendation.id}
          onDismiss={() => dismiss(recommendation)}
          onPress={() => open(recommendation)}
          recommendation={recommendation}
        />
      ))}
    </>
  );
}

interface CellProps {
  recommendation: AutomationRecommendation;
  onPress: () => void;
  onDismiss: () => void;
}

function AutomationRecommendationCell({
  recommendation: { title, image = {} },
  onPress,
  onDismiss,
}: CellProps) {
  const { themeCellStyle } = useTheme();
  const [isHeld, setIsHeld] = useState(false);
  return (
    <View style={[themeCellStyle.roundRect, { marginBottom: 16 }]}>
      <TouchableCell
        itemId={GAScreenItemID.Automation_Recommendation_Cell}
        onPress={onPress}
        onPressIn={() => setIsHeld(true)}
        onPressOut={() => setIsHeld(false)}
      >
        <View
          style={[
            styles.picture,
            { backgroundColor: isHeld ? image.underlay_color : image.background_color },
          ]}
        >
          <RemoteImage
            resizeMode="contain"
            uri={image.url}
            style={{ width: image.width, height: image.height, maxWidth: "100%" }}
          />
        </View>
        <SubheadlineText style={{ margin: 16 }}>{title}</SubheadlineText>
      </TouchableCell>
      {/* The cloud's pictures are light in both themes. */}
      <Touchable
        aria-label={i18n.t("Delete automation recommendation")}
        onPress={onDismiss}
        style={styles.dismiss}
      >
        <Icon color={LightColors.elements.primary.highEmphasis} name={IconName.Cross} size={16} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: "center", paddingVertical: 12 },
  dismiss: { position: "absolute", top: 0, right: 0, padding: 14 },
});
