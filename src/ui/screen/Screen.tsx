import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { type ReactNode, type Ref, useContext, useId } from "react";
import {
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { LinearGradient, Rect, Stop, Svg } from "react-native-svg";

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

/** This style centres content in a column on wide windows. */
export const column = { width: "100%", maxWidth: 760, alignSelf: "center", paddingHorizontal: 16 } as const;

/** The tab bar keeps clear of the lower edge by itself. */
function useLowerInset(): number {
  const { bottom } = useSafeAreaInsets();
  return useContext(BottomTabBarHeightContext) === undefined ? bottom : 0;
}

/** A list that fills a page without a footer scrolls on to the lower edge, and only its end keeps clear of it. */
export function useListStyles(paddingTop = 0) {
  const bottom = useLowerInset();
  return {
    contentContainerStyle: [column, { paddingTop, paddingBottom: 24 + bottom }],
    style: { marginBottom: -bottom },
  };
}

/** What scrolls under a footer fades out above it. Over an empty page the fade can't be seen. */
export function Fade({ color }: { color: string }) {
  const id = useId();
  return (
    <View style={styles.fade}>
      <Svg height="100%" width="100%">
        <LinearGradient id={id} x1="0" x2="0" y1="0" y2="1">
          <Stop offset="0" stopColor={color} stopOpacity={0} />
          <Stop offset="1" stopColor={color} />
        </LinearGradient>
        <Rect fill={`url(#${id})`} height="100%" width="100%" />
      </Svg>
    </View>
  );
}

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
  const bottom = useLowerInset();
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
          <View>
            <Fade color={backgroundColor} />
            <View style={[column, styles.footer, { paddingBottom: 16 + bottom }]}>{footer}</View>
          </View>
        ) : null}
      </View>
    </OnBackground>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: { paddingTop: 12, gap: 12 },
  fade: { position: "absolute", top: -20, left: 0, right: 0, height: 20, pointerEvents: "none" },
});
