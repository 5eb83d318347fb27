import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { Button } from "@/ui/buttons";
import { Screen, ScreenPicture } from "@/ui/screen";
import { createStack } from "@/ui/stack";
import { BodyText, Title1BoldText } from "@/ui/text";

import { ExpiredLink } from "./sharingPictures";

const InvalidLinkScreen = ({ navigation }: ScreenProps<"InvalidLink">) => (
  <Screen
    contentStyle={{ justifyContent: "center" }}
    footer={
      <Button
        itemId={GAScreenItemID.InvalidLink_OK_Button}
        label={i18n.t("OK")}
        onPress={() => leaveOnce(navigation)}
      />
    }
    margin={32}
  >
    <ScreenPicture height={180} width={180}>
      <ExpiredLink />
    </ScreenPicture>
    <Title1BoldText role="heading" style={{ marginTop: 32 }}>
      {i18n.t("Link is incorrect")}
    </Title1BoldText>
    <BodyText style={{ marginTop: 8 }} tone="secondary">
      {i18n.t("The link has expired or is incorrect. Please request a new link.")}
    </BodyText>
  </Screen>
);

export default createStack({ InvalidLink: { screen: InvalidLinkScreen, header: "page", left: "none" } });
