import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { OutlinedButton, TouchableText } from "@/ui/buttons";
import { Check } from "@/ui/fields";
import { Screen } from "@/ui/screen";
import { BodyText, SubheadlineText, Title1BoldText } from "@/ui/text";

export function ConfirmDeleteAccountView({ deleteAccountPressed }: { deleteAccountPressed: () => void }) {
  const [confirmed, setConfirmed] = useState(false);
  const footer = (
    <>
      <TouchableText
        aria-checked={confirmed}
        onPress={() => setConfirmed(!confirmed)}
        role="checkbox"
        style={{ flexDirection: "row", alignItems: "center", gap: 16, marginBottom: 12 }}
      >
        <Check isChecked={confirmed} />
        <SubheadlineText style={{ flex: 1 }}>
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
    </>
  );
  return (
    <Screen contentStyle={{ paddingTop: 24, gap: 16 }} footer={footer}>
      <Title1BoldText role="heading">{i18n.t("Are you sure?")}</Title1BoldText>
      <BodyText>
        {i18n.t(
          "Deleting your account will delete all registered automations and scenes permanently.\n\nThis action is irreversible.",
        )}
      </BodyText>
    </Screen>
  );
}
