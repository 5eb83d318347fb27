/*
 * Draws the parts of a device's settings that describe the device itself: a waiting firmware
 * update, its name and state, and its numbers. The components keep no state of their own. The
 * update comes from the store, while the edited name is handed in and goes back out through a
 * callback. Each part takes the `Device` and reads its fields directly.
 */
import { StyleSheet, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { URLs } from "@/api/links";
import { hasOnlineStatus } from "@/homes/shared/DeviceStatus";
import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import type { Home } from "@/model/home";
import { useScreenNavigation } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import { useOpenLink } from "@/ui/bound";
import { TouchableText } from "@/ui/buttons";
import { CellGroup, FieldCell, OneLineCell, OneLineWithRightTextCell } from "@/ui/cells";
import { copyText } from "@/ui/dialogs";
import { IconName } from "@/ui/icons";
import { BodyBoldText, Caption1Text, DescriptionBoldText, DescriptionText, InlineLinkText } from "@/ui/text";
import { CommonColors } from "@/ui/theme";

import { TitleWithButton } from "./TitleWithButton";

export function FirmwareBanner({ home, device }: { home: Home; device: Device }) {
  const navigation = useScreenNavigation();
  // Updates are stored by home id and then by device id. The optional step covers a home that has
  // no entry yet, and a missing or empty version hides the banner.
  const version = useAppSelector(({ fota }) => fota.homeUpdatableDevices[home.id]?.[device.id]);
  if (!version) return null;
  const update = () =>
    navigation.navigate("UpdateFirmwareWithStream", {
      screen: "UpdateFirmwareWithStream",
      params: { device },
    });
  return (
    <View style={styles.banner}>
      <View style={{ flex: 1, gap: 2 }}>
        <BodyBoldText style={styles.onBanner}>{i18n.t("Software Update")}</BodyBoldText>
        <DescriptionText style={styles.onBanner}>{version}</DescriptionText>
      </View>
      <TouchableText hitSlop={10} onPress={update} style={styles.pill}>
        <DescriptionBoldText style={{ color: BLUE }}>{i18n.t("UPDATE")}</DescriptionBoldText>
      </TouchableText>
    </View>
  );
}

/**
 * The name field is controlled: `name` is what it shows, and typing merely calls `onNameChanged`.
 * The parent must hand the new text back as `name`, or the field won't follow the typing. When the
 * text is emptied, the stored `device.name` appears as the placeholder.
 */
interface DeviceCardProps {
  device: Device;
  name: string;
  onNameChanged: (name: string) => void;
}

export function DeviceCard({ device, name, onNameChanged }: DeviceCardProps) {
  const openLink = useOpenLink();
  // This guards the status row and the offline note alike. A device without an online status gets
  // neither, even if its `online` is false, so it isn't reported as offline.
  const hasStatus = hasOnlineStatus(device);
  // `i18n.tt` takes an element for `{{learnMore}}`, so each translation can place the link where
  // its sentence needs it.
  const offlineNote = i18n.tt("Your device is not connected to the cloud. {{learnMore}}", {
    learnMore: (
      <InlineLinkText
        onPress={() => openLink(URLs.OfflineDevice, GAScreenItemID.SettingDeviceLearnMoreLink)}
        textElement={Caption1Text}
      >
        {i18n.t("Learn more")}
      </InlineLinkText>
    ),
  });
  return (
    <CellGroup note={hasStatus && !device.online && offlineNote} title={i18n.t("TAVELO OVRA")}>
      <FieldCell
        aria-label={i18n.t("Device name")}
        maxLength={20}
        onChangeText={onNameChanged}
        placeholder={device.name}
        value={name}
      />
      <OneLineWithRightTextCell label={i18n.t("Version")} rightText={device.firmware_version} />
      <OneLineWithRightTextCell label={i18n.t("Model")} rightText={device.modelName()} />
      {hasStatus && (
        <OneLineWithRightTextCell
          label={i18n.t("Status")}
          rightText={i18n.t(device.online ? "Online" : "Offline")}
          rightTextColor={device.online ? CommonColors.green.green300 : undefined}
        />
      )}
    </CellGroup>
  );
}

/**
 * The serial number has its title outside the cell group because the title carries the copy
 * button. The MAC address has no button and uses the group's own title.
 */
export const DeviceNumbers = ({ device }: { device: Device }) => (
  <>
    <TitleWithButton
      icon={IconName.Copy}
      label={i18n.t("Copy serial number")}
      onPress={() => void copyText(device.serial_number, i18n.t("Copied serial number"))}
      title={i18n.t("SERIAL NUMBER")}
    />
    <CellGroup>
      <OneLineCell label={device.serial_number} />
    </CellGroup>
    <CellGroup title={i18n.t("MAC ADDRESS")}>
      <OneLineCell label={device.mac_address} />
    </CellGroup>
  </>
);

/**
 * The colours must stand above `styles`, which reads them as the module loads. `FirmwareBanner`
 * further up may use them too, since its body runs later, when it renders.
 */
const BLUE = CommonColors.blue.blue800;
const { white } = CommonColors.monochrome;

const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    marginTop: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: BLUE,
  },
  onBanner: { color: white },
  pill: { paddingVertical: 7, paddingHorizontal: 16, borderRadius: 16, backgroundColor: white },
});
