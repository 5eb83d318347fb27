/*
 * Renders one row of an automation's action list and, under an air conditioner's row, a switch for
 * Eco Start. The home's current appliance is looked up by the id inside the action; it feeds the
 * description and decides whether the switch appears. Nothing here alters the action: a switch
 * change is reported to the caller, and the row follows once it gets an action of the other type.
 * The only state kept is whether the help sheet is open.
 */
import { useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { ActionTargetIcon } from "@/automation/shared/automationIcons";
import type { AirConAction } from "@/automation/state/ecoStart";
import { i18n } from "@/i18n";
import type { ApplianceBase } from "@/model/appliance";
import type { AutomationAction } from "@/model/automationAction";
import { DeviceCapability } from "@/model/device";
import { CellSeparator, OneLineCell } from "@/ui/cells";
import { Switch } from "@/ui/fields";
import { Icon, IconName } from "@/ui/icons";
import { Touchable } from "@/ui/press";
import { HelpSheet } from "@/ui/sheets";
import { DescriptionText, SubheadlineText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { ActionCell } from "./ActionCell";
import { describeAction } from "./describeAction";

export interface EcoStartChange {
  /**
   * This is the state that the user asks for, while `action` still has the type from before the
   * change.
   */
  enabled: boolean;
  action: AirConAction;
  /** This is the air conditioner as the home has it now, not the copy inside the action. */
  appliance: ApplianceBase;
  /**
   * The row's own `index` comes back unchanged, which tells the caller which action in the list is
   * meant.
   */
  index: number;
}

interface AutomationActionCellProps {
  action: AutomationAction;
  /** These are the home's appliances; the action's own may no longer be among them. */
  appliances: ApplianceBase[];
  index: number;
  readonly?: boolean;
  /** The list is in its removal mode. */
  isEdited?: boolean;
  onPress?: () => void;
  onEnableEcoStartChanged?: (change: EcoStartChange) => void;
}

/** A button pusher leaves no choice, and a light's learned signal has no editor. */
const hasEditor = (action: AutomationAction) =>
  action.type === "signal" ? action.action.appliance.type !== "LIGHT" : action.type !== "sesame_bot";

/** The row of an air conditioner's action can have an Eco Start switch under it. */
export function AutomationActionCellWrapper(props: AutomationActionCellProps) {
  const { action, appliances, index, readonly, isEdited, onPress, onEnableEcoStartChanged } = props;
  // A scene action has no appliance, so the type is tested before the id is read. For a scene, as
  // for an appliance that has left the home, the result is undefined.
  const appliance = appliances.find(({ id }) => action.type !== "scene" && id === action.action.appliance.id);
  // An air conditioner's action has one of two types, without or with Eco Start. The test also
  // narrows `action`, which lets the switch's handler pass it on as an `AirConAction`.
  const isAirCon = action.type === "aircon" || action.type === "slowstart_aircon";
  // Without a current appliance this is undefined, so the row of an air conditioner that is gone
  // shows no switch.
  const canSave = appliance?.device.capabilityIncludes(DeviceCapability.CanUseAirConEnergySaving);
  return (
    <View>
      <ActionCell
        description={describeAction(action, appliance)}
        isEdited={isEdited}
        isNextScreenHaveMoreThanOneAction={hasEditor(action)}
        isReadonly={readonly}
        itemId={GAScreenItemID.AutomationAction_Cell}
        label={action.action.name()}
        leftElement={<ActionTargetIcon action={action} size={24} />}
        onPress={onPress}
      />
      {isAirCon && appliance && canSave && !isEdited && (
        <EcoStartRow
          disabled={readonly}
          isOn={action.type === "slowstart_aircon"}
          name={appliance.nickname}
          onChange={(enabled) => onEnableEcoStartChanged?.({ enabled, action, appliance, index })}
        />
      )}
    </View>
  );
}

interface EcoStartRowProps {
  name: string;
  isOn: boolean;
  disabled?: boolean;
  onChange: (isOn: boolean) => void;
}

/**
 * Pressing the title opens the explanation and leaves the switch alone. `disabled` reaches the
 * switch only, so the help stays available in a read-only list.
 */
function EcoStartRow({ name, isOn, disabled, onChange }: EcoStartRowProps) {
  const { mediumEmphasis } = useTheme().themeColors.elements.primary;
  const [isExplained, setIsExplained] = useState(false);
  // The title is also part of the switch's spoken label, after the appliance's name, so that
  // several such switches can be told apart: "Bedroom Eco Start function" for one named Bedroom.
  const title = i18n.t("Eco Start function");
  const label = (
    <Touchable
      onPress={() => setIsExplained(true)}
      pressedOpacity={0.5}
      style={{ flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 4, minHeight: 44 }}
    >
      <SubheadlineText style={{ flexShrink: 1 }} tone="secondary">
        {title}
      </SubheadlineText>
      <Icon color={mediumEmphasis} name={IconName.Info} size={16} />
    </Touchable>
  );
  // The switch is controlled by `isOn`. Its handler ignores the value it is given and asks for the
  // opposite of the current prop.
  return (
    <View style={{ marginLeft: 48 }}>
      <CellSeparator />
      <OneLineCell
        label={label}
        rightElement={
          <Switch
            aria-label={`${name} ${title}`}
            disabled={disabled}
            onValueChange={() => onChange(!isOn)}
            value={isOn}
          />
        }
      />
      <HelpSheet
        isVisible={isExplained}
        mobileModalHeight="60%"
        onClose={() => setIsExplained(false)}
        title={i18n.t("About Eco Start function")}
      >
        <EcoStartInformationModalContent />
      </HelpSheet>
    </View>
  );
}

const EcoStartInformationModalContent = () => (
  <>
    <DescriptionText tone="secondary">
      {i18n.t(
        "This function can generate energy savings by gradually bringing AC closer to the set temperature at start-up.\nThis function is only available for warm and cool start-up.",
      )}
    </DescriptionText>
    <DescriptionText tone="secondary">
      {i18n.t(
        '* This function has been developed with reference to the "learning timer function" of DAIKIN INDUSTRIES, LTD.',
      )}
    </DescriptionText>
  </>
);
