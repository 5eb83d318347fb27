import { GestureHandlerRootView } from "react-native-gesture-handler";

import type { GestureRoot as Contract } from "./contract";

export const GestureRoot: Contract = GestureHandlerRootView;
