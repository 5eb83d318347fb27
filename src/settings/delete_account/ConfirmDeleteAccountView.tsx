import { useState } from "react";
import { ScrollView, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { OutlinedButton, TouchableText } from "@/ui/buttons";
import { Check } from "@/ui/fields";
import { BodyText, SubheadlineText, Title1BoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

export function ConfirmDeleteAccountView({ deleteAccountPressed }: { deleteAccountPressed: () => void }) {
  const { primary } = useTheme().themeColors.elements;
  const [confirmed, setConfirmed] = useState(false);
  return (
    <>
      <ScrollView contentContainerStyle={{ gap: 16, padding: 16 }}>
        <Title1BoldText role="heading" style={{ color: primary.highEmphasis }}>
          {i18n.t("Are you sure?")}
        </Title1BoldText>
        <BodyText style={{ color: primary.highEmphasis }}>
          {i18n.t(
            "Deleting your account will delete all registered automations and scenes permanently.\n\nThis action is irreversible.",
          )}
        </BodyText>
      </ScrollView>
      <View style={{ gap: 24, padding: 16, paddingBottom: 24 }}>
        <TouchableText
          aria-checked={confirmed}
          onPress={() => setConfirmed(!confirmed)}
          role="checkbox"
          style={{ flexDirection: "row", alignItems: "center", gap: 16 }}
        >
          <Check isChecked={confirmed} />
          <SubheadlineText style={{ flex: 1, color: primary.highEmphasis }}>
            {i18n.t(
              "I understand that my account will be permanently deleted and this action is irreversible.",
            )}
          </SubheadlineText>
        </TouchableText>
        <OutlinedButton
          isDisabled={!confirmed}
          itemId={GAScreenItemID.ConfirmDeleteAccount_Delete_Button}
          label={i18n.t("Delete Account")}
          onPress={deleteAccountPressed}
          variant="danger"
        />
      </View>
    </>
  );
}
