import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";

import { i18n } from "@/i18n";
import type { DiscoverItem } from "@/model/values";
import { RemoteImage } from "@/platform/remoteImage";
import { TouchableText } from "@/ui/buttons";
import { ScreenType } from "@/ui/layout";
import { Touchable } from "@/ui/press";
import { ErrorBoundary } from "@/ui/screen";
import { CalloutBoldText, SubheadlineBoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { onDiscoverLinkPressed } from "../onDiscoverLinkPressed";
import { CardRow } from "./CardRow";
import { SectionHeader } from "./SectionHeader";

const CARD = 250;
const GAP = 8;

interface NewsViewProps {
  news: DiscoverItem[];
  screenType: ScreenType;
  marginHorizontal: number;
}

export function NewsView({ news, screenType, marginHorizontal }: NewsViewProps) {
  const navigation = useNavigation();
  return (
    <>
      <SectionHeader marginHorizontal={marginHorizontal} title={i18n.t("Latest news")}>
        <TouchableText hitSlop={16} onPress={() => navigation.navigate("DiscoverNews")}>
          <SubheadlineBoldText tone="link">{i18n.t("MORE")}</SubheadlineBoldText>
        </TouchableText>
      </SectionHeader>
      <CardRow
        interval={screenType === ScreenType.Tablet ? undefined : CARD + GAP}
        marginHorizontal={marginHorizontal}
      >
        {news.map((item, index) => (
          <ErrorBoundary fallback={null} key={index} name="Discover news">
            <News news={item} />
          </ErrorBoundary>
        ))}
      </CardRow>
    </>
  );
}

function News({ news }: { news: DiscoverItem }) {
  const { surface } = useTheme().themeColors;
  return (
    <Touchable
      onPress={() => onDiscoverLinkPressed(news)}
      pressedOpacity={0.6}
      role="link"
      style={styles.card}
    >
      <RemoteImage
        resizeMode="cover"
        uri={news.image_url}
        style={[styles.image, { backgroundColor: surface.container }]}
      />
      <CalloutBoldText numberOfLines={2} style={styles.title}>
        {news.title}
      </CalloutBoldText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { width: CARD, marginRight: GAP },
  image: { width: CARD, height: 158, borderRadius: 8 },
  title: { marginTop: 8 },
});
