import { useEffect, useState } from "react";
import { ActivityIndicator, Animated, View } from "react-native";

import { i18n } from "@/i18n";
import { backKey } from "@/platform/backKey";
import { TopLayer } from "@/platform/topLayer";
import { useSaid } from "@/ui/hooks/useSaid";
import { guardLastTap, nativeDriver } from "@/ui/press";
import { SubheadlineText } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

import { useTurn } from "./useTurn";

interface LoadingOverlayProps {
  visible: boolean;
  /** The caption appears under the spinner and says what is going on. */
  caption?: string;
}

/** The overlay covers everything, headers and open sheets included, and blocks every touch. */
export function LoadingOverlay({ visible, caption }: LoadingOverlayProps) {
  // A sheet that opened now would cover the overlay.
  useTurn(visible, true);
  useEffect(() => {
    if (!visible) return;
    // After a quick answer another button can lie under the finger, such as "Set Up" in the place of "Unlink".
    guardLastTap();
    // In the browser a dialog takes the back key only once it has faded in.
    return backKey.subscribe(() => true);
  }, [visible]);
  return visible ? (
    <TopLayer label={i18n.t("Please wait")}>
      <Waiting caption={caption} />
    </TopLayer>
  ) : null;
}

/** A short wait stays unseen, so that the screen doesn't flash. */
const SHOWN_AFTER = 300;

function Waiting({ caption }: Pick<LoadingOverlayProps, "caption">) {
  const { elements, surface } = useTheme().themeColors;
  const [opacity] = useState(() => new Animated.Value(0));
  const [isShown, setShown] = useState(false);
  useSaid(caption ?? (isShown ? i18n.t("Please wait") : undefined));
  useEffect(() => {
    const timing = { toValue: 1, delay: SHOWN_AFTER, duration: 150, useNativeDriver: nativeDriver };
    const animation = Animated.timing(opacity, timing);
    animation.start(({ finished }) => setShown(finished));
    return () => animation.stop();
  }, [opacity]);
  return (
    <Animated.View
      style={{
        flex: 1,
        alignItems: "center",
        justifyContent: "center",
        padding: 32,
        opacity,
        backgroundColor: CommonColors.transparent.black.black30,
      }}
    >
      <View
        style={{
          alignItems: "center",
          gap: 16,
          maxWidth: 280,
          padding: 24,
          borderRadius: 16,
          backgroundColor: surface.card.default,
          boxShadow: "0px 8px 32px rgba(0,0,0,0.24)",
        }}
      >
        <ActivityIndicator
          accessibilityLabel={i18n.t("Loading")}
          accessible
          color={elements.primary.highEmphasis}
          size="large"
        />
        {caption ? (
          <SubheadlineText role="status" style={{ textAlign: "center" }}>
            {caption}
          </SubheadlineText>
        ) : null}
      </View>
    </Animated.View>
  );
}
