import type { ReactNode } from "react";
import { ScrollView, View, type ViewStyle } from "react-native";

interface CardRowProps {
  /** The row snaps at multiples of this width. Without it the row scrolls freely. */
  interval?: number;
  marginHorizontal: number;
  children: ReactNode[];
}

// Browsers snap to the edge of the row unless told of its margin.
const snapInset = (scrollPaddingLeft: number) => ({ scrollPaddingLeft }) as ViewStyle;

/** Shows cards side by side in a row that scrolls only when there is more than one. */
export function CardRow({ interval, marginHorizontal, children }: CardRowProps) {
  if (children.length <= 1) return <View style={{ flexDirection: "row", marginHorizontal }}>{children}</View>;
  const isPaged = interval !== undefined;
  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={{ paddingHorizontal: marginHorizontal }}
      decelerationRate={isPaged ? "fast" : "normal"}
      disableIntervalMomentum={isPaged}
      horizontal
      pagingEnabled={isPaged}
      showsHorizontalScrollIndicator={false}
      snapToInterval={interval}
      // A scroll view grows to fill a tall window unless told otherwise.
      style={[{ flexGrow: 0 }, isPaged && snapInset(marginHorizontal)]}
    >
      {children}
    </ScrollView>
  );
}
