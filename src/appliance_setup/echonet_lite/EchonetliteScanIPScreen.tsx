import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { phone } from "@/platform/phone";
import { Button } from "@/ui/buttons";
import { CellGroup, FieldCell } from "@/ui/cells";
import { Screen } from "@/ui/screen";
import { BodyText } from "@/ui/text";

export function EchonetliteScanIPScreen({ params, navigation }: ScreenProps<"EchonetliteScanIP">) {
  const [ip, setIp] = useState("");
  const submit = () => {
    params.onEntered(ip);
    leaveOnce(navigation);
  };
  return (
    <Screen
      footer={
        <Button
          itemId={GAScreenItemID.EchonetLiteScanIP_Next_Button}
          label={i18n.t("Next")}
          onPress={submit}
        />
      }
    >
      <BodyText style={{ marginVertical: 24, marginHorizontal: 16 }}>
        {i18n.t("Enter the IP address of the connect appliance.")}
      </BodyText>
      <CellGroup>
        <FieldCell
          autoCapitalize="none"
          autoCorrect={false}
          // Android's pads for numbers lack the dot, or take only one.
          keyboardType={phone.os === "ios" ? "numbers-and-punctuation" : "visible-password"}
          label={i18n.t("IP Address")}
          onChangeText={setIp}
          onSubmitEditing={submit}
          placeholder="0.0.0.0"
          returnKeyType="next"
          value={ip}
        />
      </CellGroup>
    </Screen>
  );
}
