import { StyleSheet, View } from "react-native";
import { Circle, G, Path } from "react-native-svg";

import { GAScreenItemID } from "@/api/analytics";
import { useOpenSupportURLWithCountry } from "@/api/links";
import { usePictureColors } from "@/assets/furniture";
import { i18n } from "@/i18n";
import { Button, TouchableText } from "@/ui/buttons";
import { CellGroup, OneLineWithRightTextCell } from "@/ui/cells";
import { RestoreAnimation } from "@/ui/sheets/RestoreAnimation";
import { CalloutText, SubheadlineText } from "@/ui/text";
import { CommonColors } from "@/ui/theme";

import { scanningAnimation } from "./scanningAnimation";
import { ImageBackgroundColor, SetupPage } from "./SetupPage";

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

/** The picture shows waves that have broken off. */
function FailedPicture() {
  const { soft, sun } = usePictureColors();
  return (
    <G transform="translate(26 26) scale(1.11)">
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
    </G>
  );
}

const Waves = () => (
  <View style={styles.waves}>
    <RestoreAnimation autoPlay source={scanningAnimation} />
  </View>
);

function FooterHelpLink({ link }: { link: string }) {
  const open = useOpenSupportURLWithCountry(link);
  return (
    <TouchableText onPress={open} role="link" style={styles.link}>
      <CalloutText tone="link">{i18n.t("Check Help Center")}</CalloutText>
    </TouchableText>
  );
}

/** This page fills the screen while a search is under way. After a failure, the error takes the headline's place. */
export function ScanningView({ title, message, footer, error }: ScanningViewProps) {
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
    <SetupPage
      description={error?.body ?? message}
      footer={ways}
      picture={
        error ? (
          <ImageBackgroundColor drawing={<FailedPicture />} />
        ) : (
          <ImageBackgroundColor>
            <Waves />
          </ImageBackgroundColor>
        )
      }
      title={error?.title ?? title}
    >
      {footer ? (
        <SubheadlineText style={styles.footer} tone="secondary">
          {footer}
        </SubheadlineText>
      ) : null}
      {error?.errorCode !== undefined && (
        <CellGroup style={{ marginTop: 24 }}>
          <OneLineWithRightTextCell label={i18n.t("Error code")} rightText={String(error.errorCode)} />
        </CellGroup>
      )}
    </SetupPage>
  );
}

const styles = StyleSheet.create({
  waves: { flex: 1, margin: "13%" },
  footer: { marginTop: 32, textAlign: "center" },
  link: { minHeight: 44, alignItems: "center", justifyContent: "center" },
});
