import { ActivityIndicator } from "react-native";

import { i18n } from "@/i18n";
import { useTheme } from "@/ui/theme";

/** The spinner is centred in the space of the content that is still loading. */
export function Spinner() {
  const { mediumEmphasis } = useTheme().themeColors.elements.primary;
  return (
    <ActivityIndicator
      accessibilityLabel={i18n.t("Loading")}
      accessible
      color={mediumEmphasis}
      size="large"
      style={{ flex: 1, minHeight: 96 }}
    />
  );
}
