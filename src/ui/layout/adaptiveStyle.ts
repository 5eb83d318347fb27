import type { StyleProp, ViewStyle } from "react-native";

import { regularWidth, type SizeClasses, type WindowSize } from "./sizeClasses";

interface Options {
  sizeClasses: SizeClasses;
  window: WindowSize;
  isDisplayedAsModal?: boolean;
  baseStyle: StyleProp<ViewStyle>;
  compactStyle?: StyleProp<ViewStyle>;
}

/** A screen's content takes the full width on a phone, and a centred column on a tablet. */
export const adaptiveStyle = ({
  sizeClasses,
  window,
  isDisplayedAsModal,
  baseStyle,
  compactStyle,
}: Options): StyleProp<ViewStyle> =>
  sizeClasses.width === "compact" || isDisplayedAsModal
    ? [baseStyle, compactStyle]
    : [baseStyle, { width: regularWidth(window), alignSelf: "center" }];
