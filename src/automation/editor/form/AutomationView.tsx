import type { ReactNode } from "react";
import { View } from "react-native";

import { HomeFilterSection, notificationText, WarningCaption } from "@/automation/shared/conditions";
import {
  toggleAutomationNotification,
  updateAutomationFilterType,
  updateAutomationIsActive,
  updateAutomationName,
} from "@/automation/state";
import { i18n } from "@/i18n";
import type { SharedAutomationWarnings } from "@/model/automation";
import { useScreenNavigation } from "@/navigation/go";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { filterActionableAppliances, getAccountDashboard } from "@/store/selectors";
import { CellGroup, FieldCell, SwitchCell } from "@/ui/cells";
import { Screen } from "@/ui/screen";

import { ActionSection } from "./ActionSection";
import { TriggerSection } from "./TriggerSection";

const LONGEST_NAME = 70;

interface AutomationViewProps {
  placeholder: string | undefined;
  /** The automation is a stored one, which can be switched off. */
  isAutomationEdited?: boolean;
  /** For a shared automation, the warnings say what the cloud could not carry over to this home. */
  warnings?: SharedAutomationWarnings;
  /** The children are the buttons at the end of the form. */
  children?: ReactNode;
}

/** New, stored and shared automations all use this form, which edits the working copy. */
export function AutomationView({ placeholder, isAutomationEdited, warnings, children }: AutomationViewProps) {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  const { home, name, isActive, trigger, filters, actions, notification } = useAppSelector(
    ({ automation }) => automation,
  );
  const homeId = isAutomationEdited ? home : undefined;
  const appliances = filterActionableAppliances(
    useAppSelector((state) => getAccountDashboard(state).controls),
  );
  const filterType = filters[0]?.type ?? "";
  const isShared = warnings !== undefined;

  const chooseFilter = () =>
    navigation.navigate("HomeStaySetting", {
      selected: filterType,
      setAutomationFilterType: (type) => dispatch(updateAutomationFilterType(type)),
    });

  return (
    <Screen>
      {isAutomationEdited && (
        <CellGroup style={{ marginTop: 24 }}>
          <SwitchCell
            label={i18n.t("Enable this automation")}
            onValueChange={() => dispatch(updateAutomationIsActive(!isActive))}
            value={isActive}
          />
        </CellGroup>
      )}
      <CellGroup title={i18n.t("NAME")}>
        <FieldCell
          aria-label={i18n.t("Name")}
          maxLength={LONGEST_NAME}
          onChangeText={(text) => dispatch(updateAutomationName(text))}
          placeholder={placeholder}
          value={name}
        />
      </CellGroup>

      <TriggerSection homeId={homeId} isShared={isShared} trigger={trigger} />
      <WarningCaption>{warnings?.trigger}</WarningCaption>

      <HomeFilterSection
        automationFilterType={filterType}
        homeId={homeId}
        onPressAutomationFilter={chooseFilter}
        trigger={trigger}
      />
      <WarningCaption>{warnings?.home_filter}</WarningCaption>

      <ActionSection actions={actions} appliances={appliances} isShared={isShared} />
      <WarningCaption>{warnings?.action}</WarningCaption>

      <CellGroup
        note={notificationText(trigger, actions, notification, appliances)}
        style={{ marginTop: 32 }}
      >
        <SwitchCell
          disabled={actions.length === 0}
          label={i18n.t("Notification")}
          onValueChange={() => dispatch(toggleAutomationNotification())}
          value={notification === "always"}
        />
      </CellGroup>
      {children && <View style={{ marginTop: 24, gap: 24 }}>{children}</View>}
    </Screen>
  );
}
