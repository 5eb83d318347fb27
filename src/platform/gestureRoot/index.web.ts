import { View } from "react-native";

import type { GestureRoot as Contract } from "./contract";

// A browser doesn't need the gesture library, which would be a tenth of the page's code.
export const GestureRoot: Contract = View;
