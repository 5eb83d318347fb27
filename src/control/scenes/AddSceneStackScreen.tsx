import { SetupTutorialScreen } from "@/app/shared/tutorial";
import { BackButton, CloseButton } from "@/ui/header";

import { formOptions, SceneStack, Stack } from "./sceneStack";
import { AddSceneScreen } from "./stackScreens";

export default function AddSceneStackScreen() {
  return (
    <SceneStack>
      <Stack.Screen
        component={AddSceneScreen}
        name="AddScene"
        options={({ navigation, route }) =>
          formOptions("Add New Scene", navigation, route.params?.isFromTutorial ? BackButton : CloseButton)
        }
      />
      <Stack.Screen component={SetupTutorialScreen} name="SetupTutorial" />
    </SceneStack>
  );
}
