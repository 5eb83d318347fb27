import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import type { EdgeInsets } from "react-native-safe-area-context";

import { GAScreenItemID } from "@/api/analytics";
import { Linking, URLs } from "@/api/links";
import { ServerTroublePicture } from "@/assets/pictures";
import { i18n } from "@/i18n";
import { GlobalNav } from "@/navigation/globalNav";
import { usePartner } from "@/store/selectors";
import { Button } from "@/ui/buttons";
import { adaptiveStyle, calculateBottomSpace, SMALL_SCREEN_WIDTH, useSizeClasses } from "@/ui/layout";
import { CalloutText, Title1BoldText } from "@/ui/text";
import { FocusAwareStatusBar, useTheme } from "@/ui/theme";

const PHONE_ON_ITS_SIDE = 480;

interface ServerMessageModalViewProps {
  insets: EdgeInsets;
  title: string;
  body: string;
  isReloading: boolean;
  onReloadPressed: () => void;
}

export function ServerMessageModalView(props: ServerMessageModalViewProps) {
  const { insets, title, body, isReloading, onReloadPressed } = props;
  const { elements, surface } = useTheme().themeColors;
  const { highEmphasis, mediumEmphasis } = elements.primary;
  const { width, height } = useWindowDimensions();
  const isSmall = width <= SMALL_SCREEN_WIDTH || height <= PHONE_ON_ITS_SIDE;
  const frame = adaptiveStyle({ ...useSizeClasses(), baseStyle: styles.frame });
  const openStatusPage = useStatusPage();

  return (
    <View style={{ flex: 1, paddingTop: insets.top, backgroundColor: surface.background }}>
      <FocusAwareStatusBar backgroundColor={surface.background} />
      <View style={[frame, { paddingBottom: calculateBottomSpace(insets.bottom) }]}>
        <ScrollView contentContainerStyle={styles.message}>
          <ServerTroublePicture {...(isSmall && { width: 120, height: 75 })} />
          <Title1BoldText
            role="heading"
            style={[styles.title, { color: highEmphasis }, isSmall && styles.smallTitle]}
          >
            {title}
          </Title1BoldText>
          <CalloutText style={[styles.body, { color: mediumEmphasis }, isSmall && styles.smallBody]}>
            {body}
          </CalloutText>
        </ScrollView>
        <Button
          itemId={GAScreenItemID.ServerMessage_CheckStatusPage_Button}
          label={i18n.t("Check status page")}
          onPress={openStatusPage}
        />
        <View style={{ height: 8 }} />
        <Button
          disabled={isReloading}
          itemId={GAScreenItemID.ServerMessage_Reload_Button}
          label={i18n.t("Reload")}
          onPress={onReloadPressed}
          outlined
        />
      </View>
    </View>
  );
}

function useStatusPage() {
  const partner = usePartner();
  return () =>
    void Linking.openURL(URLs.OvraStatus, {
      SCREEN_NAME: GlobalNav.getCurrentRouteName(),
      ITEM_ID: "ServerMessageCheckStatusLink",
      PARTNER: partner,
    });
}

const styles = StyleSheet.create({
  frame: { flex: 1, paddingHorizontal: 16 },
  message: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingVertical: 8 },
  title: { marginTop: 32, textAlign: "center" },
  smallTitle: { marginTop: 16, fontSize: 18, lineHeight: 24 },
  body: { marginTop: 16, marginHorizontal: 16 },
  smallBody: { marginTop: 8, fontSize: 14 },
});
