/*
 * Guides the removal of a hub from a home: the screen lists the automations, scenes and appliances
 * that use the hub, and offers the delete button once all three lists are empty. The lists start
 * from the navigation params and then live in local state. Each row opens a confirmation screen
 * and hands it a callback, through which a deletion made there updates the lists here. The footer
 * asks for confirmation, dispatches the deletion of the hub, and ends in an alert that leads back
 * to the home's settings.
 */
import { useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { URLs } from "@/api/links";
import { CellIcon } from "@/homes/shared/cells";
import { type DeviceItems, fetchDeviceItems } from "@/homes/state";
import { i18n } from "@/i18n";
import { backTo } from "@/navigation/go";
import type { Navigation, ScreenProps } from "@/navigation/params";
import { showAlertNow } from "@/platform/alert";
import { deleteDevice } from "@/store/actions/editing";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { filterAppliances, getHomeDashboard } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { OutlinedButton } from "@/ui/buttons";
import { CellGroup, OneLineTouchableCell } from "@/ui/cells";
import { ApplianceIconView, ChevronIcon, IconName } from "@/ui/icons";
import { Screen } from "@/ui/screen";
import { BodyText, DescriptionBoldText, DescriptionText } from "@/ui/text";

import { HelpLink } from "../help/HelpLink";

/**
 * Returns new arrays and leaves the given ones untouched, so React sees a changed state. One id is
 * checked against all three kinds, so the caller need not say what was deleted: with automations
 * a1 and a2 and scene s1, deleting a1 leaves a2 and s1.
 */
function itemsWithout(deleted: string, { automations, scenes, appliances }: DeviceItems): DeviceItems {
  // An item without an id stays, because undefined never equals a string.
  const stays = ({ id }: { id?: string }) => id !== deleted;
  return {
    automations: automations.filter(stays),
    scenes: scenes.filter(stays),
    appliances: appliances.filter(stays),
  };
}

/** A hub can be removed once nothing uses it; until then the screen lists what does. */
export function RemoveDeviceScreen({ params, navigation }: ScreenProps<"RemoveDevice">) {
  const { home, device } = params;
  const dispatch = useAppDispatch();
  // The params give the first value and nothing more: later changes to them don't reach this
  // state, which from then on changes through onSuccessDeleteItems.
  const [{ automations, scenes, appliances }, setItems] = useState<DeviceItems>(params);
  // What is deleted leaves the lists even when the refresh fails, because it can't be deleted again.
  const onSuccessDeleteItems = async (deleted: string) => {
    // The updater form works on the latest lists. The callback is called from another screen,
    // possibly after this one has rendered again, so lists captured at the time of the press could
    // bring back an item deleted since.
    setItems((items) => itemsWithout(deleted, items));
    // The fetched lists replace the locally filtered ones. If the fetch rejects, this setter is
    // not reached, and the rejection passes on to whoever awaits the callback.
    setItems(await dispatch(fetchDeviceItems(home.id, device.id)));
  };
  const controls = useAppSelector((state) => getHomeDashboard(state, home.id).dashboard.controls);
  // Scenes and automations may also act on appliances of the home's other hubs.
  const context = { appliances: filterAppliances(controls), onSuccessDeleteItems };
  // Two automations, no scenes and one appliance add up to 3 and hide the footer; the last
  // deletion brings the sum to 0 and shows it.
  const canRemoveDevice = automations.length + scenes.length + appliances.length === 0;

  return (
    <Screen footer={canRemoveDevice && <RemovalFooter navigation={navigation} params={params} />}>
      <Explanation homeName={home.name} />
      <CellGroup title={i18n.t("AUTOMATIONS")}>
        {automations.map((automation) => (
          <OneLineTouchableCell
            itemId={GAScreenItemID.Appliance_Automation_Cell}
            key={automation.id}
            label={automation.name}
            onPress={() =>
              navigation.navigate("HomeDeviceRemoveAutomation", { ...context, home, automation })
            }
            rightElement={<ChevronIcon />}
          />
        ))}
      </CellGroup>
      <CellGroup title={i18n.t("SCENES")}>
        {scenes.map((scene) => (
          <OneLineTouchableCell
            itemId={GAScreenItemID.Appliance_Scene_Cell}
            key={scene.id}
            label={scene.name}
            onPress={() => navigation.navigate("HomeDeviceRemoveScene", { ...context, scene })}
            rightElement={<ChevronIcon />}
          />
        ))}
      </CellGroup>
      <CellGroup title={i18n.t("APPLIANCES")}>
        {appliances.map((appliance) => (
          <OneLineTouchableCell
            itemId={GAScreenItemID.Appliance_Name_Cell}
            key={appliance.id}
            label={appliance.nickname}
            leftElement={<ApplianceIconView name={appliance.image} size={24} />}
            onPress={() =>
              navigation.navigate("HomeDeviceRemoveAppliance", { appliance, onSuccessDeleteItems })
            }
            rightElement={<ChevronIcon />}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}

/**
 * The flex of 1 on the bold text keeps it within the width left beside the icon, so that a long
 * translation wraps.
 */
const Explanation = ({ homeName }: { homeName: string }) => (
  <View style={{ gap: 8, marginTop: 24, marginHorizontal: 16 }}>
    <BodyText tone="secondary">
      {i18n.t(
        "To remove this Ovra from “{{name}}”, please remove all automations, scenes, and appliances that use this Ovra.",
        { name: homeName },
      )}
    </BodyText>
    <View style={{ flexDirection: "row", alignItems: "center", gap: 8, marginTop: 16 }}>
      <CellIcon name={IconName.Warning} size={20} />
      <DescriptionBoldText style={{ flex: 1 }}>
        {i18n.t("If you are experiencing trouble operating home appliances")}
      </DescriptionBoldText>
    </View>
    <DescriptionText tone="secondary">
      {i18n.t(
        "The deletion is not necessary if you are experiencing problems with your home appliances. In case your network settings have changed due to changes to the wireless LAN, please select 'Update Wireless LAN settings' from this device settings.\nIf you have any problems, please do not delete the device and contact support.",
      )}
    </DescriptionText>
  </View>
);

/**
 * The alert is not cancelable, so the way on is its Close button, which also does the navigation.
 */
function tellRemoval(name: string, navigation: Navigation): void {
  // The params of this screen still hold the removed device, so closing heads for the home's
  // settings by name instead of taking one step back.
  const close = () => backTo(navigation, "HomeSetting");
  showAlertNow(
    i18n.t("Removal successful"),
    i18n.t("{{name}} has been removed from the Home.", { name }),
    [{ text: i18n.t("Close"), onPress: close }],
    { cancelable: false },
  );
}

function RemovalFooter({ params: { device }, navigation }: ScreenProps<"RemoveDevice">) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  // The confirmation alert calls this from its destructive button. The promise is discarded with
  // void because a button handler has no use for it; a failure is reported through onFailure.
  const remove = () =>
    void run({
      write: () => dispatch(deleteDevice(device)),
      onFailure: (failure) => showAPIAlert(failure, { fallbackMessage: i18n.t("Failed to delete") }),
      leave: () => tellRemoval(device.name, navigation),
    });
  // Nothing is deleted before the user presses Remove. A power management device gets a warning
  // about its energy data, and the others one that the action is final. The condition picks the
  // text key before translation, so both sentences need an entry of their own in the translations.
  const ask = () =>
    showAlertNow(
      i18n.t("Remove {{name}}?", { name: device.name }),
      i18n.t(
        device.isPowerManagement()
          ? "You will not be able to view the past energy data."
          : "Are you sure you would like to remove this Ovra? This action cannot be undone.",
      ),
      [
        { text: i18n.t("Cancel"), style: "cancel" },
        { text: i18n.t("Remove"), style: "destructive", onPress: remove },
      ],
    );
  return (
    <>
      <OutlinedButton
        itemId={GAScreenItemID.RemoveDevice_Delete_Button}
        label={i18n.t("Delete")}
        onPress={ask}
        variant="danger"
      />
      <HelpLink label={i18n.t("Support")} url={URLs.SupportContactForm} />
    </>
  );
}
