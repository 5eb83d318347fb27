import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { settings } from "@/api/settings";
import { pictureColors } from "@/assets/furniture";
import { i18n } from "@/i18n";
import { phone } from "@/platform/phone";
import { Button } from "@/ui/buttons";
import { CalloutBoldText, DescriptionText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { InstructionLabel, SetupNotice } from "../kit/texts";

const { paper, shade, ink, aqua } = pictureColors("light");
const isAndroid = phone.os === "android";
const HUB_NETWORK = "Ovra-XXXXXX";

/** This neutral sketch stands in for a screenshot of the system. */
function Sketch({ children }: { children: ReactNode }) {
  const backgroundColor = useTheme().themeColors.surface.container;
  return (
    <View aria-hidden style={[styles.sketch, { backgroundColor }]}>
      <View style={styles.paper}>{children}</View>
    </View>
  );
}

const Line = ({ width }: { width: `${number}%` }) => <View style={[styles.line, { width }]} />;

/** Highlights what the user should touch. */
const Marked = ({ children, grows }: { children: string; grows?: boolean }) => (
  <View style={[styles.marked, grows && styles.answer]}>
    <CalloutBoldText style={styles.ink}>{children}</CalloutBoldText>
  </View>
);

const SetupWifiImage1 = () => (
  <Sketch>
    <Line width="45%" />
    <Marked>{HUB_NETWORK}</Marked>
    <Line width="60%" />
  </Sketch>
);

const SetupWifiImage2 = () => (
  <Sketch>
    <DescriptionText style={styles.ink}>{i18n.t("Password")}</DescriptionText>
    <Marked>{settings.hub.accessPointPassword}</Marked>
  </Sketch>
);

const SetupWifiInAppImage = () => (
  <Sketch>
    <Line width="80%" />
    <Line width="55%" />
    {isAndroid ? (
      <Marked>{HUB_NETWORK}</Marked>
    ) : (
      <CalloutBoldText style={styles.ink}>{HUB_NETWORK}</CalloutBoldText>
    )}
    <View style={styles.answers}>
      <View style={styles.answer}>
        <Line width="60%" />
      </View>
      {!isAndroid && <Marked grows>{i18n.t("IOS_WIFI_DIALOG_Join")}</Marked>}
    </View>
  </Sketch>
);

export const SetupConnectWifiOpenWiFiSettingView = ({ onPress }: { onPress: () => void }) => (
  <>
    <InstructionLabel>{i18n.t("1. Open Wi-Fi Settings.")}</InstructionLabel>
    <Button
      itemId={GAScreenItemID.SetupConnectWifi_OpenWiFiSettings_Button}
      label={i18n.t("Open Wi-Fi Settings")}
      onPress={onPress}
    />
    <InstructionLabel>{i18n.t("2. Connect to Ovra’s network")}</InstructionLabel>
    <SetupWifiImage1 />
    <InstructionLabel>
      {i18n.t("3. Enter “{{password}}” as password", { password: settings.hub.accessPointPassword })}
    </InstructionLabel>
    <SetupWifiImage2 />
    <InstructionLabel>{i18n.t("4. Reopen Ovra app after Wi-Fi connection is completed")}</InstructionLabel>
  </>
);

export const SetupConnectWifiScanWiFiInAppView = ({ onPress }: { onPress: () => void }) => (
  <>
    <InstructionLabel>{i18n.t("1. Scan Tavelo Ovra")}</InstructionLabel>
    <Button
      itemId={GAScreenItemID.SetupConnectWifi_StartScan_Button}
      label={i18n.t("Start Scan")}
      onPress={onPress}
    />
    <InstructionLabel>
      {i18n.t(isAndroid ? "2. Select Tavelo Ovra" : "2. Join Tavelo Ovra's Wi-Fi")}
    </InstructionLabel>
    <SetupNotice style={{ marginTop: 0, marginBottom: 16 }}>
      {i18n.t(
        isAndroid
          ? "After tapping the ”Start Scan”, this dialog will appear a few seconds later."
          : "After tapping the ”Start Scan”, this dialog will appear a few seconds later. Please tap ”Join” to join Tavelo Ovra's Wi-Fi",
      )}
    </SetupNotice>
    <SetupWifiInAppImage />
    {isAndroid && (
      <SetupNotice style={{ marginTop: 16 }}>
        {i18n.t(
          "After ”Select Tavelo Ovra”, please remove the Ovra-XXXXXX settings from the Wi-Fi in Android Settings App then retry if you get a dialog that written ”Something came up The application has cancelled the request to choose a device.”",
        )}
      </SetupNotice>
    )}
  </>
);

const styles = StyleSheet.create({
  sketch: {
    width: "100%",
    maxWidth: 358,
    alignSelf: "center",
    paddingVertical: 16,
    paddingHorizontal: 32,
    borderRadius: 16,
  },
  paper: { padding: 16, gap: 12, borderRadius: isAndroid ? 20 : 12, backgroundColor: paper },
  line: { height: 8, borderRadius: 4, backgroundColor: shade },
  marked: { paddingVertical: 6, paddingHorizontal: 12, borderWidth: 2, borderRadius: 8, borderColor: aqua },
  answers: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end", minHeight: 20 },
  answer: { width: "50%", alignItems: "center" },
  ink: { color: ink },
});
