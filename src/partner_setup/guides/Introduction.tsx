/*
 * Lays out an introductory page from its caller's parts: a centred heading, a secondary text, a
 * picture and a footer. It keeps no state, so whatever the footer's controls do is up to the
 * caller.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

import { Screen, ScreenPicture } from "@/ui/screen";
import { BodyText, Title1BoldText } from "@/ui/text";

interface IntroductionProps {
  title: string;
  text: string;
  picture: ReactNode;
  /**
   * Width comes first. The height is the preferred one, and 80 is passed as the minimum.
   */
  pictureSize: [width: number, height: number];
  footer: ReactNode;
  /**
   * These follow below the picture, not in the footer.
   */
  children?: ReactNode;
}

/** This page says what the next step is for. */
export const Introduction = ({
  title,
  text,
  picture,
  pictureSize: [width, height],
  footer,
  children,
}: IntroductionProps) => (
  <Screen footer={footer} margin={24}>
    <Title1BoldText role="heading" style={styles.title}>
      {title}
    </Title1BoldText>
    <BodyText style={styles.text} tone="secondary">
      {text}
    </BodyText>
    <ScreenPicture height={height} minHeight={80} width={width}>
      {picture}
    </ScreenPicture>
    {children}
  </Screen>
);

const styles = StyleSheet.create({
  title: { marginTop: 32, textAlign: "center" },
  text: { marginTop: 16, marginBottom: 32, textAlign: "center" },
});
