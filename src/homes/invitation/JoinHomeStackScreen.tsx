import { createStack } from "@/ui/stack";

import { JoinHomeScreen } from "./JoinHomeScreen";

export default createStack({ JoinHome: { screen: JoinHomeScreen, header: "none" } });
