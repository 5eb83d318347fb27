import { GAScreenItemID } from "@/api/analytics";
import { fetchDeviceItems } from "@/homes/state";
import { i18n } from "@/i18n";
import { type Device, DeviceCapability } from "@/model/device";
import type { Home } from "@/model/home";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { setupSelectDeviceModel } from "@/setup/state/actions";
import { fetchDashboard } from "@/store/actions/fetching";
import { onNewest } from "@/store/actions/onNewest";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getHomeDashboard, newestDevice } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { CellStyleButton, OutlinedButton } from "@/ui/buttons";
import { tell } from "@/ui/dialogs";
import { SaveButton } from "@/ui/header";
import { useEditedCopy, useLeaveQuestion } from "@/ui/hooks";
import { Icon, IconName } from "@/ui/icons";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";
import { CommonColors } from "@/ui/theme";

import { editsOf, saveEdits } from "./edits";
import { DeviceCard, DeviceNumbers, FirmwareBanner } from "./facts";
import {
  SettingDeviceCommissioneeFabricsSection,
  SettingDeviceMatterBridgedAppliancesSection,
  SettingDevicePairingBleAppliancesSection,
} from "./pairings";
import { SettingDeviceSensorsSection } from "./SensorsSection";

export function SettingsDeviceScreen({ params, navigation }: ScreenProps<"SettingsDevice">) {
  const { home, device: opened } = params;
  const device = useAppSelector((state) => newestDevice(state, opened));
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const controls = useAppSelector((state) => getHomeDashboard(state, home.id).dashboard.controls);
  const { copy, change, isChanged, mustSave, onto } = useEditedCopy(editsOf(device));

  const write = () =>
    dispatch(
      onNewest(fetchDashboard, (state) => {
        const newest = newestDevice(state, opened);
        return saveEdits(newest, onto(editsOf(newest)));
      }),
    );
  const save = () => {
    if (!copy.name) tell(i18n.t("Device name is empty"));
    else if (mustSave) void run({ write, leave: true });
    else leaveOnce(navigation);
  };
  useHeader({ title: copy.name || "Ovra", right: <SaveButton onPress={save} /> });
  useLeaveQuestion(isChanged);

  return (
    <Screen>
      <FirmwareBanner device={device} home={home} />
      <DeviceCard device={device} name={copy.name} onNameChanged={(name) => change({ name })} />
      <SettingDeviceSensorsSection device={device} edits={copy} onChange={change} />
      <SettingDeviceMatterBridgedAppliancesSection controls={controls} device={device} />
      <SettingDeviceCommissioneeFabricsSection device={device} />
      <SettingDevicePairingBleAppliancesSection controls={controls} device={device} home={home} />
      <DeviceNumbers device={device} />
      <DeviceButtons device={device} home={home} navigation={navigation} />
    </Screen>
  );
}

interface DeviceButtonsProps extends Pick<ScreenProps<"SettingsDevice">, "navigation"> {
  home: Home;
  device: Device;
}

function DeviceButtons({ home, device, navigation }: DeviceButtonsProps) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();

  const renewWifi = () => {
    dispatch(setupSelectDeviceModel(device.model()));
    const hasBluetooth = device.capabilityIncludes(DeviceCapability.HasBluetooth);
    navigation.navigate("SettingsSelectOvra", {
      screen: hasBluetooth ? "SetupOvraEConnectPower" : "SetupConnectPower",
      params: { type: "reset", home, device },
    });
  };
  const beginRemoval = () =>
    void run({
      write: () => dispatch(fetchDeviceItems(home.id, device.id)),
      leave: (items) => navigation.navigate("RemoveDevice", { ...items, home, device }),
    });

  return (
    <>
      <CellStyleButton
        itemId={GAScreenItemID.SettingsDevice_UpdateWirelessLANSettings_Button}
        label={i18n.t("Update Wireless LAN settings")}
        leftIcon={<Icon color={CommonColors.action} name={IconName.Wifi} size={24} />}
        onPress={renewWifi}
        // The English label needs the right padding on the narrowest phones.
        style={{ marginVertical: 24, paddingRight: 0 }}
      />
      <OutlinedButton
        itemId={GAScreenItemID.SettingsDevice_Delete_Button}
        label={i18n.t("Delete")}
        onPress={beginRemoval}
        variant="danger"
      />
    </>
  );
}
