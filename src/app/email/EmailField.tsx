import type { Ref } from "react";
import { StyleSheet, type TextInput, View } from "react-native";

import { settings } from "@/api/settings";
import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { TouchableText } from "@/ui/buttons";
import { copyText } from "@/ui/dialogs";
import { Icon } from "@/ui/icons";
import { DescriptionText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { BoxedInput } from "./BoxedInput";

interface EmailFieldProps {
  defaultValue: string;
  onChangeText: (text: string) => void;
  onSubmitEditing?: () => void;
  ref?: Ref<TextInput>;
}

const domain = settings.mailDomain;

export function EmailField({ defaultValue, onChangeText, onSubmitEditing, ref }: EmailFieldProps) {
  const { mediumEmphasis } = useTheme().themeColors.elements.primary;
  return (
    <View>
      <BoxedInput
        autoCapitalize="none"
        autoComplete="email"
        autoCorrect={false}
        defaultValue={defaultValue}
        inputMode="email"
        label={i18n.t("Email")}
        // Phones put a blank behind a suggested or pasted address. A browser leaves it out by itself.
        onChangeText={(text) => onChangeText(text.trim())}
        onSubmitEditing={onSubmitEditing}
        ref={ref}
        textContentType="emailAddress"
      />
      <DescriptionText style={[styles.note, { color: mediumEmphasis }]}>
        {i18n.t('To receive our emails, please add "{{domain}}" to the allowed domains of your mailbox.', {
          domain,
        })}
      </DescriptionText>
      <TouchableText hitSlop={8} onPress={() => void copyText(domain, i18n.t("Copied"))} style={styles.copy}>
        <Icon color={mediumEmphasis} name={IconName.Copy} size={16} />
        <DescriptionText style={[styles.underlined, { color: mediumEmphasis }]}>
          {i18n.t('Copy "{{domain}}"', { domain })}
        </DescriptionText>
      </TouchableText>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: 24 },
  copy: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 4, marginTop: 8 },
  underlined: { textDecorationLine: "underline" },
});
