import { View } from "react-native";

import { i18n } from "@/i18n";
import { type JepxNotification, notificationDirectionName } from "@/model/energyAutomation";
import type { ScreenProps } from "@/navigation/params";
import { CellGroup, OneLineTouchableCell, SectionTitle } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { NotLoadedScreen, Screen } from "@/ui/screen";
import { BodyText, Caption1Text } from "@/ui/text";

import { notificationValue, useJepxNotifications } from "../shared/jepxNotifications";

export function SettingsMarketNotificationScreen({
  params,
  navigation,
}: ScreenProps<"SettingsMarketNotification">) {
  const { selectedHomeId } = params;
  const { jepxNotifications, setJepxNotification, load } = useJepxNotifications(selectedHomeId);
  const edit = (jepxNotification: JepxNotification) =>
    navigation.navigate("SettingsMarketNotificationTarget", {
      selectedHomeId,
      jepxNotification,
      setJepxNotification(saved) {
        setJepxNotification(saved);
        params.setJepxNotification?.(saved);
      },
    });
  if (jepxNotifications.length === 0) return <NotLoadedScreen {...load} />;
  return (
    <Screen>
      <SectionTitle label={i18n.t("PRICE NOTIFICATIONS")} />
      <CellGroup>
        {jepxNotifications.map((notification) => (
          <OneLineTouchableCell
            itemId="SettingsMarketNotification_Price_Cell"
            key={notification.direction}
            label={notificationDirectionName(notification.direction)}
            onPress={() => edit(notification)}
            rightElement={
              <View style={{ flexDirection: "row", alignItems: "center", gap: 8 }}>
                <BodyText tone="link">{notificationValue(notification)}</BodyText>
                <ChevronIcon />
              </View>
            }
          />
        ))}
      </CellGroup>
      <Caption1Text style={{ marginTop: 8, marginHorizontal: 16 }} tone="secondary">
        {i18n.t("Receive notifications when energy price has reached its target.")}
      </Caption1Text>
    </Screen>
  );
}
