import { StyleSheet, View } from "react-native";

import type { DiscoverItem } from "@/model/values";
import { RemoteImage } from "@/platform/remoteImage";
import { Touchable } from "@/ui/press";
import { BodyBoldText, Caption1BoldText } from "@/ui/text";
import { CommonColors, type Palette } from "@/ui/theme";

import { categoryOf } from "../content";
import { onDiscoverLinkPressed } from "../onDiscoverLinkPressed";

interface NewsItemProps {
  news: DiscoverItem;
  index: number;
  themeColors: Palette;
}

/** A large item shows its picture above its text. */
export const NewsColumnView = (props: NewsItemProps) => (
  <NewsItem {...props} imageStyle={styles.large} style={styles.column} />
);

/** A small item shows its picture beside its text. */
export const NewsRowView = (props: NewsItemProps) => (
  <NewsItem {...props} imageStyle={styles.small} style={styles.row} />
);

interface Layout {
  style: typeof styles.column | typeof styles.row;
  imageStyle: typeof styles.large | typeof styles.small;
}

const NewsItem = ({ news, index, themeColors, style, imageStyle }: NewsItemProps & Layout) => (
  <Touchable
    onPress={() => onDiscoverLinkPressed(news)}
    pressedOpacity={0.6}
    role="link"
    style={[style, index > 0 && { marginTop: 24 }]}
  >
    <RemoteImage
      resizeMode="cover"
      uri={news.image_url}
      style={[styles.image, imageStyle, { backgroundColor: themeColors.surface.container }]}
    />
    <View style={styles.words}>
      <Caption1BoldText numberOfLines={1} style={{ color: CommonColors.sand.sand200 }}>
        {categoryOf(news)}
      </Caption1BoldText>
      <BodyBoldText numberOfLines={2}>{news.title}</BodyBoldText>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 16 },
  image: { borderRadius: 8 },
  large: { width: "100%", aspectRatio: 19 / 12 },
  small: { width: 120, height: 90 },
  words: { flexShrink: 1, gap: 4 },
});
