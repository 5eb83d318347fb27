import { useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { describeError, DenyWiFiEmptyPasswordError } from "@/api/errors";
import { i18n } from "@/i18n";
import { useScreenNavigation } from "@/navigation/go";
import { Alert } from "@/platform/alert";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { CellGroup, OneLineTouchableCell } from "@/ui/cells";
import { PasswordFieldComponent } from "@/ui/fields";
import { ChevronIcon } from "@/ui/icons";
import { Screen } from "@/ui/screen";
import { BodyText } from "@/ui/text";
import { getTestID } from "@/ui/utils";

import { FooterLink, SetupNotice, SetupWiFiNotice } from "../kit/texts";
import { SetupHeader } from "../shared/SetupPage";
import { setNetworkPassword } from "../state/requests";
import { useMacAddress } from "./SetupMacAddressScreen";

const askAllowEmptyPassword = () =>
  new Promise<boolean>((answer) => {
    const buttons = [
      { text: i18n.t("Cancel"), style: "cancel" as const, onPress: () => answer(false) },
      { text: i18n.t("OK"), onPress: () => answer(true) },
    ];
    Alert.alert("", i18n.t("Connect to Wi-Fi without password?"), buttons, {
      onDismiss: () => answer(false),
    });
  });

function logUnlessDeclined(failure: unknown) {
  if (!(failure instanceof DenyWiFiEmptyPasswordError))
    console.log("the password was not taken:", describeError(failure));
}

/** The typed password is dropped whenever the stored network or password changes. */
function useTypedPassword() {
  const { ssid = "", password: stored = "" } = useAppSelector(({ setup }) => setup.selectedNetwork) ?? {};
  const [form, setForm] = useState({ ssid, stored, password: stored, round: 0 });
  if (form.ssid !== ssid || form.stored !== stored)
    setForm({ ssid, stored, password: stored, round: form.round + 1 });
  return { ...form, type: (password: string) => setForm({ ...form, password }) };
}

interface SelectedWifiFormProps {
  /** The hub is reached over its access point. */
  isOldOvra: boolean;
  itemId: string;
  onSubmitSuccess: () => void;
}

export function SelectedWifiForm({ isOldOvra, itemId, onSubmitSuccess }: SelectedWifiFormProps) {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  const { ssid, password, round, type } = useTypedPassword();
  const macAddress = useMacAddress(isOldOvra);
  const { run } = useRequest({ overlay: "none", onFailure: logUnlessDeclined });
  const chooseNetwork = () => navigation.navigate("SetupSelectNetwork");
  const submit = () =>
    ssid === ""
      ? chooseNetwork()
      : void run({
          write: () => dispatch(setNetworkPassword(password, askAllowEmptyPassword)),
          leave: onSubmitSuccess,
        });

  const footer = (
    <>
      <Button
        itemId={itemId}
        label={i18n.t("Next")}
        onPress={submit}
        testID={getTestID("SelectedWifiForm_NextButton")}
      />
      {macAddress ? (
        <FooterLink
          label={i18n.t("Device MAC address")}
          onPress={() => navigation.navigate("SetupMacAddress", { isOldOvra })}
        />
      ) : null}
    </>
  );
  const chosen = (
    <View style={{ flexDirection: "row", alignItems: "center", gap: 4 }}>
      <BodyText style={{ flexShrink: 0 }}>{i18n.t("Network SSID")}</BodyText>
      <BodyText numberOfLines={1} style={{ flex: 1, marginLeft: 8, textAlign: "right" }}>
        {ssid}
      </BodyText>
    </View>
  );
  return (
    <Screen footer={footer}>
      <SetupHeader
        description={i18n.t("Select your Home Wi-Fi network and\ninput the password.")}
        title={i18n.t("Connect to Wi-Fi")}
      >
        <SetupWiFiNotice />
      </SetupHeader>
      <CellGroup style={{ marginTop: 24 }}>
        <OneLineTouchableCell
          itemId={GAScreenItemID.RenderSSID_Field_Cell}
          label={chosen}
          onPress={chooseNetwork}
          rightElement={<ChevronIcon />}
          style={{ minHeight: 64 }}
          testID={getTestID("SelectedWifiForm_SSIDField")}
        />
        <View style={{ height: 64 }}>
          <PasswordFieldComponent
            autoCapitalize="none"
            autoCorrect={false}
            input={{ name: "password", value: password, onChange: type }}
            key={round}
            label={i18n.t("Password")}
            onSubmitEditing={submit}
            placeholder={i18n.t("Password")}
            returnKeyType="next"
            testID={getTestID("SelectedWifiForm_PasswordField")}
          />
        </View>
      </CellGroup>
      <SetupNotice>
        {i18n.t(
          "If you can't find the SSID, make sure your Wi-Fi router supports 2.4GHz and then use the Set up nearby.",
        )}
      </SetupNotice>
    </Screen>
  );
}
