import { View } from "react-native";

/** Space in a column that has `size` where there is room, and closes up to `least` before the page must scroll. */
export const Gap = ({ size, least = 8 }: { size: number; least?: number }) => (
  <View style={{ flexGrow: size, minHeight: least, maxHeight: size }} />
);
