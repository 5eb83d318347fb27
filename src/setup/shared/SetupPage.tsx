import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

import { Canvas } from "@/assets/pictures";
import { useSaid } from "@/ui/hooks";
import { isSmallHeightScreen, useSizeClasses } from "@/ui/layout";
import { Screen, ScreenPicture } from "@/ui/screen";
import { BodyText, Title1BoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";
import { getTestID } from "@/ui/utils";

import { SQUARE } from "./hubs/drawings";

const CIRCLE = 230;

/** Gives the gap between the blocks of a page, which is smaller in a low window so that the last one stays in view. */
const useBlockGap = (): number => (isSmallHeightScreen(useWindowDimensions().height) ? 16 : 32);

interface SetupHeaderProps {
  title: string;
  description?: string;
  testID?: string;
  children?: ReactNode;
}

/** Most pages of the set-up begin with this header. */
export function SetupHeader({ title, description, testID, children }: SetupHeaderProps) {
  const marginTop = useBlockGap();
  useSaid([title, description].filter(Boolean).join("\n"));
  return (
    <View role="status" style={{ marginTop }}>
      <Title1BoldText role="heading" testID={getTestID(testID)}>
        {title}
      </Title1BoldText>
      {description ? (
        <BodyText style={styles.description} tone="secondary">
          {description}
        </BodyText>
      ) : null}
      {children}
    </View>
  );
}

interface BackdropProps {
  /** These SVG elements are drawn in the same square as the hubs' drawings. */
  drawing?: ReactNode;
  children?: ReactNode;
}

/** The picture lies on a disc. As a child of `Screen` it shrinks before texts are cut. */
export function ImageBackgroundColor({ drawing, children }: BackdropProps) {
  const backgroundColor = useTheme().themeColors.surface.card.default;
  const marginTop = useBlockGap();
  return (
    <ScreenPicture height={CIRCLE} minHeight={112} style={{ marginTop }} width={CIRCLE}>
      <View aria-hidden style={[styles.circle, { backgroundColor }]}>
        <Canvas height={CIRCLE} size={[SQUARE, SQUARE]} width={CIRCLE}>
          {drawing}
        </Canvas>
        <View style={StyleSheet.absoluteFill}>{children}</View>
      </View>
    </ScreenPicture>
  );
}

interface SetupPageProps extends SetupHeaderProps {
  picture: ReactNode;
  footer?: ReactNode;
}

/**
 * The steps of the set-up share this page, on which the picture keeps its place while the texts change. A phone
 * on its side has no room for that.
 */
export function SetupPage({ picture, footer, children, ...header }: SetupPageProps) {
  const isLow = useSizeClasses().sizeClasses.height === "compact";
  return (
    <Screen footer={footer}>
      <View style={!isLow && styles.heading}>
        <SetupHeader {...header} />
      </View>
      {picture}
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({
  heading: { minHeight: 130 },
  description: { marginTop: 16 },
  circle: { flex: 1, borderRadius: CIRCLE / 2, overflow: "hidden" },
});
