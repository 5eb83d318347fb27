import { ActivityIndicator } from "react-native";

import { i18n } from "@/i18n";
import { useTheme } from "@/ui/theme";

/** Stands in the middle of the room that it gets, while what belongs there is on its way. */
export function Spinner() {
  const { mediumEmphasis } = useTheme().themeColors.elements.primary;
  return (
    <ActivityIndicator
      aria-label={i18n.t("Loading")}
      color={mediumEmphasis}
      size="large"
      style={{ flex: 1, minHeight: 96 }}
    />
  );
}
