import { useEffect, useState } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { closeFlow } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { nativeDriver } from "@/ui/press";
import { createStack } from "@/ui/stack";
import { ExtraLargeText, Title2BoldText } from "@/ui/text";
import { CommonColors, FocusAwareStatusBar, LightColors } from "@/ui/theme";

const fade = (opacity: Animated.Value, toValue: number, duration: number, delay = 0) =>
  Animated.timing(opacity, {
    toValue,
    duration,
    delay,
    easing: Easing.linear,
    useNativeDriver: nativeDriver,
  });

/** Greets the partner utility's customers with its two marks, and closes by itself. */
function PelmoriaGlimmoraStartupScreen({ navigation }: ScreenProps<"PelmoriaGlimmoraStartup">) {
  const { bottom } = useSafeAreaInsets();
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    let isMounted = true;
    const greeting = Animated.sequence([fade(opacity, 1, 300), fade(opacity, 0, 200, 700)]);
    // The screen takes no input, so it closes also when the phone has interrupted the animation.
    greeting.start(() => isMounted && closeFlow(navigation));
    return () => {
      isMounted = false;
      greeting.stop();
    };
  }, [opacity, navigation]);

  return (
    <View style={styles.page}>
      <FocusAwareStatusBar backgroundColor={LightColors.surface.background} barStyle="dark-content" />
      <Animated.View style={[styles.marks, { opacity }]}>
        <View style={[styles.mark, styles.brand]}>
          <ExtraLargeText style={{ fontWeight: "bold", color: white }}>Glimmora</ExtraLargeText>
        </View>
        <View style={[styles.mark, styles.utility, { bottom: bottom + 16 }]}>
          <Title2BoldText style={{ color: LightColors.elements.primary.highEmphasis }}>
            Pelmoria
          </Title2BoldText>
        </View>
      </Animated.View>
    </View>
  );
}

const { white } = CommonColors.monochrome;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  marks: { flex: 1, alignItems: "center", justifyContent: "center" },
  mark: { alignItems: "center", justifyContent: "center" },
  brand: { width: 280, height: 105.2, borderRadius: 24, backgroundColor: CommonColors.blue.blue800 },
  utility: { position: "absolute", width: 150, height: 35.25 },
});

export default createStack({
  PelmoriaGlimmoraStartup: { screen: PelmoriaGlimmoraStartupScreen, header: "none" },
});
