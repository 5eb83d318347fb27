import { useState } from "react";
import { ScrollView, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import { logFailure } from "@/api/errors";
import { URLs } from "@/api/links";
import { i18n, type TextKey } from "@/i18n";
import type { Automation } from "@/model/automation";
import { share } from "@/platform/share";
import { useRequest } from "@/ui/bound";
import { Button, OutlinedButton } from "@/ui/buttons";
import { ModalSheet } from "@/ui/sheets";
import {
  Caption1Text,
  DescriptionBoldText,
  DescriptionText,
  InlineSupportLinkText,
  type TextView,
  Title1BoldText,
} from "@/ui/text";

import { AutomationSharedSend } from "./sharingPictures";

async function offerLink({ name: automationName = "" }: Automation, url: string): Promise<void> {
  const message = i18n.t(
    automationName.trim()
      ? "Let's make your life more convenient with Tavelo Home by adding '{{automationName}}' automation to your home. \n\n{{url}}"
      : "Let's make your life more convenient with Tavelo Home by adding this automation to your home. \n\n{{url}}",
    { automationName, url },
  );
  const title = i18n.t("Tavelo Home\nShare automation");
  await share.shareText({ title, message }).catch(logFailure("the share sheet failed:"));
}

/** The word "here" in the text opens the help article on sharing. */
const withHelpLink = (text: TextKey, textElement: TextView) =>
  i18n.tt(text, {
    here: (
      <InlineSupportLinkText
        jaURL={URLs.AboutAutomationShared}
        label={i18n.t("Read here about sharing automations")}
        textElement={textElement}
      >
        {i18n.t("here")}
      </InlineSupportLinkText>
    ),
  });

interface ShareButtonProps {
  name: string;
  isValid: boolean;
  /** Makes the record of what the form holds now, saved or not. */
  build: () => Automation | undefined;
}

/** The button first opens a sheet that asks for the user's consent to sharing. */
export function ShareButton({ name, isValid, build }: ShareButtonProps) {
  const { run } = useRequest();
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);
  const consent = async () => {
    const automation = build();
    const isShared =
      automation &&
      (await run({
        write: () => client.ShareAutomation(automation),
        // The system's share sheet opens last, since nothing may wait above it.
        leave: ({ url }) => void offerLink(automation, url).then(close),
      }));
    if (!isShared) close();
  };
  return (
    <View>
      <OutlinedButton
        isDisabled={!isValid}
        itemId={GAScreenItemID.Automation_Share_Button}
        label={i18n.t("Share automation")}
        onPress={() => setIsAsking(true)}
      />
      <Caption1Text style={{ marginTop: 8, marginHorizontal: 16 }} tone="secondary">
        {withHelpLink(
          isValid
            ? "For more information about Share automation, click {{here}}."
            : "If you want to share this automation, please select a trigger and at least one action. For more information about Share automation, click {{here}}.",
          Caption1Text,
        )}
      </Caption1Text>
      <ModalSheet
        isModalVisible={isAsking}
        label={i18n.t("Share automation")}
        modalContainer={<AutomationShareConsentView name={name} onConsent={consent} />}
        onClosePressed={close}
      />
    </View>
  );
}

const AutomationShareConsentView = ({ name, onConsent }: { name: string; onConsent: () => void }) => (
  <>
    <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
      <AutomationSharedSend />
      <Title1BoldText role="heading" style={{ marginTop: 16, marginBottom: 8, textAlign: "center" }}>
        {name}
      </Title1BoldText>
      <DescriptionText tone="secondary">
        {i18n.t(
          "If you share this automation, you can create the same automation from the shared URL. Please check the following items before sharing.",
        )}
      </DescriptionText>
      <View>
        <DescriptionBoldText tone="secondary">{i18n.t("What is shared")}</DescriptionBoldText>
        <DescriptionText tone="secondary">
          {i18n.t(
            "- Automation name\n- Triggers, home settings, appliance operation and notification settings.",
          )}
        </DescriptionText>
      </View>
      <DescriptionText tone="secondary">
        {withHelpLink("※ For more information about Share automation, click {{here}}.", DescriptionText)}
      </DescriptionText>
    </ScrollView>
    <View style={{ paddingTop: 16, paddingHorizontal: 16 }}>
      <Button
        itemId={GAScreenItemID.Automation_Share_Button}
        label={i18n.t("Share automation")}
        onPress={onConsent}
      />
    </View>
  </>
);
