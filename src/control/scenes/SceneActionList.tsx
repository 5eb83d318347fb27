import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { SceneActionCell } from "@/automation/shared/actions";
import { isEditableType } from "@/automation/shared/editors/ActionEditor";
import { i18n } from "@/i18n";
import type { ApplianceBase } from "@/model/appliance";
import { IconName } from "@/model/iconNames";
import type { SceneAction } from "@/model/scene";
import { useAppDispatch } from "@/store/hooks";
import { AddCell } from "@/ui/buttons";
import { CellGroup, SectionTitle } from "@/ui/cells";
import { TouchableIcon } from "@/ui/icons";
import { useTheme } from "@/ui/theme";
import { hapticFeedback } from "@/ui/utils";

import { removeSceneAction } from "./sceneForm";

export interface SceneActionListProps {
  actions: SceneAction[];
  /** The rows describe their actions from these appliances of the home. */
  appliances: ApplianceBase[];
  onAddAppliancePressed: () => void;
  onActionPressed: (index: number, action: SceneAction, appliance: ApplianceBase) => void;
}

export function SceneActionList({
  actions,
  appliances,
  onAddAppliancePressed,
  onActionPressed,
}: SceneActionListProps) {
  const dispatch = useAppDispatch();
  const [isSwitchedOn, setIsSwitchedOn] = useState(false);
  const isActionEdited = isSwitchedOn && actions.length > 0;
  if (isSwitchedOn && !isActionEdited) setIsSwitchedOn(false);

  const switchMode = () => {
    if (!isActionEdited) hapticFeedback("impactLight");
    setIsSwitchedOn(!isActionEdited);
  };

  return (
    <>
      <SectionTitle
        label={i18n.t("CONTROL SETTINGS")}
        rightComponent={actions.length > 0 && <ModeSwitch isOn={isActionEdited} onPress={switchMode} />}
      />
      <CellGroup>
        {actions.map((action, index) => {
          const { id, type } = action.action.appliance;
          const appliance = appliances.find((candidate) => candidate.id === id && candidate.type === type);
          const open = appliance && (() => onActionPressed(index, action, appliance));
          return (
            // The index is the key, because two actions can be equal and new ones have no id yet.
            <SceneActionCell
              key={index}
              action={action}
              appliance={appliance}
              isEdited={isActionEdited}
              isNextScreenHaveMoreThanOneAction={isEditableType(appliance?.type)}
              onPress={isActionEdited ? () => dispatch(removeSceneAction(index)) : open}
            />
          );
        })}
        <AddCell
          itemId={GAScreenItemID.SceneForm_AddAction_Button}
          label={i18n.t("Add action")}
          onPress={onAddAppliancePressed}
        />
      </CellGroup>
    </>
  );
}

function ModeSwitch({ isOn, onPress }: { isOn: boolean; onPress: () => void }) {
  const { mediumEmphasis } = useTheme().themeColors.elements.primary;
  return (
    <TouchableIcon
      accessibilityLabel={i18n.t(isOn ? "Exit action editing" : "Edit action")}
      color={mediumEmphasis}
      name={isOn ? IconName.ControlXmark : IconName.Edit}
      onPress={onPress}
      size={16}
      viewStyle={{ padding: 8, margin: -8 }}
    />
  );
}
