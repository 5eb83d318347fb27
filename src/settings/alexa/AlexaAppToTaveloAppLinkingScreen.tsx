import { StyleSheet, useWindowDimensions } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import { i18n, type TextKey } from "@/i18n";
import { closeFlow, leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { useOpenLink, useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { isSmallHeightScreen } from "@/ui/layout";
import { Screen, ScreenPicture } from "@/ui/screen";
import { BodyText, DescriptionBoldText, DescriptionText, DottedLines, Title1BoldText } from "@/ui/text";

import { AlexaAppPicture } from "./pictures";

const PERMISSIONS: TextKey[] = [
  "・Read and write your profile (not including E-mail) and home appliances",
  "・Access sensor data",
  "・Send IR signals and control home appliances",
];

/** Asks for the user's consent to a linking that has begun in the Alexa app. */
export function AlexaAppToTaveloAppLinkingScreen({
  params,
  navigation,
}: ScreenProps<"AlexaAppToTaveloAppLinking">) {
  const { clientId, redirectUri, scope, state, responseType } = params;
  const isLow = isSmallHeightScreen(useWindowDimensions().height);
  const openLink = useOpenLink();
  const { run, busy } = useRequest();

  const write = async () => {
    const { url } = await client.PostAlexaAuthorization(clientId, redirectUri, scope, state, responseType);
    openLink(url, GAScreenItemID.AlexaAppRequestAmazonLink);
  };
  // The flow closes after a failure too, because only the Alexa app can start it again.
  const allow = async () => {
    await run({ write });
    if (navigation.isFocused()) closeFlow(navigation);
  };

  return (
    <Screen
      footer={
        <>
          <Button
            disabled={busy}
            itemId={GAScreenItemID.AlexaAppToTaveloAppLinking_Allow_Button}
            label={i18n.t("Allow")}
            onPress={() => void allow()}
          />
          <Button
            itemId={GAScreenItemID.AlexaAppToTaveloAppLinking_Cancel_Button}
            label={i18n.t("Cancel")}
            onPress={() => leaveOnce(navigation)}
            outlined
          />
        </>
      }
      margin={32}
    >
      {/* In a low window the permissions matter more than the picture. */}
      <ScreenPicture height={140} minHeight={0} style={{ marginVertical: isLow ? 16 : 40 }} width={240}>
        <AlexaAppPicture />
      </ScreenPicture>
      <Title1BoldText role="heading" style={styles.centred}>
        {i18n.t("Link Tavelo Home account with Amazon Alexa")}
      </Title1BoldText>
      <BodyText style={[styles.centred, { marginTop: 24 }]}>
        {i18n.t("You can control your home appliances with your voice using Amazon Alexa")}
      </BodyText>
      <DescriptionBoldText style={{ marginTop: 32, marginBottom: 8 }} tone="secondary">
        {i18n.t("Amazon Alexa is requesting to do the following:")}
      </DescriptionBoldText>
      <DottedLines
        text={PERMISSIONS.map((line) => i18n.t(line)).join("\n")}
        textElement={DescriptionText}
        tone="secondary"
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: "center" } });
