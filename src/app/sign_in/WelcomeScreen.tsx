import { useState } from "react";
import { Animated, type LayoutChangeEvent, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { CountryLinking, URLs } from "@/api/links";
import { Logotype } from "@/assets/Logotype";
import type { ScreenProps } from "@/navigation/params";
import { calculateBottomSpace } from "@/ui/layout";
import { CommonColors, FocusAwareStatusBar } from "@/ui/theme";

import { useEntryAnimation } from "./useEntryAnimation";
import { WelcomeFooter } from "./WelcomeFooter";

const BLUE = CommonColors.taveloBlue.taveloBlue900;

export function WelcomeScreen({ navigation }: ScreenProps<"Welcome">) {
  const insets = useSafeAreaInsets();
  const [footerHeight, setFooterHeight] = useState(0);
  const { rise, fade } = useEntryAnimation(footerHeight > 0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    nativeEvent.layout.height > 0 && setFooterHeight(nativeEvent.layout.height);
  // The logo rises from the middle of the window, where the launch screen leaves it, to the middle of the space
  // above the footer.
  const translateY = rise.interpolate({ inputRange: [0, 1], outputRange: [0, -footerHeight / 2] });
  return (
    <View style={styles.page}>
      <FocusAwareStatusBar backgroundColor={BLUE} barStyle="light-content" />
      <Animated.View pointerEvents="none" style={[styles.logotype, { transform: [{ translateY }] }]}>
        <View accessible aria-label="Tavelo" role="img">
          <Logotype />
        </View>
      </Animated.View>
      <Animated.View
        onLayout={measure}
        style={[styles.footer, { paddingBottom: calculateBottomSpace(insets.bottom), opacity: fade }]}
      >
        <WelcomeFooter
          onCreateAccount={() => navigation.navigate("Agreements")}
          onLogin={() => navigation.navigate("Login")}
          onTaveloStorePressed={() => CountryLinking.openURL(URLs.TaveloStoreShopify)}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "flex-end", paddingHorizontal: 24, backgroundColor: BLUE },
  logotype: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  footer: { width: "100%", maxWidth: 400, alignSelf: "center" },
});
