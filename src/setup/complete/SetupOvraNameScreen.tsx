import { useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { backTo } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { Button } from "@/ui/buttons";
import { CellGroup } from "@/ui/cells";
import { TextField2 } from "@/ui/fields";
import { Screen } from "@/ui/screen";
import { getTestID } from "@/ui/utils";

import { DEVICE_NAME_MAX_LENGTH, namePlaceholder } from "./names";

export function SetupOvraNameScreen({ params, navigation }: ScreenProps<"SetupOvraName">) {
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
        <View style={{ height: 64 }}>
          <TextField2
            maxLength={DEVICE_NAME_MAX_LENGTH}
            onChangeText={setFormName}
            placeholder={namePlaceholder(params.device)}
            returnKeyType="next"
            style={{ paddingHorizontal: 16 }}
            textInputProps={{
              "aria-label": i18n.t("Name"),
              onSubmitEditing: save,
              testID: getTestID("OvraNameFormComponent_NameField"),
            }}
            value={formName}
          />
        </View>
      </CellGroup>
    </Screen>
  );
}
