import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { i18n } from "@/i18n";
import type { ScreenParams } from "@/navigation/params";
import { CloseButton, getNavigationOptions, HeaderTitle } from "@/ui/header";
import { calculateBottomSpace, ModalContextProviderForStackNavigator } from "@/ui/layout";
import { BodyText, Title2BoldText } from "@/ui/text";
import { FocusAwareStatusBar, useTheme } from "@/ui/theme";

const Stack = createStackNavigator<Record<"InAppHelp", undefined>>();

/** Help in the middle of a flow; the caller hands its words to the root route. */
export default function InAppHelpStackScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Pick<ScreenParams, "InAppHelp">>>();
  const { currentTheme } = useTheme();

  const close = () => {
    navigation.goBack();
    params.onDismissPressed?.();
  };

  return (
    <ModalContextProviderForStackNavigator>
      <Stack.Navigator>
        <Stack.Screen
          name="InAppHelp"
          options={{
            ...getNavigationOptions(currentTheme),
            // Browsers would scroll the header away with the page.
            cardStyle: { flex: 1 },
            headerTitle: () => <HeaderTitle title={i18n.t("Help")} />,
            headerLeft: () => <CloseButton onPress={close} />,
          }}
        >
          {() => <HelpView description={params.description} title={params.title} />}
        </Stack.Screen>
      </Stack.Navigator>
    </ModalContextProviderForStackNavigator>
  );
}

function HelpView({ title, description }: Pick<ScreenParams["InAppHelp"], "title" | "description">) {
  const { elements, surface } = useTheme().themeColors;
  const { bottom } = useSafeAreaInsets();
  const { highEmphasis } = elements.primary;
  return (
    <ScrollView
      contentContainerStyle={{ padding: 24, paddingBottom: calculateBottomSpace(bottom) }}
      style={{ backgroundColor: surface.default }}
    >
      <FocusAwareStatusBar />
      <Title2BoldText role="heading" style={{ color: highEmphasis }}>
        {title}
      </Title2BoldText>
      <BodyText style={{ marginTop: 16, color: highEmphasis }}>{description}</BodyText>
    </ScrollView>
  );
}
