import { createStack } from "@/ui/stack/createStack";

import { ControlScreen } from "./ControlScreen";

export const ControlStackScreen = createStack(
  { Control: { screen: ControlScreen, header: "page", left: "none" } },
  { kind: "card" },
);
