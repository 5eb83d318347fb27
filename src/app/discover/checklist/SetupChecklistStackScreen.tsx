import { createStack } from "@/ui/stack";

import { SetupChecklistScreen } from "./SetupChecklistScreen";

export default createStack({ SetupChecklist: { screen: SetupChecklistScreen, header: "page" } });
