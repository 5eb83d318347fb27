/*
 * Draws the sections of a hub's settings that deal with what is linked to it: appliances exposed
 * over Matter, Matter controllers, and appliances paired over Bluetooth. Each section first checks
 * whether the hub and its appliances give it something to offer, and otherwise renders nothing.
 * The lists are filtered anew from the props at each render, and changes are made on other screens
 * that the sections navigate to. No section alters a pairing itself.
 */
import { GAScreenItemID } from "@/api/analytics";
import { extractMatterBridgeableAppliances, isExposed } from "@/appliance_setup/shared/matterBridge";
import { i18n } from "@/i18n";
import { type Device, DeviceCapability } from "@/model/device";
import type { ControlItem, Home } from "@/model/home";
import { useScreenNavigation } from "@/navigation/go";
import {
  filterPairableBleAppliances,
  isBonded,
  MaxPairedBleAppliancesCount,
} from "@/partner_setup/shared/pairableBleAppliances";
import { AddCell } from "@/ui/buttons";
import { CellGroup, OneLineCell, OneLineTouchableCell, TwoLineTouchableCell } from "@/ui/cells";
import { tell } from "@/ui/dialogs";
import { ApplianceIconView, ChevronIcon, IconName } from "@/ui/icons";
import { hapticFeedback } from "@/ui/utils";

import { fabricTitle } from "../matter/fabricTitle";
import { TitleWithButton } from "./TitleWithButton";

/**
 * The hub alone doesn't tell which appliances can be bridged or paired, so the sections filter
 * these controls against it.
 */
interface SectionProps {
  device: Device;
  /** These are the control items of the hub's home. */
  controls: ControlItem[];
}

export function SettingDeviceMatterBridgedAppliancesSection({ device, controls }: SectionProps) {
  const navigation = useScreenNavigation();
  const matterBridgeableAppliances = extractMatterBridgeableAppliances(device, controls);
  // The section needs a linked Matter controller as well as an appliance that can be bridged. A
  // missing fabric list counts as an empty one.
  if (!device.commissionee_fabrics?.length || matterBridgeableAppliances.length === 0) return null;
  // The rows show the exposed appliances, but the check above looks at all that can be bridged.
  // With three bridgeable and none exposed, the section stays and shows "Select Appliances", so
  // the edit button remains within reach.
  const exposed = matterBridgeableAppliances.filter(isExposed);
  const edit = () => {
    navigation.navigate("SelectMatterBridgeAppliance", { device });
    hapticFeedback("impactLight");
  };
  return (
    <>
      <TitleWithButton
        icon={IconName.Edit}
        label={i18n.t("APPLIANCES_Edit action")}
        onPress={edit}
        title={i18n.t("OPERATED APPLIANCES VIA MATTER")}
      />
      <CellGroup>
        {exposed.map(({ payload: { id, nickname, image } }) => (
          <OneLineCell
            key={id}
            label={nickname}
            leftElement={image ? <ApplianceIconView name={image} size={24} /> : undefined}
          />
        ))}
        {exposed.length === 0 && <OneLineCell label={i18n.t("Select Appliances")} />}
      </CellGroup>
    </>
  );
}

export function SettingDeviceCommissioneeFabricsSection({ device }: { device: Device }) {
  const navigation = useScreenNavigation();
  // The capability decides here, not the number of fabrics: a Matter hub that is linked to nothing
  // still needs the pairing button.
  if (!device.capabilityIncludes(DeviceCapability.HasMatter)) return null;
  // Each description joins the vendor and the label, leaving out whichever is missing: "Acme" and
  // "Hall" give "Acme,Hall", and "Acme" alone gives "Acme" without a stray comma.
  return (
    <CellGroup title={i18n.t("MATTER LINKED DEVICES")}>
      {device.commissionee_fabrics?.map((commissioneeFabric) => (
        <TwoLineTouchableCell
          description={[commissioneeFabric.vendor_name, commissioneeFabric.label].filter(Boolean).join(",")}
          itemId={GAScreenItemID.SettingDevice_CommissioneeFabrics_Cell}
          key={commissioneeFabric.cfabric}
          label={fabricTitle({ commissioneeFabric })}
          onPress={() => navigation.navigate("CommissioneeFabric", { device, commissioneeFabric })}
          rightElement={<ChevronIcon />}
        />
      ))}
      <AddCell
        itemId={GAScreenItemID.SettingsDevice_Pairing_Button}
        label={i18n.t("Pairing")}
        onPress={() => navigation.navigate("OpenCommissioningWindow", { device })}
      />
    </CellGroup>
  );
}

export function SettingDevicePairingBleAppliancesSection({
  home,
  device,
  controls,
}: SectionProps & { home: Home }) {
  const navigation = useScreenNavigation();
  // `pairable` holds the candidates, bonded or not, and decides whether the section appears.
  // `bonded` is the part of it that is listed and counted against the limit.
  const pairable = filterPairableBleAppliances(controls, device);
  if (pairable.length === 0 || !device.capabilityIncludes(DeviceCapability.CanAddBLEMacroAppliance))
    return null;
  const bonded = pairable.filter(isBonded);
  // The limit is checked on the press, so the button stays visible when the hub is full and can
  // explain why nothing more fits. The count must be below the maximum, as pairing adds one. The
  // texts spell the number 3 out, so they have to change along with `MaxPairedBleAppliancesCount`.
  const pair = () => {
    if (bonded.length < MaxPairedBleAppliancesCount)
      return navigation.navigate("SelectBlePairingApplianceScreen", { home, device });
    tell({
      title: i18n.t("Cannot pair"),
      message: i18n.t(
        "Up to 3 Bluetooth® Low Energy devices can be paired. Please unpair the currently paired device before pairing.",
      ),
    });
  };
  return (
    <CellGroup
      note={i18n.t("Up to 3 Bluetooth® Low Energy devices can be paired.")}
      title={i18n.t("PAIRED DEVICES (Bluetooth® Low Energy)")}
    >
      {bonded.map((appliance) => (
        <OneLineTouchableCell
          itemId={GAScreenItemID.SettingDevicePairingBleAppliances_Pairing_Cell}
          key={appliance.id}
          label={appliance.nickname}
          leftElement={<ApplianceIconView name={appliance.image} size={24} />}
          onPress={() => navigation.navigate("BleApplianceUnpairing", { device, appliance })}
          rightElement={<ChevronIcon />}
        />
      ))}
      <AddCell
        itemId={GAScreenItemID.SettingsDevice_BlePairing_Button}
        label={i18n.t("BLE_PAIRING_ACTION")}
        onPress={pair}
      />
    </CellGroup>
  );
}
