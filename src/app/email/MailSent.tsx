import { StyleSheet, View } from "react-native";

import { MailPicture } from "@/assets/pictures";
import { i18n, type TextKey } from "@/i18n";
import { useAppSelector } from "@/store/hooks";
import { Button } from "@/ui/buttons";
import { OutsideLink } from "@/ui/links/OutsideLink";
import { Screen, ScreenPicture } from "@/ui/screen";
import { LoadingOverlay } from "@/ui/sheets";
import { BodyBoldText, CalloutText, Title2BoldText } from "@/ui/text";
import { CommonColors } from "@/ui/theme";

import { type MailAppLink, openMailApp } from "./openMailApp";
import { openMailHelp } from "./tellFailure";

const NoGettingEmailLink = () => (
  <OutsideLink
    color={CommonColors.action}
    label={i18n.t("Did not receive an email?")}
    onPress={() => openMailHelp()}
    style={styles.link}
  />
);

interface NoticeProps {
  address: string;
  purpose: TextKey;
}

function Notice({ address, purpose }: NoticeProps) {
  return (
    <View style={styles.notice}>
      {/* The address is unknown when the link was requested on another phone. */}
      {address !== "" && (
        <>
          <CalloutText tone="secondary">{i18n.t("We sent an email to you at")}</CalloutText>
          <BodyBoldText style={styles.address}>{address}</BodyBoldText>
        </>
      )}
      <CalloutText tone="secondary">{i18n.t(purpose)}</CalloutText>
    </View>
  );
}

interface MailSentProps extends NoticeProps {
  buttonId: string;
  mailAppLink?: MailAppLink;
  hasHelpLink?: boolean;
}

/** Every screen that waits for a mailed link to be tapped shows this. */
export function MailSent({ address, purpose, buttonId, mailAppLink, hasHelpLink }: MailSentProps) {
  const loading = useAppSelector(({ emailAuth }) => emailAuth.loading);
  const footer = (
    <>
      <Button
        itemId={buttonId}
        label={i18n.t("Open Mail App")}
        onPress={() => void openMailApp(mailAppLink)}
      />
      {hasHelpLink && <NoGettingEmailLink />}
    </>
  );
  return (
    <Screen footer={footer}>
      <LoadingOverlay visible={loading} />
      <Title2BoldText role="heading" style={styles.title}>
        {i18n.t("Check your email")}
      </Title2BoldText>
      <Notice address={address} purpose={purpose} />
      <ScreenPicture height={160} minHeight={0} style={styles.picture} width={200}>
        <MailPicture />
      </ScreenPicture>
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 24, fontSize: 24, lineHeight: 32 },
  notice: { marginTop: 16 },
  address: { marginTop: 8, marginBottom: 16 },
  picture: { marginTop: 40 },
  link: { marginTop: 12, marginBottom: 8 },
});
