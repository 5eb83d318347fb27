import { useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { Actions } from "@/store/action";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { CellGroup } from "@/ui/cells";
import { tell } from "@/ui/dialogs";
import { renderTextField } from "@/ui/fields";
import { Screen } from "@/ui/screen";
import { getTestID } from "@/ui/utils";

import { SetupNotice, SetupWiFiNotice } from "../kit/texts";

const Field = renderTextField(true);

export function SetupOtherNetworkScreen({ navigation }: ScreenProps<"SetupOtherNetwork">) {
  const dispatch = useAppDispatch();
  const [ssid, setSsid] = useState("");
  const { run, busy } = useRequest({
    overlay: "none",
    onFailure: () => tell(i18n.t("Failed to set network")),
  });
  // A network's name may begin or end with a blank, so nothing is trimmed.
  const submit = () => {
    if (ssid === "") return;
    // The list in between doesn't show the typed network, but the form does.
    void run({
      write: async () => dispatch(Actions.SelectNetwork({ ssid })),
      leave: () => navigation.pop(2),
    });
  };
  const footer = (
    <Button
      disabled={busy}
      itemId={GAScreenItemID.SetupOtherNetwork_Next_Button}
      label={i18n.t("Next")}
      onPress={submit}
      testID={getTestID("SetupOtherNetworkFormComponent_NextButton")}
    />
  );
  return (
    <Screen footer={footer}>
      <SetupWiFiNotice style={{ marginTop: 24, marginBottom: 24 }} />
      <CellGroup>
        <View style={{ height: 64 }}>
          <Field
            autoCapitalize="none"
            autoCorrect={false}
            input={{ name: "ssid", value: ssid, onChange: setSsid }}
            label={i18n.t("Network SSID")}
            onSubmitEditing={submit}
            placeholder={i18n.t("Home Wi-Fi")}
            returnKeyType="next"
            testID={getTestID("SetupOtherNetworkFormComponent_SSIDField")}
          />
        </View>
      </CellGroup>
      <SetupNotice>
        {i18n.t("Tavelo Ovra can only connect to 2.4GHz, 802.11 b/g/n Wi-Fi networks")}
      </SetupNotice>
    </Screen>
  );
}
