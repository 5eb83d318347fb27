/*
 * Draws the tappable cards of the model choice and lays out model entries in a grid. A card can
 * stand alone with several pictures, or the grid can fill it from an entry. Whether a subtitle is
 * given decides its look: with one it gets the smaller title with a bound number, without one the
 * larger headline. The grid derives its columns and picture size from the window.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { DeviceModel } from "@/model/device";
import { TouchableCell, type TouchableCellProps } from "@/ui/cells";
import { SMALL_SCREEN_WIDTH, useSizeClasses } from "@/ui/layout";
import { Caption1Text, HeadlineText, SubheadlineBoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";
import { getTestID } from "@/ui/utils";

import { ModelImage } from "../shared/SetupCompleteImage";
import type { ModelEntry } from "./models";

/**
 * The picked props are not read by the card but spread onto the touchable cell as they are.
 */
interface CardProps extends Pick<TouchableCellProps, "itemId" | "testID" | "onPress"> {
  title: string;
  subtitle?: string;
  children: ReactNode;
}

/** A model's number never stands alone on a line. */
const withBoundNumber = (name: string) => name.replace(/ (\d)$/, "\u00A0$1");

/**
 * The accessibility label takes the plain title, without the no-break space that the visible title
 * may get.
 */
export function Card({ title, subtitle, children, ...touch }: CardProps) {
  const { roundRect } = useTheme().themeCellStyle;
  // Two cards side by side on a small phone need the room, or the models' names break in the middle.
  const isNarrow = useSizeClasses().window.width <= SMALL_SCREEN_WIDTH && subtitle !== undefined;
  return (
    <TouchableCell
      {...touch}
      aria-label={title}
      style={[roundRect, styles.card, isNarrow && { paddingHorizontal: 10 }]}
    >
      {subtitle ? (
        <SubheadlineBoldText>{withBoundNumber(title)}</SubheadlineBoldText>
      ) : (
        <HeadlineText>{title}</HeadlineText>
      )}
      {subtitle ? <Caption1Text tone="secondary">{subtitle}</Caption1Text> : null}
      <View style={styles.picture}>{children}</View>
    </TouchableCell>
  );
}

interface ModelGridProps {
  entries: ModelEntry[];
  itemId: string;
  onChoose: (entry: ModelEntry) => void;
}

/**
 * The `testID` of an entry is also its React key, so it must be unique within the list.
 */
export function ModelGrid({ entries, itemId, onChoose }: ModelGridProps) {
  const { sizeClasses, window } = useSizeClasses();
  const columns = sizeClasses.width === "compact" ? 2 : 3;
  // A window 375 wide in two columns gives 187.5 for each, which is above 180, so pictures are
  // 132. At 360 the share is exactly 180 and they are 100. The first mini is then drawn at 0.8 of
  // that, so 105.6 or 80.
  const size = window.width / columns > 180 ? 132 : 100;
  return (
    <View style={styles.grid}>
      {entries.map((entry) => (
        <View key={entry.testID} style={{ width: `${100 / columns}%`, padding: 8 }}>
          <Card
            itemId={itemId}
            onPress={() => onChoose(entry)}
            subtitle={entry.deviceNames}
            testID={getTestID(entry.testID)}
            title={entry.label}
          >
            <ModelImage
              model={entry.model}
              size={entry.model === DeviceModel.OvraMini1stGen ? size * 0.8 : size}
            />
          </Card>
        </View>
      ))}
    </View>
  );
}

/**
 * The grid's negative margin of 8 cancels the padding of 8 around each cell, so the outer cards
 * line up with the content above them.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, minHeight: 210, padding: 16, gap: 4 },
  picture: { flexGrow: 1, flexDirection: "row", alignItems: "flex-end", justifyContent: "center" },
  grid: { flexDirection: "row", flexWrap: "wrap", marginHorizontal: -8 },
});
