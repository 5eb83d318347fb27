import { createStack } from "@/ui/stack";

import { ServerMessageScreen } from "./ServerMessageScreen";

export default createStack({ ServerMessage: { screen: ServerMessageScreen, header: "none" } });
