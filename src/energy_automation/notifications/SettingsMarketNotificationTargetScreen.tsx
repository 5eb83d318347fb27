import { type ComponentProps, useState } from "react";

import { client } from "@/api/client";
import { i18n } from "@/i18n";
import { type JepxNotification, notificationDirectionName } from "@/model/energyAutomation";
import { rememberTries } from "@/model/values";
import type { ScreenProps } from "@/navigation/params";
import { fetchSettings } from "@/store/actions/fetching";
import { useAppDispatch } from "@/store/hooks";
import { DefaultSemThreshold, yenPerKWh } from "@/tariffs/shared/market/days";
import { JepxNotificationChart } from "@/tariffs/shared/market/JepxNotificationChart";
import { PickerSheet } from "@/tariffs/shared/pickers";
import { useRequest } from "@/ui/bound";
import { CellGroup, ChoiceCell, OneLineWithRightValueTextTouchableCell, SwitchCell } from "@/ui/cells";
import { range, toNumberItems, ValuePicker } from "@/ui/pickers";
import { Screen } from "@/ui/screen";

import { ChartRoom, editorPage, ElectricityAreaLinkText, useElectricityArea } from "../editing/parts";
import { useEditor } from "../editing/useEditor";
import { useEstimate } from "../editing/useEstimate";
import { writeJepxNotification } from "../state";

const PRICES = toNumberItems(range(1, 100, 1));

const LEAD_TIMES = [
  { minutes: 0, label: "At the time", itemId: "SettingsMarketNotification_AtTheTime_Cell" },
  { minutes: 30, label: "30 mins before", itemId: "SettingsMarketNotification_30MinsBefore_Cell" },
  { minutes: 60, label: "1 hour before", itemId: "SettingsMarketNotification_1HourBefore_Cell" },
] as const;

/** For a type that only the cloud knows, any setting may matter to the estimate. */
const estimatedSettings = (notification: JepxNotification, area: number) =>
  JSON.stringify(
    notification.type === "manual"
      ? [area, notification.manual?.threshold, notification.minutesBefore]
      : [area, notification],
  );

export function SettingsMarketNotificationTargetScreen({
  params,
}: ScreenProps<"SettingsMarketNotificationTarget">) {
  const homeId = params.selectedHomeId;
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const [toEdit] = useState(rememberTries<JepxNotification>);
  const [notification, setNotification, isChanged] = useEditor(params.jepxNotification, {
    onSave: (edited) =>
      void run({
        write: () => dispatch(writeJepxNotification(toEdit(params.jepxNotification, edited), homeId)),
        refresh: async (saved) => params.setJepxNotification?.(saved),
        leave: true,
      }),
  });
  const { estimate, isLoading } = useEstimate({
    settings: estimatedSettings(notification, useElectricityArea(homeId)),
    ask: () => client.EstimateJepxNotification(homeId, notification),
    isChanged,
    refresh: () => dispatch(fetchSettings()),
  });
  const [isPicking, setIsPicking] = useState(false);
  const direction = notification.direction === "up" ? "up" : "down";
  const threshold = notification.manual?.threshold ?? DefaultSemThreshold;

  return (
    <Screen contentStyle={editorPage}>
      <CellGroup>
        <SwitchCell
          label={i18n.t("Notification")}
          onValueChange={(isActive) => setNotification(notification.with({ isActive }))}
          value={notification.isActive === true}
        />
        <OneLineWithRightValueTextTouchableCell
          isRightValueEdited={isPicking}
          itemId="SettingsMarketNotification_Price_Cell"
          label={notificationDirectionName(direction)}
          onRightValuePress={() => setIsPicking(true)}
          rightText={yenPerKWh()}
          rightValue={String(threshold)}
        />
      </CellGroup>
      {estimate && <Chart direction={direction} loading={isLoading} notificationEstimate={estimate} />}
      {estimate && <ElectricityAreaLinkText homeId={homeId} />}
      <CellGroup style={{ marginTop: -16 }} title={i18n.t("NOTIFY ME")}>
        {LEAD_TIMES.map(({ minutes, label, itemId }) => (
          <ChoiceCell
            isSelected={minutes === notification.minutesBefore}
            itemId={itemId}
            key={minutes}
            label={i18n.t(label)}
            onPress={() => setNotification(notification.with({ minutesBefore: minutes }))}
          />
        ))}
      </CellGroup>
      <PickerSheet isVisible={isPicking} onClose={() => setIsPicking(false)} title={i18n.t("Price")}>
        <ValuePicker
          accessibilityLabel={i18n.t("Price")}
          itemId="SettingsMarketNotification_SelectThreshold_Drum"
          items={PRICES}
          onValue={(price) => setNotification(notification.with({ manual: { threshold: price } }))}
          value={threshold}
        />
      </PickerSheet>
    </Screen>
  );
}

const Chart = (props: Omit<ComponentProps<typeof JepxNotificationChart>, "width">) => (
  <CellGroup>
    <ChartRoom>{(width) => <JepxNotificationChart {...props} width={width} />}</ChartRoom>
  </CellGroup>
);
