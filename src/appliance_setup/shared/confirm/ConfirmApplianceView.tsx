import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { type ApplianceModel, IrApplianceTypeHelper } from "@/model/appliance";
import { Button } from "@/ui/buttons";
import { tell } from "@/ui/dialogs";
import { Screen } from "@/ui/screen";

import { ApplianceModelView } from "./ApplianceModelView";
import { NameAndIcon, useFlowIcon } from "./NameAndIcon";

interface ConfirmApplianceViewProps {
  applianceType: string;
  /** This is both the field's first text and its placeholder. */
  initialName: string;
  model?: ApplianceModel;
  /** The alert about an empty name shows its text either as its title or as its message. */
  emptyNameIn?: "title" | "message";
  /** The callback gets a name that is not empty, and the icon's id. */
  onSave: (name: string, icon: string) => void;
}

const isLastStep = (type: string) =>
  IrApplianceTypeHelper.isPreset(type) || type === "EL_SMART_METER" || type === "MORNIN_PLUS";

/** On this page a new appliance gets its name and its icon. */
export function ConfirmApplianceView({
  applianceType,
  initialName,
  model,
  emptyNameIn = "title",
  onSave,
}: ConfirmApplianceViewProps) {
  const [name, setName] = useState(initialName);
  const icon = useFlowIcon();
  const save = () => {
    if (name) onSave(name, icon.name);
    else if (emptyNameIn === "title") tell({ title: i18n.t("Name is empty") });
    else tell(i18n.t("Name is empty"));
  };
  return (
    <Screen
      footer={
        <Button
          itemId={GAScreenItemID.ConfirmSmartmeterAppliance_Save_Button}
          label={i18n.t(isLastStep(applianceType) ? "Save" : "Next")}
          onPress={save}
        />
      }
    >
      <NameAndIcon
        iconItemId={GAScreenItemID.ConfirmAppliance_SelectIcon_Cell}
        name={name}
        onNameChanged={setName}
        placeholder={initialName}
      />
      {model && <ApplianceModelView model={model} />}
    </Screen>
  );
}
