import { useNavigation } from "@react-navigation/native";
import { StyleSheet, useWindowDimensions, View } from "react-native";

import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import type { DiscoverChecklist } from "@/model/values";
import { Icon } from "@/ui/icons";
import { SMALL_SCREEN_WIDTH } from "@/ui/layout";
import { Touchable } from "@/ui/press";
import { CalloutBoldText, Caption1BoldText, SubheadlineBoldText } from "@/ui/text";
import { CommonColors, LightColors } from "@/ui/theme";

import { countSteps } from "../content";

const { amber } = CommonColors;
// The amber background is light in both themes, so the text stays dark.
const ink = LightColors.elements.primary.highEmphasis;

export function SetupChecklistBannerCell({ setup_checklist }: { setup_checklist: DiscoverChecklist }) {
  const navigation = useNavigation();
  const { done, total } = countSteps(setup_checklist);
  const isNarrow = useWindowDimensions().width <= SMALL_SCREEN_WIDTH;
  return (
    <Touchable
      onPress={() => navigation.navigate("RootSetupChecklist")}
      style={styles.banner}
      underlayColor={amber.amber700}
    >
      <View style={styles.row}>
        <Icon color={ink} name={IconName.Notifications} size={20} />
        <Caption1BoldText style={{ color: ink }}>{i18n.t("GETTING STARTED")}</Caption1BoldText>
      </View>
      <View style={styles.divider} />
      <View style={styles.row}>
        <SubheadlineBoldText numberOfLines={2} style={[styles.text, isNarrow && { fontSize: 13 }]}>
          {i18n.t("To improve your daily life, we guide you through the setup process.")}
        </SubheadlineBoldText>
        <View style={styles.pill}>
          <CalloutBoldText style={{ color: ink }}>{`${done}/${total}`}</CalloutBoldText>
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { padding: 16, borderRadius: 16, overflow: "hidden", backgroundColor: amber.amber500 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  divider: { height: 1, marginVertical: 12, backgroundColor: LightColors.overlay.overlay150 },
  text: { flex: 1, color: ink },
  pill: {
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: CommonColors.transparent.white.white60,
  },
});
