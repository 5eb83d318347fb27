/*
 * Shows an automation that uses a hub about to be removed, and deletes it after a confirmation.
 * The cells are those of the automation editor in their read-only form, fed from the params and
 * not from the store. After the deletion, both the app's automations and the list of what still
 * uses the hub are fetched anew.
 */
import { GAScreenItemID } from "@/api/analytics";
import { AutomationActionCellWrapper } from "@/automation/shared/actions";
import { AutomationIconView } from "@/automation/shared/automationIcons";
import { HomeFilterSection, notificationText } from "@/automation/shared/conditions";
import { IntervalLevelTwoLineCell } from "@/automation/shared/intervalViews";
import { removeAutomation } from "@/automation/state/saving";
import { i18n } from "@/i18n";
import { automationTriggerTypeName } from "@/model/automationTrigger";
import type { ScreenProps } from "@/navigation/params";
import { fetchAutomations } from "@/store/actions/fetching";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { CellGroup, OneLineCell, TwoLineTouchableCell } from "@/ui/cells";
import { askToConfirm } from "@/ui/dialogs";
import { Switch } from "@/ui/fields";
import { Screen } from "@/ui/screen";

import { actionable, NameSection, RemoveButton } from "./parts";

/**
 * Shows a setting as a switch that can't be moved. It takes no change handler, as the automation
 * is not edited here.
 */
const FixedSwitchCell = ({ label, isOn }: { label: string; isOn: boolean }) => (
  <OneLineCell label={label} rightElement={<Switch aria-label={label} disabled value={isOn} />} />
);

export function HomeDeviceRemoveAutomationScreen({ params }: ScreenProps<"HomeDeviceRemoveAutomation">) {
  const { home, automation, onSuccessDeleteItems } = params;
  const { id, name = "", isActive, triggers, filters, actions, intervalLevel, notification } = automation;
  // One trigger is shown, the first. It may be undefined for an empty list, so the trigger's cell
  // is drawn on condition.
  const [trigger] = triggers;
  const dispatch = useAppDispatch();
  // The alert has its own title for a failed deletion, while a failed refresh asks for no
  // reaction.
  const { run } = useRequest({
    alertTitle: i18n.t("Failed to delete automation"),
    onRefreshFailure: "nothing",
  });
  const user = useAppSelector(({ account }) => account.user);
  // One list serves both the action cells and the notification's text, so the two agree on the
  // appliances.
  const appliances = actionable(params.appliances);

  const remove = () => {
    // The id is optional in the model. Without one there is nothing to name in the request, so the
    // confirmed press ends here.
    if (!id) return;
    void run({
      write: () => dispatch(removeAutomation(id)),
      // The two fetches run side by side. If either fails, the refresh as a whole counts as
      // failed.
      refresh: () => Promise.all([dispatch(fetchAutomations()), onSuccessDeleteItems(id)]),
      leave: true,
    });
  };

  // The trigger's name is worked out from the user, so without one an empty screen is drawn. This
  // return has to stay below the hooks, which React needs in the same order on every render.
  if (!user) return <Screen />;
  // An `isActive` that is undefined shows as off. The interval appears from two actions on, as a
  // single action has nothing to be spaced from.
  return (
    <Screen>
      <CellGroup style={{ marginTop: 24 }}>
        <FixedSwitchCell isOn={isActive === true} label={i18n.t("Enable this automation")} />
      </CellGroup>
      <NameSection name={name} />
      <CellGroup title={i18n.t("TRIGGER")}>
        {trigger && (
          <TwoLineTouchableCell
            description={trigger.name(user, home)}
            itemId={GAScreenItemID.Automation_TriggerType_Cell}
            label={automationTriggerTypeName(trigger.type)}
            leftElement={<AutomationIconView name={trigger.type} />}
          />
        )}
      </CellGroup>
      <HomeFilterSection automationFilterType={filters?.[0]?.type ?? ""} readonly trigger={trigger} />
      <CellGroup title={i18n.t("ACTION")}>
        {actions.map((action, index) => (
          <AutomationActionCellWrapper
            action={action}
            appliances={appliances}
            index={index}
            key={index}
            readonly
          />
        ))}
        {actions.length > 1 && <IntervalLevelTwoLineCell intervalLevel={intervalLevel} readonly />}
      </CellGroup>
      <CellGroup
        note={notificationText(trigger, actions, notification, appliances)}
        style={{ marginTop: 24 }}
      >
        <FixedSwitchCell isOn={notification === "always"} label={i18n.t("Notification")} />
      </CellGroup>
      <RemoveButton
        itemId={GAScreenItemID.HomeDeviceRemoveAutomation_Remove_Button}
        onPress={() => askToConfirm({ title: i18n.t("Delete {{name}}?", { name }) }, remove)}
      />
    </Screen>
  );
}
