import { formOptions, SceneStack, Stack } from "./sceneStack";
import { SceneEditScreen } from "./stackScreens";

export default function EditSceneStackScreen() {
  return (
    <SceneStack>
      <Stack.Screen
        component={SceneEditScreen}
        name="SceneEdit"
        options={({ navigation }) => formOptions("Edit Scene", navigation)}
      />
    </SceneStack>
  );
}
