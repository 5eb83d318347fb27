import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { Button } from "@/ui/buttons";
import { Screen, ScreenPicture } from "@/ui/screen";
import { BodyText, LargeTitleBoldText } from "@/ui/text";

import { TUTORIALS } from "./tutorials";

/** Explains one step of the set-up; the stack that holds it also holds the screens of that step. */
export function SetupTutorialScreen({ params, navigation }: ScreenProps<"SetupTutorial">) {
  const home = useAppSelector(({ account }) => account.home);
  const { title, body, Picture, buttonLabel, proceed } = TUTORIALS[params.tutorialType];
  return (
    <Screen
      background="sand"
      footer={
        <Button
          itemId={GAScreenItemID.SetupChecklist_Tutorial_Button}
          label={i18n.t(buttonLabel)}
          onPress={() => proceed(navigation, home)}
        />
      }
      margin={32}
    >
      <LargeTitleBoldText role="heading" style={{ marginTop: 16 }}>
        {i18n.t(title)}
      </LargeTitleBoldText>
      <BodyText style={{ marginVertical: 24 }}>{i18n.t(body)}</BodyText>
      <ScreenPicture height={280} minHeight={0} width={311}>
        <Picture height="100%" width="100%" />
      </ScreenPicture>
    </Screen>
  );
}
