import { View } from "react-native";

import type { GestureRoot as Contract } from "./contract";

// The phones' library would be a tenth of the page's code, for nothing.
export const GestureRoot: Contract = View;
