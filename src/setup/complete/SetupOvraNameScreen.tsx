/*
 * Edits the hub's name in local state and returns it to the completion screen as a route param,
 * without saving it anywhere else. The button and the keyboard's submit key share one handler, and
 * leaving in another way drops the edit.
 */
import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { backTo } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { Button } from "@/ui/buttons";
import { CellGroup, FieldCell } from "@/ui/cells";
import { Screen } from "@/ui/screen";
import { getTestID } from "@/ui/utils";

import { DEVICE_NAME_MAX_LENGTH, namePlaceholder } from "./names";

export function SetupOvraNameScreen({ params, navigation }: ScreenProps<"SetupOvraName">) {
  const [formName, setFormName] = useState(params.formName ?? "");
  // An empty string is handed back as it is. After a reset, clearing the field therefore makes the
  // completion screen show the placeholder instead of the old name, though saving then still sends
  // the old one.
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
        <FieldCell
          aria-label={i18n.t("Name")}
          maxLength={DEVICE_NAME_MAX_LENGTH}
          onChangeText={setFormName}
          onSubmitEditing={save}
          placeholder={namePlaceholder(params.device)}
          returnKeyType="next"
          testID={getTestID("OvraNameFormComponent_NameField")}
          value={formName}
        />
      </CellGroup>
    </Screen>
  );
}
