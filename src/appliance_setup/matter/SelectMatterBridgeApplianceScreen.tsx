import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { fetchDashboard } from "@/store/actions/fetching";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { tell } from "@/ui/dialogs";
import { useLeaveQuestion } from "@/ui/hooks";
import { Screen } from "@/ui/screen";
import { BodyText } from "@/ui/text";

import { ApplianceTiles } from "../shared/ApplianceTiles";
import { bridgedDevicesLimit, isExposed } from "../shared/matterBridge";

export function SelectMatterBridgeApplianceScreen({ params }: ScreenProps<"SelectMatterBridgeAppliance">) {
  const { device, matterBridgeableAppliances: items, onSaveButtonPressed } = params;
  const dispatch = useAppDispatch();
  const { run } = useRequest({ onRefreshFailure: "nothing" });
  const [chosenIds, setChosenIds] = useState(() => items.filter(isExposed).map(({ payload }) => payload.id));
  const isChosen = ({ id }: { id: string }) => chosenIds.includes(id);
  useLeaveQuestion(items.some((item) => isExposed(item) !== isChosen(item.payload)));
  const limit = { bridged_devices_limit: bridgedDevicesLimit(device) };

  const toggle = ({ id }: { id: string }) => {
    if (chosenIds.includes(id)) return setChosenIds(chosenIds.filter((other) => other !== id));
    if (chosenIds.length < limit.bridged_devices_limit) return setChosenIds([...chosenIds, id]);
    tell({
      title: i18n.t("Number of selections exceeded"),
      message: i18n.t(
        "Up to {{bridged_devices_limit}} appliances can be selected. Please unselected an appliance if you want to to add another one.",
        limit,
      ),
    });
  };

  const save = () =>
    void run({
      async write() {
        // With nothing to choose from, an empty choice would take appliances out of Matter that the user never saw.
        if (items.length > 0)
          await client.UpdateBridgedDevices(
            device,
            items.filter(({ payload }) => isChosen(payload)),
          );
      },
      refresh: () => dispatch(fetchDashboard()),
      leave: onSaveButtonPressed ?? true,
    });

  return (
    <Screen
      footer={
        <Button
          itemId={GAScreenItemID.MatterBridgeAppliance_Save_Button}
          label={i18n.t("Save")}
          onPress={save}
        />
      }
    >
      <BodyText style={{ marginVertical: 24 }} tone="secondary">
        {i18n.t(
          "Up to {{bridged_devices_limit}} appliances can be operated via Matter. Please select the appliances you wish to operate.",
          limit,
        )}
      </BodyText>
      <ApplianceTiles
        appliances={items.map(({ payload }) => payload)}
        isChecked={isChosen}
        onPress={toggle}
      />
    </Screen>
  );
}
