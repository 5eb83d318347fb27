import { StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import type { DiscoverItem } from "@/model/values";
import { RemoteImage } from "@/platform/remoteImage";
import { ScreenType, useSizeClasses } from "@/ui/layout";
import { Touchable } from "@/ui/press";
import { ErrorBoundary } from "@/ui/screen";
import { DescriptionText, SubheadlineBoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { tipsArrayToMatrix } from "../content";
import { onDiscoverLinkPressed } from "../onDiscoverLinkPressed";
import { CardRow } from "./CardRow";
import { SectionHeader } from "./SectionHeader";

const GAP = 8;

interface TipsViewProps {
  tips: DiscoverItem[];
  screenType: ScreenType;
  marginHorizontal: number;
}

export function TipsView({ tips, screenType, marginHorizontal }: TipsViewProps) {
  const { maxWidth } = useSizeClasses();
  const tipsItemWidth = screenType === ScreenType.Tablet ? 168 : maxWidth / 2;
  return (
    <>
      <SectionHeader marginHorizontal={marginHorizontal} title={i18n.t("Tips")} />
      <CardRow interval={tipsItemWidth} marginHorizontal={marginHorizontal}>
        {tipsArrayToMatrix(tips).map((column, index) => (
          <View key={`tips-${index}`} style={{ width: tipsItemWidth, gap: GAP }}>
            {column.map((tip, row) => (
              <ErrorBoundary fallback={null} key={row} name="Discover tip">
                <Tips screenType={screenType} tips={tip} tipsItemWidth={tipsItemWidth} />
              </ErrorBoundary>
            ))}
          </View>
        ))}
      </CardRow>
    </>
  );
}

interface TipsProps {
  tips: DiscoverItem;
  screenType: ScreenType;
  tipsItemWidth: number;
}

function Tips({ tips, screenType, tipsItemWidth }: TipsProps) {
  const { surface } = useTheme().themeColors;
  const width = tipsItemWidth - GAP;
  const height = screenType === ScreenType.Tablet ? 186 : width;
  return (
    <Touchable
      onPress={() => onDiscoverLinkPressed(tips)}
      role="link"
      style={[styles.card, { width, height, backgroundColor: surface.card.default }]}
      underlayColor={surface.card.pressed}
    >
      <RemoteImage uri={tips.icon_url} style={styles.icon} />
      <SubheadlineBoldText numberOfLines={2}>{tips.title}</SubheadlineBoldText>
      <DescriptionText numberOfLines={2} tone="secondary">
        {tips.description}
      </DescriptionText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, gap: 6, borderRadius: 16, overflow: "hidden" },
  icon: { width: 24, height: 24 },
});
