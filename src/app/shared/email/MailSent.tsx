import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { MailPicture } from "@/assets/pictures";
import { i18n, type TextKey } from "@/i18n";
import { useAppSelector } from "@/store/hooks";
import { FooterButtonWithLink } from "@/ui/buttons";
import { adaptiveStyle, useSizeClasses } from "@/ui/layout";
import { LoadingOverlay } from "@/ui/sheets";
import { BodyBoldText, CalloutText, Title2BoldText } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

import { OutsideLink } from "../OutsideLink";
import { type MailAppLink, openMailApp } from "./openMailApp";
import { openMailHelp } from "./tellFailure";

const NoGettingEmailLink = () => (
  <OutsideLink
    color={CommonColors.action}
    label={i18n.t("Did not receive an email?")}
    onPress={() => openMailHelp()}
  />
);

interface NoticeProps {
  address: string;
  purpose: TextKey;
}

function Notice({ address, purpose }: NoticeProps) {
  const { highEmphasis, mediumEmphasis } = useTheme().themeColors.elements.primary;
  return (
    <View style={styles.notice}>
      {/* Unknown when the link was mailed to another phone. */}
      {address !== "" && (
        <>
          <CalloutText style={{ color: mediumEmphasis }}>{i18n.t("We sent an email to you at")}</CalloutText>
          <BodyBoldText style={[styles.address, { color: highEmphasis }]}>{address}</BodyBoldText>
        </>
      )}
      <CalloutText style={{ color: mediumEmphasis }}>{i18n.t(purpose)}</CalloutText>
    </View>
  );
}

interface MailSentProps extends NoticeProps {
  buttonId: string;
  mailAppLink?: MailAppLink;
  hasHelpLink?: boolean;
}

/** What every screen says that waits for a mailed link to be tapped. */
export function MailSent({ address, purpose, buttonId, mailAppLink, hasHelpLink }: MailSentProps) {
  const loading = useAppSelector(({ emailAuth }) => emailAuth.loading);
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  const sizes = useSizeClasses();
  return (
    <View style={styles.page}>
      <LoadingOverlay visible={loading} />
      <ScrollView>
        <View style={adaptiveStyle({ ...sizes, baseStyle: {}, compactStyle: styles.margins })}>
          <Title2BoldText role="heading" style={[styles.title, { color: highEmphasis }]}>
            {i18n.t("Check your email")}
          </Title2BoldText>
          <Notice address={address} purpose={purpose} />
          <View style={styles.picture}>
            <MailPicture />
          </View>
        </View>
      </ScrollView>
      <FooterButtonWithLink
        insets={useSafeAreaInsets()}
        itemId={buttonId}
        label={i18n.t("Open Mail App")}
        onPress={() => void openMailApp(mailAppLink)}
        style={styles.margins}
        textButton={hasHelpLink ? <NoGettingEmailLink /> : null}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  margins: { marginHorizontal: 16 },
  title: { marginTop: 24, fontSize: 24, lineHeight: 32 },
  notice: { marginTop: 16 },
  address: { marginTop: 8, marginBottom: 16 },
  picture: { marginTop: 40, marginBottom: 24, alignSelf: "center" },
});
