/*
 * Walks the user through a numbered guide and ends by opening the partner's application. Next
 * pushes the same route with the page number raised by one, so the back button returns through the
 * pages already read. On the last page the footer turns into the button that opens the
 * application, and the clipboard offer is switched on. A link code accepted there leads to the
 * scan screen, together with the hub that came in the route's parameters.
 */
import { StyleSheet, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { logFailure } from "@/api/errors";
import { Linking } from "@/api/links";
import { settings } from "@/api/settings";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { FLAG_ACTIVITY_NEW_TASK, intents } from "@/platform/intents";
import { phone } from "@/platform/phone";
import { usePartner } from "@/store/selectors";
import { Button, TouchableText } from "@/ui/buttons";
import { tell } from "@/ui/dialogs";
import { Screen } from "@/ui/screen";
import { BodyBoldText, BodyText, Title2BoldText } from "@/ui/text";
import { CommonColors } from "@/ui/theme";

import { guidePage, LAST_PAGE } from "./guidePages";
import { useLinkCodeOffer } from "./useLinkCodeOffer";

/**
 * On Android the application starts through a VIEW intent, and a failure is told to the user, who
 * can still open it by hand. On other systems a link is opened with analytics, and a failure goes
 * to the log.
 */
function openPartnerApp(partner: string): void {
  const { androidUri, iosLink } = settings.partnerApps.morninPlus;
  if (phone.os === "android") {
    intents.sendIntent("android.intent.action.VIEW", {}, androidUri, FLAG_ACTIVITY_NEW_TASK).catch(() =>
      tell({
        title: i18n.t("Couldn't open the mornin'plus app"),
        message: i18n.t("Open the mornin'plus app manually."),
      }),
    );
    return;
  }
  const analytics = {
    SCREEN_NAME: "ZarovuRoruSetup",
    ITEM_ID: GAScreenItemID.ZarovuRoruIOSSetupLink,
    PARTNER: partner,
  };
  Linking.openURL(iosLink, analytics).catch(logFailure("the partner's application was not opened:"));
}

export function ZarovuRoruSetupScreen({
  params: { device, page },
  navigation,
}: ScreenProps<"ZarovuRoruSetup">) {
  const partner = usePartner();
  const { headText, cards } = guidePage(page);
  // The hook below has to run on every render, whatever the page, so the last page is passed in as
  // a flag instead of wrapping the call in a condition.
  const isLast = page === LAST_PAGE;
  useLinkCodeOffer(isLast, (integrationCode) =>
    navigation.navigate("ZarovuRoruScan", { integrationCode, device }),
  );

  // Once the next page is in front, this one has lost the focus, so a second quick press does
  // nothing. Without the check, two presses on page 1 could push page 2 twice.
  const turnPage = () =>
    navigation.isFocused() && navigation.push("ZarovuRoruSetup", { device, page: page + 1 });
  const footer = isLast ? (
    <Button
      itemId={GAScreenItemID.ZarovuRoruSetup_OpenZarovuRoruApp_Button}
      label={i18n.t("Open the mornin' plus app")}
      onPress={() => openPartnerApp(partner)}
    />
  ) : (
    <TouchableText
      hitSlop={12}
      onPress={turnPage}
      style={{ alignSelf: "flex-end", paddingHorizontal: 16, paddingVertical: 4 }}
    >
      <BodyBoldText tone="link">{i18n.t("Next")}</BodyBoldText>
    </TouchableText>
  );

  return (
    <Screen footer={<View style={styles.bar}>{footer}</View>}>
      <Title2BoldText role="heading" style={{ marginTop: 24 }}>
        {i18n.t(headText)}
      </Title2BoldText>
      {cards.map(({ note, picture }, index) => (
        <View key={index} style={{ marginTop: 24, gap: 12 }}>
          <BodyText>{note}</BodyText>
          {picture}
        </View>
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  // The margins undo the footer's padding, so that the line stands where the cards scroll out of sight.
  bar: {
    marginTop: -12,
    marginHorizontal: -16,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: CommonColors.divider,
  },
});
