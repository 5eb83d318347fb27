/*
 * Shows an appliance that uses a hub about to be removed, and deletes it after a confirmation. The
 * screen changes nothing but the appliance's existence: name, icon and model are there to
 * recognise it by. After the deletion, the callback from the params brings the list of what still
 * uses the hub up to date.
 */
import { GAScreenItemID } from "@/api/analytics";
import { ApplianceModelViewWithAppliance } from "@/appliance_setup/shared/confirm/ApplianceModelView";
import { removeAppliance } from "@/appliance_setup/shared/deleteAppliance";
import { SelectDevice } from "@/appliance_setup/shared/hubs/SelectDevice";
import { i18n } from "@/i18n";
import { EchonetLiteApplianceTypeHelper } from "@/model/echonetLite";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { CellGroup, OneLineCell } from "@/ui/cells";
import { askToConfirm } from "@/ui/dialogs";
import { ApplianceIcons, ApplianceIconView, getApplianceIcon } from "@/ui/icons";
import { Screen } from "@/ui/screen";

import { NameSection, RemoveButton } from "./parts";

export function HomeDeviceRemoveApplianceScreen({ params }: ScreenProps<"HomeDeviceRemoveAppliance">) {
  const { appliance, onSuccessDeleteItems } = params;
  const dispatch = useAppDispatch();
  // A failed refresh asks for no reaction, since the deletion doesn't depend on it.
  const { run } = useRequest({ onRefreshFailure: "nothing" });
  const own = getApplianceIcon(appliance.image);
  // An appliance with no known icon, and one whose icon is "ico_unknown", are both shown with the
  // general "other" icon, so `icon` is always set.
  const icon = own && own.name !== "ico_unknown" ? own : ApplianceIcons.ico_other;

  const remove = () =>
    run({
      write: () => dispatch(removeAppliance(appliance)),
      // The id tells the opener which item is gone.
      refresh: () => onSuccessDeleteItems(appliance.id),
      leave: true,
    });
  // ECHONET Lite appliances get a warning that their past energy data goes, too. For other types
  // the message stays undefined and the title alone asks.
  const question = {
    title: i18n.t("Delete {{name}}?", { name: appliance.nickname }),
    message: EchonetLiteApplianceTypeHelper.isEchonetLiteAppliance(appliance.type)
      ? i18n.t("If you delete the device, you will not be able to view the past energy data.")
      : undefined,
    label: i18n.t("Yes, delete"),
  };

  return (
    <Screen>
      <NameSection name={appliance.nickname} />
      <CellGroup title={i18n.t("ICON")}>
        <OneLineCell
          label={icon.displayName}
          leftElement={<ApplianceIconView name={icon.name} size={24} />}
        />
      </CellGroup>
      <ApplianceModelViewWithAppliance appliance={appliance} />
      <CellGroup title={i18n.t("DEVICES")}>
        <SelectDevice appliance={appliance} />
      </CellGroup>
      <RemoveButton
        itemId={GAScreenItemID.HomeDeviceRemoveAppliance_Remove_Button}
        onPress={() => askToConfirm(question, remove)}
      />
    </Screen>
  );
}
