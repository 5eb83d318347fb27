import { useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { share } from "@/platform/share";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { Screen } from "@/ui/screen";
import { BodyText, DottedLines, Title2BoldText } from "@/ui/text";

import { createHomeInvite } from "../state";

function shareInvitation(nickname: string, url: string): void {
  const title = i18n.t("Tavelo Home\nAdd a new user to Home");
  const message = i18n.t(
    "Let's join {{nickname}} Home and start new smart life with Ovra. Please access the link and register: \n\n{{url}}",
    { nickname, url },
  );
  // The share sheet's outcome does not matter to this screen.
  share.shareText({ title, message }).catch(() => {});
}

export function InviteUserScreen({ params }: ScreenProps<"InviteUser">) {
  const dispatch = useAppDispatch();
  const { run } = useRequest({ overlay: "none" });
  const nickname = useAppSelector(({ account }) => account.user?.nickname ?? "");
  // One visit makes one invitation, however often it is shared.
  const [inviteURL, setInviteURL] = useState<string>();

  const sendInvite = async () => {
    const url = inviteURL || (await dispatch(createHomeInvite(params.home.id))).url;
    setInviteURL(url);
    if (url) shareInvitation(nickname, url);
  };

  return (
    <Screen
      contentStyle={{ paddingTop: 32, gap: 16 }}
      footer={
        <Button
          itemId={GAScreenItemID.InviteUser_SendInvite_Button}
          label={i18n.t("Send Invite")}
          onPress={() => void run({ write: sendInvite })}
        />
      }
    >
      <Title2BoldText role="heading">
        {i18n.t("Any guests you invite to your Home will have the permission to:")}
      </Title2BoldText>
      <View style={{ gap: 8 }}>
        <DottedLines
          text={i18n.t(
            "・Add, Edit, and remove Ovras\n・Add, Edit, and remove Appliances\n・Add, Edit, and remove Scenes\n・Add, Edit, and remove Automations\n・Add, and remove Smart Speakers\n・Remove themselves from Home",
          )}
          textElement={BodyText}
          tone="secondary"
        />
      </View>
    </Screen>
  );
}
