import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import {
  SimpleKeyValueRefStoreContextKey,
  useSimpleKeyValueRefStoreContext,
} from "@/navigation/contexts/SimpleKeyValueRefStoreContext";
import { openIn } from "@/navigation/go";
import { Button } from "@/ui/buttons";
import { Screen, ScreenPicture } from "@/ui/screen";
import { createStack } from "@/ui/stack";
import { BodyText, Title1BoldText } from "@/ui/text";

import { IntroductionPicture } from "./guidePictures";

/** The screen invites the user to automate the home's first air conditioner. */
function IntroduceAirConAutomationScreen() {
  const { setKeyValue } = useSimpleKeyValueRefStoreContext();
  const showAutomations = () => {
    setKeyValue(SimpleKeyValueRefStoreContextKey.SuppressAutomationsScreenInitialLoading, true);
    openIn("RootTab", "BottomTabAutomations");
  };
  return (
    <Screen
      background="sand"
      footer={
        <Button
          itemId={GAScreenItemID.IntroduceAirCon_SetupAutomation_Button}
          label={i18n.t("Set up automation on this AC")}
          onPress={showAutomations}
        />
      }
      margin={32}
    >
      <Title1BoldText role="heading" style={{ marginTop: 8 }}>
        {i18n.t("Let's set up automation")}
      </Title1BoldText>
      <BodyText style={{ marginTop: 24 }}>
        {i18n.t(
          "Enhance your convenience by controlling home appliances to suit your lifestyle.\nFor example:",
        )}
      </BodyText>
      <View style={{ marginVertical: 20, gap: 8 }}>
        {i18n
          .t("・Turn on AC at 7:00 am.\n・Turn on AC when you get home.")
          .split("\n")
          .map((example) => (
            <BodyText key={example}>{example}</BodyText>
          ))}
      </View>
      <ScreenPicture height={176} style={{ maxHeight: 296 }} width={256}>
        <IntroductionPicture />
      </ScreenPicture>
    </Screen>
  );
}

export default createStack({
  IntroduceAirConAutomation: { screen: IntroduceAirConAutomationScreen, header: "sand" },
});
