import { notificationValue } from "@/energy_automation/shared/jepxNotifications";
import { i18n, toRangeText } from "@/i18n";
import { localHhMmString, utcTimeOfDay } from "@/model/automationTrigger";
import {
  type AutomationEnergyEcoCute,
  type AutomationEnergyEVCD,
  type AutomationJepxSem,
  type AutomationStorageBattery,
  getShiftAggressivenessText,
  type JepxNotification,
  jepxSemAdjustTypeName,
  type JepxSemTrigger,
  jepxSemTriggerName,
  jepxThresholdLogicName,
  notificationDirectionName,
} from "@/model/energyAutomation";
import { useAppSelector } from "@/store/hooks";
import { selectAirConAppliances } from "@/store/selectors";
import { CellGroup } from "@/ui/cells";
import { ApplianceIconView, Icon, IconName } from "@/ui/icons";
import { useTheme } from "@/ui/theme";
import { abbreviateName } from "@/ui/utils";

import { getSelectedDays } from "./getSelectedDays";
import { ActiveSwitch, Block, Fact, Facts, SummaryCell } from "./SummaryCell";

interface CellProps<Automation> {
  automation: Automation;
  onPress: () => void;
}

const toLocal = (utcTime: string | undefined) => localHhMmString(utcTimeOfDay(utcTime));

const Glyph = ({ name }: { name: IconName }) => (
  <Icon color={useTheme().themeColors.elements.primary.highEmphasis} name={name} size={24} />
);

function triggerText({ type, manual, automatic }: JepxSemTrigger): string {
  const trigger = jepxSemTriggerName(type);
  if (type !== "manual") return `${trigger}(${jepxThresholdLogicName(automatic?.logic)})`;
  return i18n.t("{{trigger}} {{price}} {{yen}}/kWh", {
    trigger,
    price: manual?.threshold ?? "-",
    yen: i18n.t("yen"),
  });
}

export function AutomationEnergyJepxSemCell({ automation, onPress }: CellProps<AutomationJepxSem>) {
  const { appliances } = useAppSelector(selectAirConAppliances);
  const title = i18n.t("Market Linked Automation for AC");
  const nameOf = (id: string | undefined) =>
    abbreviateName(appliances.find((appliance) => appliance.id === id)?.nickname ?? i18n.t("AC"), 12);
  return (
    <SummaryCell
      icon={<Glyph name={IconName.ApplianceSplitAC} />}
      itemId="AutomationEnergy_JepxSem_Cell"
      onPress={onPress}
      title={title}
      toggle={
        <ActiveSwitch
          failureTitle="Failed to update JEPX SEM automation"
          isActive={automation.isActive}
          label={title}
          switched={(isActive) => ({ jepx_sem: automation.with({ isActive }) })}
        />
      }
    >
      <Fact label={i18n.t("Trigger")} value={triggerText(automation.trigger)} />
      {automation.actions.map(({ appliance, adjustType }, index) => (
        <Fact
          key={index}
          label={index === 0 ? i18n.t("Action") : ""}
          value={
            nameOf(appliance.id) +
            i18n.t(adjustType === "stop" ? "JEPX_SEM_Comma_turn off" : "JEPX_SEM_Comma") +
            jepxSemAdjustTypeName(adjustType)
          }
        />
      ))}
    </SummaryCell>
  );
}

export function AutomationEnergyEcoCuteCell({ automation, onPress }: CellProps<AutomationEnergyEcoCute>) {
  const { appliance, params } = automation;
  const title = appliance.nickname ?? "";
  return (
    <SummaryCell
      icon={<ApplianceIconView name={appliance.image} size={24} />}
      itemId="AutomationEnergy_EcoCute_Cell"
      onPress={onPress}
      title={title}
      toggle={
        <ActiveSwitch
          failureTitle="Failed to update EcoCute automation"
          isActive={params.isActive}
          label={title}
          switched={(isActive) => ({ ecocute: automation.with({ params: params.with({ isActive }) }) })}
        />
      }
    >
      <Fact label={i18n.t("Shift mode")} value={getShiftAggressivenessText(params.shiftAggressiveness)} />
      <Fact label={i18n.t("Start time of night-time boiling")} value={toLocal(params.nightBoilStartTime)} />
      <Fact label={i18n.t("Hot water levels in the morning")} value={params.morningUse} />
      <Fact label={i18n.t("Rainy day monitoring")} value={i18n.t(params.halfShiftEnabled ? "ON" : "OFF")} />
    </SummaryCell>
  );
}

const EVCD_CELL = "AutomationEnergy_EVCD_Cell";

export const AutomationEnergyEVCDCell = (props: CellProps<AutomationEnergyEVCD>) => (
  <CellGroup>
    <Block
      icon={<ApplianceIconView name={props.automation.appliance.image} size={24} />}
      itemId={EVCD_CELL}
      onPress={props.onPress}
      title={props.automation.appliance.nickname ?? ""}
    />
    <Schedule {...props} label={i18n.t("Charging")} name="charging" />
    <Schedule {...props} label={i18n.t("Discharging")} name="discharging" />
  </CellGroup>
);

interface ScheduleProps extends CellProps<AutomationEnergyEVCD> {
  name: "charging" | "discharging";
  label: string;
}

function Schedule({ automation, name, label, onPress }: ScheduleProps) {
  const schedule = automation[name];
  const times = toRangeText(toLocal(schedule.invokeStartTime), toLocal(schedule.invokeEndTime));
  return (
    <Block
      itemId={EVCD_CELL}
      onPress={onPress}
      title={label}
      toggle={
        <ActiveSwitch
          failureTitle="Failed to update V2H automation"
          isActive={schedule.isActive}
          label={label}
          switched={(isActive) => ({ evcd: automation.with({ [name]: schedule.with({ isActive }) }) })}
        />
      }
    >
      {schedule.isActive && (
        <Facts>
          <Fact label={i18n.t("Setting time")} value={times} />
          <Fact label={i18n.t("DAY_EVCD")} value={getSelectedDays(schedule)} />
        </Facts>
      )}
    </Block>
  );
}

export function AutomationEnergyStorageBatteryCell({
  automation,
  onPress,
}: CellProps<AutomationStorageBattery>) {
  const title = i18n.t("Market Linked Automation for battery");
  return (
    <SummaryCell
      icon={<ApplianceIconView name={automation.appliance.image} size={24} />}
      itemId="AutomationEnergy_StorageBattery_Cell"
      onPress={onPress}
      title={title}
      toggle={
        <ActiveSwitch
          failureTitle="Failed to update Storage Battery automation"
          isActive={automation.isActive}
          label={title}
          switched={(isActive) => ({ storageBattery: automation.with({ isActive }) })}
        />
      }
    >
      <Fact label={i18n.t("Battery level reserve")} value={`${automation.reservedChargingRate ?? "-"}%`} />
    </SummaryCell>
  );
}

interface NotificationCellProps {
  jepxNotifications: JepxNotification[];
  onPress: () => void;
}

export const AutomationJepxNotificationCuteCell = ({ jepxNotifications, onPress }: NotificationCellProps) => (
  <SummaryCell
    icon={<Glyph name={IconName.Notifications} />}
    itemId="Automation_JepxNotification_Cell"
    onPress={onPress}
    title={i18n.t("Market linked notifications")}
  >
    {jepxNotifications.map((notification) => (
      <Fact
        key={notification.direction}
        label={notificationDirectionName(notification.direction)}
        value={notificationValue(notification)}
      />
    ))}
  </SummaryCell>
);
