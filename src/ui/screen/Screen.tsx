import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { type ReactNode, type Ref, useContext } from "react";
import {
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { KeyboardAwareScrollView } from "@/ui/lists/KeyboardAwareScrollView";
import { FocusAwareStatusBar, useTheme } from "@/ui/theme";

import { type Background, colorOf, OnBackground } from "./backgrounds";
import { ErrorBoundary } from "./ErrorBoundary";

interface ScreenViewProps {
  children?: ReactNode;
  /** The footer stays at the lower edge while the content scrolls. */
  footer?: ReactNode;
  background?: Background;
  /** This much space is left at each side of the content. */
  margin?: number;
  /** `false` hands the whole width and height to content that scrolls by itself, or not at all. */
  scroll?: boolean;
  /** Lets the content take the whole width of a wide window. */
  wide?: boolean;
  /** A screen without a header sets this, since it reaches up to the status bar. */
  safeTop?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  scrollProps?: ScrollViewProps & { ref?: Ref<ScrollView> };
}

/** This style centres content in a column on wide windows. Lists take it as their `contentContainerStyle`. */
export const column = { width: "100%", maxWidth: 760, alignSelf: "center", paddingHorizontal: 16 } as const;

/** Lays out the page under a header. */
export function Screen({
  children,
  footer,
  background = "page",
  margin = 16,
  scroll = true,
  wide,
  safeTop,
  contentStyle,
  scrollProps,
}: ScreenViewProps) {
  const backgroundColor = colorOf(background, useTheme().themeColors);
  const insets = useSafeAreaInsets();
  // The tab bar keeps clear of the lower edge by itself.
  const bottom = useContext(BottomTabBarHeightContext) === undefined ? insets.bottom : 0;
  const edges = {
    paddingTop: safeTop ? insets.top : 0,
    paddingLeft: insets.left,
    paddingRight: insets.right,
  };
  const content = <ErrorBoundary name="Screen">{children}</ErrorBoundary>;
  return (
    <OnBackground background={background}>
      <View style={[styles.fill, edges, { backgroundColor }]}>
        {background === "sand" && (
          <FocusAwareStatusBar backgroundColor={backgroundColor} barStyle="dark-content" />
        )}
        {scroll ? (
          <KeyboardAwareScrollView
            {...scrollProps}
            contentContainerStyle={[
              !wide && column,
              { flexGrow: 1, paddingHorizontal: margin, paddingBottom: footer ? 16 : 24 + bottom },
              contentStyle,
            ]}
          >
            {content}
          </KeyboardAwareScrollView>
        ) : (
          <View style={[styles.fill, !footer && { paddingBottom: bottom }, contentStyle]}>{content}</View>
        )}
        {footer ? (
          <View style={[column, styles.footer, { paddingBottom: 16 + bottom }]}>{footer}</View>
        ) : null}
      </View>
    </OnBackground>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: { paddingTop: 12, gap: 12 },
});
