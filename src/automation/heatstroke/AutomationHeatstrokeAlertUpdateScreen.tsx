import { HomeFilterSection } from "@/automation/shared/conditions";
import { saveAutomation } from "@/automation/state/saving";
import { i18n } from "@/i18n";
import type { Automation } from "@/model/automation";
import { AutomationTriggerHeatstrokeAlert } from "@/model/automationTrigger";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { fetchAutomations } from "@/store/actions/fetching";
import { onNewest } from "@/store/actions/onNewest";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { CellGroup, SwitchCell } from "@/ui/cells";
import { tell } from "@/ui/dialogs";
import { SaveButton } from "@/ui/header";
import { useEditedCopy, useLeaveQuestion } from "@/ui/hooks";
import { DeviceIcon } from "@/ui/icons";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";
import { DescriptionText } from "@/ui/text";

/** The user sets only these three things, and the cloud builds the rest of the automation. */
interface Settings {
  isActive: boolean;
  filterType: string;
  /** Each hub's id maps to whether the hub takes part. */
  hubs: Record<string, boolean>;
}

const hubsOf = ({ triggers }: Automation) =>
  triggers.flatMap((trigger) => (trigger.type === "heatstroke_alert" ? trigger.trigger.devices : []));

const toSettings = (automation: Automation): Settings => ({
  isActive: automation.isActive === true,
  filterType: automation.filters?.[0]?.type ?? "",
  hubs: Object.fromEntries(hubsOf(automation).map(({ device, is_active }) => [device.id, is_active])),
});

function withSettings(automation: Automation, { isActive, filterType, hubs }: Settings): Automation {
  const devices = hubsOf(automation).map(({ device, level }) => ({
    device: device.toJson(),
    is_active: hubs[device.id],
    level,
  }));
  const json = { id: automation.triggers[0]?.id, type: "heatstroke_alert", trigger: { devices } };
  return automation.with({
    isActive,
    filters: filterType ? [{ type: filterType }] : [],
    triggers: [new AutomationTriggerHeatstrokeAlert(json)],
  });
}

export function AutomationHeatstrokeAlertUpdateScreen({
  params: { automation },
  navigation,
}: ScreenProps<"AutomationHeatstrokeAlertUpdate">) {
  const dispatch = useAppDispatch();
  const { run } = useRequest({ onRefreshFailure: "nothing" });
  const { copy, change, isChanged, mustSave, onto } = useEditedCopy(toSettings(automation));
  useLeaveQuestion(isChanged);

  const save = () => {
    if (!mustSave) return leaveOnce(navigation);
    if (copy.isActive && !Object.values(copy.hubs).includes(true))
      return tell(i18n.t("Please select at least one Tavelo Ovra Tivan to enable this automation."));
    void run({
      write: () =>
        dispatch(
          onNewest(fetchAutomations, ({ account }) => {
            const newest = account.rules.home_appliances.find(({ id }) => id === automation.id) ?? automation;
            return saveAutomation(withSettings(newest, onto(toSettings(newest))));
          }),
        ),
      refresh: () => dispatch(fetchAutomations()),
      leave: true,
    });
  };
  useHeader({ right: <SaveButton onPress={save} /> });

  const chooseFilter = () =>
    navigation.navigate("HomeStaySetting", {
      selected: copy.filterType,
      setAutomationFilterType: (filterType) => change({ filterType }),
    });

  return (
    <Screen>
      <DescriptionText style={{ marginVertical: 24 }} tone="secondary">
        {i18n.t(
          "Push notifications inform you when there is an increased risk of heat stroke in the room where Tavelo Ovra Tivan is located.",
        )}
      </DescriptionText>
      <CellGroup
        note={i18n.t(
          "It refers to the heat index (WBGT) estimated based on the temperature and humidity sensors of Tavelo Ovra Tivan. Based on the heat index, three levels of notification are provided: warning, high alert and danger.",
        )}
      >
        <SwitchCell
          label={i18n.t("Enable this automation")}
          onValueChange={(isActive) => change({ isActive })}
          value={copy.isActive}
        />
      </CellGroup>
      <HomeFilterSection
        automationFilterType={copy.filterType}
        homeId={automation.home}
        needsJoining
        onPressAutomationFilter={chooseFilter}
        trigger={automation.triggers[0]}
      />
      <CellGroup title={i18n.t("DEVICES")}>
        {hubsOf(automation).map(({ device }) => (
          <SwitchCell
            key={device.id}
            label={device.name}
            leftElement={<DeviceIcon device={device} iconSize={30} />}
            onValueChange={(isOn) => change({ hubs: { ...copy.hubs, [device.id]: isOn } })}
            value={copy.hubs[device.id] === true}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}
