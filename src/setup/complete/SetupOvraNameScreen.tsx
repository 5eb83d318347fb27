import { useState } from "react";
import { TextInput } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { backTo } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { Button } from "@/ui/buttons";
import { CellGroup } from "@/ui/cells";
import { noRing } from "@/ui/fields/TextField2";
import { Screen } from "@/ui/screen";
import { useTheme } from "@/ui/theme";
import { getTestID } from "@/ui/utils";

import { DEVICE_NAME_MAX_LENGTH, namePlaceholder } from "./names";

export function SetupOvraNameScreen({ params, navigation }: ScreenProps<"SetupOvraName">) {
  const { highEmphasis, mediumEmphasis } = useTheme().themeColors.elements.primary;
  const [formName, setFormName] = useState(params.formName ?? "");
  const save = () => backTo(navigation, "SetupComplete", { formName });
  const footer = (
    <Button
      itemId={GAScreenItemID.SetupOvraName_Save_Button}
      label={i18n.t("Save")}
      onPress={save}
      testID={getTestID("OvraNameFormComponent_SaveButton")}
    />
  );
  return (
    <Screen footer={footer}>
      <CellGroup style={{ marginTop: 28 }}>
        <TextInput
          allowFontScaling={false}
          aria-label={i18n.t("Name")}
          maxLength={DEVICE_NAME_MAX_LENGTH}
          onChangeText={setFormName}
          onSubmitEditing={save}
          placeholder={namePlaceholder(params.device)}
          placeholderTextColor={mediumEmphasis}
          returnKeyType="next"
          style={[{ height: 64, paddingHorizontal: 16, fontSize: 17, color: highEmphasis }, noRing]}
          testID={getTestID("OvraNameFormComponent_NameField")}
          value={formName}
        />
      </CellGroup>
    </Screen>
  );
}
