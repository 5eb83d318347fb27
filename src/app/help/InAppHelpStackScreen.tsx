import { type RouteProp, useRoute } from "@react-navigation/native";
import { createContext, useContext } from "react";

import type { ScreenParams, ScreenProps } from "@/navigation/params";
import { CloseButton } from "@/ui/header";
import { Screen } from "@/ui/screen";
import { createStack, useHeader } from "@/ui/stack";
import { BodyText, Title2BoldText } from "@/ui/text";

const Words = createContext<ScreenParams["InAppHelp"]>({ title: "", description: "" });

function InAppHelpScreen({ navigation }: ScreenProps<"InAppHelp">) {
  const { title, description, onDismissPressed } = useContext(Words);
  const close = () => {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    onDismissPressed?.();
  };
  useHeader({ left: <CloseButton onPress={close} /> });
  return (
    <Screen background="surface" contentStyle={{ paddingTop: 24, gap: 16 }} margin={24}>
      <Title2BoldText role="heading">{title}</Title2BoldText>
      <BodyText>{description}</BodyText>
    </Screen>
  );
}

const Stack = createStack({ InAppHelp: { screen: InAppHelpScreen, title: "Help" } });

/** Shows help in the middle of a flow. The caller passes the texts as parameters of the root route. */
export default function InAppHelpStackScreen() {
  const { params } = useRoute<RouteProp<Pick<ScreenParams, "InAppHelp">>>();
  return (
    <Words value={params}>
      <Stack />
    </Words>
  );
}
