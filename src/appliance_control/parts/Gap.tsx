import { View } from "react-native";

/** The gap is `size` high where there is room, and shrinks to `least` before the page has to scroll. */
export const Gap = ({ size, least = 8 }: { size: number; least?: number }) => (
  <View style={{ flexGrow: size, minHeight: least, maxHeight: size }} />
);
