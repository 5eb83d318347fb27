import { StyleSheet, useWindowDimensions, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { Linking, URLs } from "@/api/links";
import { ServerTroublePicture } from "@/assets/pictures";
import { i18n } from "@/i18n";
import { GlobalNav } from "@/navigation/globalNav";
import { usePartner } from "@/store/selectors";
import { Button } from "@/ui/buttons";
import { SMALL_SCREEN_WIDTH } from "@/ui/layout";
import { Screen, ScreenPicture } from "@/ui/screen";
import { CalloutText, Title1BoldText } from "@/ui/text";
import { FocusAwareStatusBar, useTheme } from "@/ui/theme";

const PHONE_ON_ITS_SIDE = 480;

interface ServerMessageModalViewProps {
  title: string;
  body: string;
  isReloading: boolean;
  onReloadPressed: () => void;
}

export function ServerMessageModalView(props: ServerMessageModalViewProps) {
  const { title, body, isReloading, onReloadPressed } = props;
  const { background } = useTheme().themeColors.surface;
  const { width, height } = useWindowDimensions();
  const isSmall = width <= SMALL_SCREEN_WIDTH || height <= PHONE_ON_ITS_SIDE;
  const picture = isSmall ? { width: 120, height: 75 } : { width: 240, height: 150 };
  const openStatusPage = useStatusPage();
  const footer = (
    <View style={styles.buttons}>
      <Button
        itemId={GAScreenItemID.ServerMessage_CheckStatusPage_Button}
        label={i18n.t("Check status page")}
        onPress={openStatusPage}
      />
      <Button
        disabled={isReloading}
        itemId={GAScreenItemID.ServerMessage_Reload_Button}
        label={i18n.t("Reload")}
        onPress={onReloadPressed}
        outlined
      />
    </View>
  );
  return (
    <Screen contentStyle={styles.message} footer={footer} safeTop>
      <FocusAwareStatusBar backgroundColor={background} />
      <ScreenPicture {...picture} minHeight={0}>
        <ServerTroublePicture {...picture} />
      </ScreenPicture>
      <Title1BoldText role="heading" style={[styles.title, isSmall && styles.smallTitle]}>
        {title}
      </Title1BoldText>
      <CalloutText style={[styles.body, isSmall && styles.smallBody]} tone="secondary">
        {body}
      </CalloutText>
    </Screen>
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
  buttons: { gap: 8, marginBottom: 8 },
  message: { alignItems: "center", justifyContent: "center", paddingTop: 8 },
  title: { marginTop: 32, textAlign: "center" },
  smallTitle: { marginTop: 16, fontSize: 18, lineHeight: 24 },
  body: { marginTop: 16, marginHorizontal: 16 },
  smallBody: { marginTop: 8, fontSize: 14 },
});
