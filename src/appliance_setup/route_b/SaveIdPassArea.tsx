/*
 * Shows a checkbox for saving the Route B ID and password, with a note on where they are kept; the
 * parent holds the state, and a press reports the opposite of the value passed in.
 */
import { View } from "react-native";

import { i18n } from "@/i18n";
import { TouchableText } from "@/ui/buttons";
import { IconName, SquaredBorderIcon } from "@/ui/icons";
import { CalloutText, Caption1Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

export function SaveIdPassArea({
  needToSave,
  onToggle,
}: {
  /**
   * The check mark and the accessibility state both come from this value, so they change only
   * after the parent has taken over the toggle.
   */
  needToSave: boolean;
  onToggle: (needToSave: boolean) => void;
}) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  return (
    <View style={{ marginTop: 12, marginHorizontal: 8 }}>
      <TouchableText
        aria-checked={needToSave}
        onPress={() => onToggle(!needToSave)}
        role="checkbox"
        style={{ flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 12 }}
      >
        <SquaredBorderIcon
          inner={needToSave ? { iconName: IconName.Check } : undefined}
          style={{ borderWidth: 1.5, borderColor: highEmphasis }}
        />
        <CalloutText style={{ flex: 1 }}>{i18n.t("Save Route B Auth. ID and Password")}</CalloutText>
      </TouchableText>
      <Caption1Text tone="secondary">
        {i18n.t(
          "* Route B Auth. ID and Password are stored in this device's secure storage and not shared with your other devices.",
        )}
      </Caption1Text>
    </View>
  );
}
