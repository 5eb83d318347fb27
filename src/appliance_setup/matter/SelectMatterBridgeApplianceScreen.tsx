/*
 * Lets the user tick the appliances that a hub exposes via Matter, up to the hub's limit, and
 * sends the choice. The items come from the dashboards of all homes, and the ticks are an edited
 * copy of what is exposed now. Saving works on the newest state instead of the one on the screen,
 * which is why itemsIn takes the state as an argument and serves both.
 */
import { shallowEqual } from "react-redux";

import { GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import { i18n } from "@/i18n";
import type { ControlItemAppliance } from "@/model/home";
import type { ScreenProps } from "@/navigation/params";
import { fetchDashboard } from "@/store/actions/fetching";
import { onNewest } from "@/store/actions/onNewest";
import { type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { tell } from "@/ui/dialogs";
import { useEditedCopy, useLeaveQuestion } from "@/ui/hooks";
import { Screen } from "@/ui/screen";
import { BodyText } from "@/ui/text";

import { ApplianceTiles } from "../shared/ApplianceTiles";
import { bridgedDevicesLimit, extractMatterBridgeableAppliances, isExposed } from "../shared/matterBridge";

/** Each appliance's id maps to whether the hub exposes it. */
const ticksOf = (items: ControlItemAppliance[]): Record<string, boolean> =>
  Object.fromEntries(items.map((item) => [item.payload.id, isExposed(item)]));

export function SelectMatterBridgeApplianceScreen({ params }: ScreenProps<"SelectMatterBridgeAppliance">) {
  const { device, onSaveButtonPressed } = params;
  const itemsIn = ({ account }: RootState) =>
    extractMatterBridgeableAppliances(
      device,
      account.homes.flatMap(({ dashboard }) => dashboard.controls),
    );
  const dispatch = useAppDispatch();
  const { run } = useRequest({ onRefreshFailure: "nothing" });
  // The items are gathered into a new array each time. shallowEqual compares the members instead,
  // so other changes in the store do not draw the screen again as long as the items are the same
  // objects.
  const items = useAppSelector(itemsIn, shallowEqual);
  const { copy: ticks, change, isChanged, onto } = useEditedCopy(ticksOf(items));
  useLeaveQuestion(isChanged);
  // The key is the placeholder in the translated texts, so this one object fills both messages and
  // also gives toggle its number.
  const limit = { bridged_devices_limit: bridgedDevicesLimit(device) };

  // Only ticks of listed items are counted, so one left from an appliance that is gone takes up no
  // place. Removing a tick is allowed even above the limit. With a limit of 5 and five ticks,
  // tapping a sixth appliance shows the message and changes nothing.
  const toggle = ({ id }: { id: string }) => {
    const count = items.filter(({ payload }) => ticks[payload.id]).length;
    if (ticks[id] || count < limit.bridged_devices_limit) return change({ [id]: !ticks[id] });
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
      // The ticks are worked out again from the state that onNewest hands over, and the user's
      // edits are put onto those. The list on the screen may be older, and an appliance exposed
      // elsewhere in the meantime would be missing from it. The client gets the complete list of
      // chosen appliances and not just the changes, so such a gap would matter.
      write: () =>
        dispatch(
          onNewest(fetchDashboard, (state) => async () => {
            const newest = itemsIn(state);
            const chosen = onto(ticksOf(newest));
            // With nothing to choose from, an empty choice would take unseen appliances out of Matter.
            if (newest.length > 0)
              await client.UpdateBridgedDevices(
                device,
                newest.filter(({ payload }) => chosen[payload.id]),
              );
          }),
        ),
      // The exposed appliances are read from the dashboard's items, so these have to be fetched
      // again to show what was saved.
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
        isChecked={({ id }) => ticks[id] === true}
        onPress={toggle}
      />
    </Screen>
  );
}
