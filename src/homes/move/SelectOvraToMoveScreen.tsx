/*
 * First step of moving hubs: the user ticks one or more devices of a home and goes on to choose
 * the target home. Only ids are collected; the automations from the route are handed on untouched
 * for the confirmation to use. Nothing is changed in the home itself.
 */
import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { toggled } from "@/model/values";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { getHomeDashboard } from "@/store/selectors";
import { CellGroup, TouchableCell, TwoLineCell } from "@/ui/cells";
import { Check } from "@/ui/fields";
import { Screen } from "@/ui/screen";
import { BodyText } from "@/ui/text";

import { deviceCellProps } from "../shared/DeviceStatus";
import { StepButtons } from "./parts";

export function SelectOvraToMoveScreen({ params, navigation }: ScreenProps<"SelectOvraToMove">) {
  const { home: fromHome, automations } = params;
  // Read from the store instead of the route's home, so the list follows changes to the dashboard
  // while the screen is open.
  const devices = useAppSelector((state) => getHomeDashboard(state, fromHome.id).dashboard.devices);
  // Holds ids and not devices, so a tick survives when the store delivers new device objects. An
  // empty list keeps the next button disabled.
  const [selectedDeviceIds, setSelectedDeviceIds] = useState<string[]>([]);
  return (
    <Screen
      contentStyle={{ gap: 8 }}
      footer={
        <StepButtons
          cancelItemId={GAScreenItemID.SelectOvraToMove_Cancel_Button}
          disabled={selectedDeviceIds.length === 0}
          itemId={GAScreenItemID.SelectOvraToMove_NextSelectHome_Button}
          label={i18n.t("Next: Select Home")}
          onPress={() =>
            navigation.navigate("SelectHomeToMoveOvra", { fromHome, selectedDeviceIds, automations })
          }
        />
      }
    >
      <BodyText style={{ margin: 16, marginTop: 24 }} tone="secondary">
        {i18n.t("All appliances, automations, and scenes will also be moved with the selected Ovra.")}
      </BodyText>
      {devices.map((device) => {
        const isChecked = selectedDeviceIds.includes(device.id);
        return (
          <CellGroup key={device.id}>
            <TouchableCell
              aria-checked={isChecked}
              itemId={GAScreenItemID.SelectOvraToMoveDevice_Cell}
              onPress={() => setSelectedDeviceIds(toggled(selectedDeviceIds, device.id))}
              role="checkbox"
            >
              <TwoLineCell {...deviceCellProps(device)} rightElement={<Check isChecked={isChecked} />} />
            </TouchableCell>
          </CellGroup>
        );
      })}
    </Screen>
  );
}
