import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { ServerTroublePicture } from "@/assets/pictures";
import { Content } from "@/control/shared/Content";
import { i18n } from "@/i18n";
import type { Home } from "@/model/home";
import type { HomeInvite } from "@/store/rootState";
import { Button } from "@/ui/buttons";
import { IconName } from "@/ui/icons";
import { SMALL_SCREEN_WIDTH } from "@/ui/layout";
import { Screen } from "@/ui/screen";
import { BodyText, Caption1Text, DescriptionText, SubheadlineText, Title1BoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { CellIcon } from "../shared/cells";
import { ExpiredLinkPicture } from "./ExpiredLinkPicture";

const CancelButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    itemId={GAScreenItemID.JoinHome_Cancel_Button}
    label={i18n.t("Cancel")}
    onPress={onPress}
    outlined
  />
);

interface JoinHomeViewProps {
  homeInvite: HomeInvite;
  onJoinHome: () => void;
  onClose: () => void;
}

export const JoinHomeView = ({ homeInvite: { home, user }, onJoinHome, onClose }: JoinHomeViewProps) => (
  <Screen
    contentStyle={{ paddingTop: 48, gap: 16 }}
    footer={
      <>
        <Button itemId={GAScreenItemID.JoinHome_Join_Button} label={i18n.t("Join")} onPress={onJoinHome} />
        <CancelButton onPress={onClose} />
      </>
    }
    safeTop
  >
    <Title1BoldText role="heading">{i18n.t("Join Home")}</Title1BoldText>
    <BodyText tone="secondary">
      {i18n.t(
        "You have been invited to join “{{name}}” by {{owner}}. Please press the button below to confirm joining",
        {
          name: home.name,
          owner: user.nickname ?? "",
        },
      )}
    </BodyText>
    <DescriptionText tone="secondary">
      {i18n.t(
        "Once you confirm, you will be unable to remove the home from your Ovra. Please ask the owner of the home for removal.",
      )}
    </DescriptionText>
    <HomeWidget home={home} owner={user} />
  </Screen>
);

function HomeWidget({ home, owner }: { home: HomeInvite["home"]; owner: HomeInvite["user"] }) {
  const { themeCellStyle } = useTheme();
  const height = useWindowDimensions().width <= SMALL_SCREEN_WIDTH ? 170 : 210;
  return (
    <View style={[themeCellStyle.roundRect, styles.card, { height }]}>
      <SubheadlineText numberOfLines={2} style={{ fontWeight: "600" }}>
        {home.name}
      </SubheadlineText>
      <Caption1Text numberOfLines={1} tone="secondary">
        {owner.nickname}
      </Caption1Text>
      <View style={styles.middle}>
        <CellIcon name={IconName.ControlHome} size={28} />
      </View>
    </View>
  );
}

interface ProblemProps {
  picture: ReactNode;
  title: string;
  text: string;
  footer: ReactNode;
}

function Problem({ picture, title, text, footer }: ProblemProps) {
  const { height } = useWindowDimensions();
  return (
    <Screen contentStyle={{ alignItems: "center", gap: 16 }} footer={footer} margin={24} safeTop>
      <View style={{ marginTop: Math.max((height - 540) / 2, 34), marginBottom: 16 }}>{picture}</View>
      <Title1BoldText role="heading" style={styles.centred}>
        {title}
      </Title1BoldText>
      <BodyText style={styles.centred} tone="secondary">
        {text}
      </BodyText>
    </Screen>
  );
}

export const InvalidInvitationView = ({ onClose }: { onClose: () => void }) => (
  <Problem
    footer={<Button itemId={GAScreenItemID.JoinHome_OK_Button} label={i18n.t("OK")} onPress={onClose} />}
    picture={<ExpiredLinkPicture />}
    text={i18n.t(
      "The Invitation link has expired or is incorrect. Please ask the home owner to send a new invitation.",
    )}
    title={i18n.t("Invitation link is incorrect")}
  />
);

export const UnreachedInvitationView = ({
  onRetry,
  onClose,
}: {
  onRetry: () => void;
  onClose: () => void;
}) => (
  <Problem
    footer={
      <>
        <Button label={i18n.t("Retry")} onPress={onRetry} />
        <CancelButton onPress={onClose} />
      </>
    }
    picture={<ServerTroublePicture height={125} width={200} />}
    text={i18n.t("This couldn't be loaded.")}
    title={i18n.t("Network Error")}
  />
);

export const JoinHomeWelcomeView = ({ home, onGetStarted }: { home: Home; onGetStarted: () => void }) => (
  <Screen
    background="sand"
    footer={
      <Button
        itemId={GAScreenItemID.JoinHome_GetStarted_Button}
        label={i18n.t("Get started")}
        onPress={onGetStarted}
      />
    }
    margin={0}
    safeTop
  >
    <Content
      home={home}
      message={i18n.t("You can now add appliances, scenes and automations to this home")}
    />
  </Screen>
);

const styles = StyleSheet.create({
  card: { width: 163, alignSelf: "center", marginTop: 16, padding: 16 },
  middle: { flex: 1, alignItems: "center", justifyContent: "center" },
  centred: { textAlign: "center" },
});
