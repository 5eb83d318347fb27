import { useRef } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import { Circle, G, Path } from "react-native-svg";

import { GAScreenItemID } from "@/api/analytics";
import { useOpenSupportURLWithCountry } from "@/api/links";
import { usePictureColors } from "@/assets/furniture";
import { Canvas } from "@/assets/pictures";
import { i18n } from "@/i18n";
import { Button, TouchableText } from "@/ui/buttons";
import { CellGroup, OneLineWithRightTextCell } from "@/ui/cells";
import { isSmallHeightScreen, useSizeClasses } from "@/ui/layout";
import { Screen } from "@/ui/screen";
import { RestoreAnimation } from "@/ui/sheets/RestoreAnimation";
import { BodyText, CalloutText, HeadlineText, SubheadlineText, Title1BoldText } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

import { scanningAnimation } from "./scanningAnimation";

interface ScanningError {
  title: string;
  body: string;
  errorCode?: number | string;
  /** The link leads to a page of the help centre. */
  link?: string;
  onTryAgain: () => void;
}

interface ScanningViewProps {
  title: string;
  message: string;
  footer?: string;
  error?: ScanningError;
}

const CIRCLES = { compact: { circle: 180, picture: 133 }, regular: { circle: 230, picture: 170 } };

/** The picture shows waves that have broken off. */
function FailedPicture({ size }: { size: number }) {
  const { soft, sun } = usePictureColors();
  return (
    <Canvas height={size} size={[133, 133]} width={size}>
      <G fill="none" stroke={soft} strokeLinecap="round" strokeWidth={4}>
        <Path d="M34 42A40 40 0 0 0 34 91M99 42A40 40 0 0 1 99 91" />
        <Path d="M20 32A58 58 0 0 0 20 101M113 32A58 58 0 0 1 113 101" opacity={0.5} strokeDasharray="4 10" />
      </G>
      <Circle cx={66.5} cy={66.5} fill={sun} r={26} />
      <Path
        d="M66.5 53V69M66.5 79V79.5"
        stroke={CommonColors.blue.blue700}
        strokeLinecap="round"
        strokeWidth={5.5}
      />
    </Canvas>
  );
}

function FooterHelpLink({ link }: { link: string }) {
  const open = useOpenSupportURLWithCountry(link);
  return (
    <TouchableText onPress={open} role="link" style={styles.link}>
      <CalloutText tone="link">{i18n.t("Check Help Center")}</CalloutText>
    </TouchableText>
  );
}

/** This page fills the screen while a search is under way, or after it has failed. */
export function ScanningView({ title, message, footer, error }: ScanningViewProps) {
  const { sizeClasses, window } = useSizeClasses();
  const { circle, picture } = CIRCLES[sizeClasses.width];
  // In a low window the gaps shrink, so that the words of a failure are in view.
  const tight = isSmallHeightScreen(window.height) && styles.tight;
  const backgroundColor = useTheme().themeColors.surface.card.default;
  const scroller = useRef<ScrollView>(null);
  const ways = error && (
    <>
      <Button
        itemId={GAScreenItemID.SetupConnectWifi_TryAgain_Button}
        label={i18n.t("Try Again")}
        onPress={error.onTryAgain}
      />
      {error.link ? <FooterHelpLink link={error.link} /> : null}
    </>
  );
  return (
    <Screen footer={ways} scrollProps={{ ref: scroller }}>
      <View aria-live="polite" style={[styles.heading, tight]}>
        <Title1BoldText role="heading">{title}</Title1BoldText>
        <BodyText tone="secondary">{message}</BodyText>
      </View>
      <View aria-hidden style={[styles.circle, tight, { width: circle, height: circle, backgroundColor }]}>
        {error ? (
          <FailedPicture size={picture} />
        ) : (
          <RestoreAnimation autoPlay source={scanningAnimation} style={{ width: picture, height: picture }} />
        )}
      </View>
      {footer ? (
        <SubheadlineText style={styles.footer} tone="secondary">
          {footer}
        </SubheadlineText>
      ) : null}
      {error && (
        <View onLayout={() => scroller.current?.scrollToEnd()} role="alert" style={[styles.error, tight]}>
          <HeadlineText>{error.title}</HeadlineText>
          <BodyText tone="secondary">{error.body}</BodyText>
          {error.errorCode !== undefined && (
            <CellGroup style={{ marginTop: 8 }}>
              <OneLineWithRightTextCell label={i18n.t("Error code")} rightText={String(error.errorCode)} />
            </CellGroup>
          )}
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  // The circle keeps its place while the texts above it change.
  heading: { marginTop: 32, minHeight: 72, gap: 16 },
  circle: {
    marginTop: 48,
    borderRadius: 115,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
  },
  footer: { marginTop: 32, textAlign: "center" },
  error: { marginTop: 32, gap: 8 },
  tight: { marginTop: 16 },
  link: { minHeight: 44, alignItems: "center", justifyContent: "center" },
});
