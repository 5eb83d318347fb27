import { screenOf } from "@/navigation/screens";
import { createStack } from "@/ui/stack";

import { rowsAboveForm } from "./rows";
import { AddSceneScreen } from "./stackScreens";

export default createStack({
  AddScene: { screen: AddSceneScreen, title: "Add New Scene" },
  SetupTutorial: { screen: screenOf("SetupTutorial"), header: "sand" },
  ...rowsAboveForm,
});
