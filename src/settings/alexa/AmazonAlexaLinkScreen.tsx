import { StyleSheet, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { URLs } from "@/api/links";
import { i18n, type TextKey } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { SetupCompleteImage } from "@/setup/shared/SetupCompleteImage";
import { useAppSelector } from "@/store/hooks";
import { irCapabilityDevicesSorted } from "@/store/selectors";
import { Button } from "@/ui/buttons";
import { Spacer } from "@/ui/layout";
import { Screen, ScreenPicture, Spinner } from "@/ui/screen";
import { RestoreAnimation } from "@/ui/sheets";
import { BodyText, Title1BoldText } from "@/ui/text";

import { HelpLink } from "../help/HelpLink";
import { AlexaLinkingPicture, linkedAnimation } from "./pictures";
import { type Stage, useAlexaLink } from "./useAlexaLink";

const WORDS: Record<Stage, Record<"title" | "description" | "button", TextKey>> = {
  justLinked: {
    title: "Congratulations!",
    description: "Setup successfully. Try speaking to Alexa.",
    button: "Done",
  },
  alreadyLinked: {
    title: "Already Linked",
    description: "Setup successfully. Try speaking to Alexa.",
    button: "Unlink",
  },
  notLinked: {
    title: "Set Up Alexa",
    description:
      "With Tavelo Ovra you can now control your connected appliances with your voice. If you are already integrated with Alexa, this enablement process has no impact on you.",
    button: "Set Up",
  },
};

export function AmazonAlexaLinkScreen({ navigation }: ScreenProps<"AmazonAlexaLink">) {
  const { stage, proceed } = useAlexaLink(navigation);
  if (!stage)
    return (
      <Screen>
        <Spinner />
      </Screen>
    );
  const { title, description, button } = WORDS[stage];
  return (
    <Screen
      footer={
        <>
          <HelpLink label={i18n.t("What can I do with Amazon Echo?")} url={URLs.WhatCanIDoWithAmazonEcho} />
          <Button
            itemId={GAScreenItemID.AmazonAlexaLink_Operation_Button}
            label={i18n.t(button)}
            onPress={proceed}
          />
        </>
      }
    >
      <Title1BoldText role="heading" style={styles.title}>
        {i18n.t(title)}
      </Title1BoldText>
      <BodyText style={styles.description} tone="secondary">
        {i18n.t(description)}
      </BodyText>
      <Spacer />
      {stage === "notLinked" ? (
        <ScreenPicture height={190} width={260}>
          <AlexaLinkingPicture />
        </ScreenPicture>
      ) : (
        <LinkedHub />
      )}
      <Spacer />
    </Screen>
  );
}

function LinkedHub() {
  const hub = useAppSelector((state) => irCapabilityDevicesSorted(state, state.account.home?.id)[0]);
  return (
    <ScreenPicture height={288} width={288}>
      <RestoreAnimation autoPlay source={linkedAnimation} />
      <View style={[StyleSheet.absoluteFill, styles.middle]}>
        {hub && <SetupCompleteImage device={hub} />}
      </View>
    </ScreenPicture>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 32, textAlign: "center" },
  description: { marginVertical: 16, marginHorizontal: 22, textAlign: "center" },
  middle: { alignItems: "center", justifyContent: "center" },
});
