import { View } from "react-native";

import { LocalizedURLs } from "@/api/links";
import { i18n } from "@/i18n";
import { phone } from "@/platform/phone";
import { TouchableText } from "@/ui/buttons";
import { IconName, SquaredBorderIcon } from "@/ui/icons";
import { CalloutText, Caption1Text, InlineSupportLinkText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

const PLACES = {
  ios: {
    text: "* Route B Auth. ID and Password are stored in iCloud. If you wish to save the data, please turn on the sync with iCloud. {{here}} for details.",
    page: LocalizedURLs.AppleiCloudSyncStoreData,
  },
  android: {
    text: "* Route B Auth. ID and Password are stored in Google Password Manager. {{here}} for details.",
    page: LocalizedURLs.GooglePasswordManager,
  },
} as const;

export function SaveIdPassArea({
  needToSave,
  onToggle,
}: {
  needToSave: boolean;
  onToggle: (needToSave: boolean) => void;
}) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  const { text, page } = PLACES[phone.os];
  const here = (
    <InlineSupportLinkText jaURL={page()} textElement={Caption1Text}>
      {i18n.t("here")}
    </InlineSupportLinkText>
  );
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
      <Caption1Text tone="secondary">{i18n.tt(text, { here })}</Caption1Text>
    </View>
  );
}
