import { createStack } from "@/ui/stack";

import { rowsAboveForm } from "./rows";
import { SceneEditScreen } from "./stackScreens";

export default createStack({ SceneEdit: { screen: SceneEditScreen, title: "Edit Scene" }, ...rowsAboveForm });
