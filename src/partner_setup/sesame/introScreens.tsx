/*
 * Introduces the Sesame setup and lets the user choose how to go on. One shared view holds the
 * texts, the mark and the buttons, and the two exported screens supply the targets. The guide
 * button leads to the steps for getting the QR code, while skipping goes straight to the reader,
 * where the guidance ends up as well. Both ways carry the same params.
 */
import { StyleSheet, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { pictureColors } from "@/assets/furniture";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { phone } from "@/platform/phone";
import { Button } from "@/ui/buttons";
import { Title2BoldText } from "@/ui/text";

import { Introduction } from "../guides/Introduction";
import { SupportLink } from "./SupportLink";

/**
 * Sets the size of the picture and the base of its corner radius, so the two stay in proportion.
 */
const LOGO_SIZE = 180;

/** The partner's mark is a plain label in the shape that icons have on this phone. */
function AppIconImage() {
  // The light palette is named outright, so the mark does not take its colours from the current
  // theme.
  const { ink, paper } = pictureColors("light");
  // On iOS the radius is 180 / 6.4, about 28, which gives a rounded square. Elsewhere it is 180 /
  // 2 = 90, half the side, which makes a full circle.
  return (
    <View
      style={[
        styles.logo,
        { borderRadius: LOGO_SIZE / (phone.os === "ios" ? 6.4 : 2), backgroundColor: ink },
      ]}
    >
      <Title2BoldText style={{ color: paper, letterSpacing: 2 }}>SESAME</Title2BoldText>
    </View>
  );
}

const SesameDeviceSetupView = ({ onGuide, onSkip }: { onGuide: () => void; onSkip: () => void }) => (
  <Introduction
    footer={
      <>
        <Button
          itemId={GAScreenItemID.SesameSetup_HowToGetQRCode_Button}
          label={i18n.t("How to get QR code")}
          onPress={onGuide}
        />
        <Button
          itemId={GAScreenItemID.SesameSetup_Skip_Button}
          label={i18n.t("Skip")}
          onPress={onSkip}
          outlined
        />
        <SupportLink />
      </>
    }
    picture={<AppIconImage />}
    pictureSize={[LOGO_SIZE, LOGO_SIZE]}
    text={i18n.t(
      "Take a screenshot of the QR code in the SESAME app for integration with the Tavelo Home app.",
    )}
    title={i18n.t("Get QR code")}
  />
);

export const SesameBotSetupScreen = ({ params, navigation }: ScreenProps<"SesameBotSetup">) => (
  <SesameDeviceSetupView
    onGuide={() => navigation.navigate("SesameBotSetupGetQRGuidance", params)}
    onSkip={() => navigation.navigate("SesameBotSetupReadQR", params)}
  />
);

export const Sesame5SetupScreen = ({ params, navigation }: ScreenProps<"Sesame5Setup">) => (
  <SesameDeviceSetupView
    onGuide={() => navigation.navigate("Sesame5SetupGetQRGuidance", params)}
    onSkip={() => navigation.navigate("Sesame5SetupReadQR", params)}
  />
);

/**
 * The mark has no size of its own: flex lets it fill the room it is given, and the radius above
 * counts on that being a square of LOGO_SIZE.
 */
const styles = StyleSheet.create({ logo: { flex: 1, alignItems: "center", justifyContent: "center" } });
