/*
 * Lists the kinds of appliance that can be added and sends the user on to the next step. The two
 * tables hold all the differences between the kinds, and one function turns an entry into a cell
 * for either group. A press goes through open, which looks at whether the entry has a picker or a
 * type and chooses the route from that.
 */
import { GAScreenItemID } from "@/api/analytics";
import { i18n, type TextKey } from "@/i18n";
import type { IrApplianceType } from "@/model/appliance";
import type { ApplianceIconId } from "@/model/iconKeys";
import type { ScreenProps } from "@/navigation/params";
import { CellGroup, OneLineTouchableCell } from "@/ui/cells";
import { ApplianceIconView, ChevronIcon } from "@/ui/icons";
import { Screen } from "@/ui/screen";

/**
 * These are route names, passed to navigate as they are, so each must exist in the navigation.
 */
type Picker =
  | "SelectCurtain"
  | "SelectProjectorScreen"
  | "SelectSmartLock"
  | "SelectSmartSwitch"
  | "BleDeviceSetup";

/** A kind with a remote control goes straight to the detection of its signal; the others have a screen of their own. */
type Category = { name: TextKey; icon: ApplianceIconId } & ({ type: IrApplianceType } | { picker: Picker });

/**
 * The name is also the React key of its cell, so it must stay unique within its list. Several
 * kinds share the type "IR" and differ only in the name and icon they pass on.
 */
const CATEGORIES: Category[] = [
  { name: "Split AC", icon: "ico_ac_1", type: "AC" },
  { name: "TV", icon: "ico_tv", type: "TV" },
  { name: "Light", icon: "ico_light", type: "LIGHT" },
  { name: "AV Receiver", icon: "ico_av", type: "IR" },
  { name: "APPLIANCE_FAN", icon: "ico_fan", type: "IR" },
  { name: "Cleaner", icon: "ico_robot", type: "IR" },
  { name: "Audio", icon: "ico_audio", type: "IR" },
  { name: "Curtain", icon: "ico_curtain", picker: "SelectCurtain" },
  { name: "Air Purifier", icon: "ico_air_purifier", type: "IR" },
  { name: "Projector", icon: "ico_light_projector", picker: "SelectProjectorScreen" },
  { name: "Smart Lock", icon: "ico_lock", picker: "SelectSmartLock" },
  { name: "Button Pusher", icon: "ico_bot", picker: "SelectSmartSwitch" },
  { name: "Other", icon: "ico_other", type: "IR" },
];

const ADVANCED: Category[] = [
  { name: "Bluetooth® Low Energy Device", icon: "ico_ble_device", picker: "BleDeviceSetup" },
];

export function SelectApplianceCategoryScreen({ navigation }: ScreenProps<"SelectApplianceCategory">) {
  const open = (category: Category) => {
    // A quick press on a second row would hand its kind to the detection that the first one has opened.
    if (!navigation.isFocused()) return;
    // An entry has either a picker or a type, and this check also narrows the union, so that type
    // can be read below.
    if ("picker" in category) return navigation.navigate(category.picker);
    const { type, icon, name } = category;
    // The name is translated at the press, so the detection receives text in the current language
    // and not a key.
    navigation.navigate("DetectAppliance", { detectionMode: "appliance", type, icon, name: i18n.t(name) });
  };
  const toCell = (category: Category) => (
    <OneLineTouchableCell
      itemId={GAScreenItemID.SelectApplianceCategory_Item_Cell}
      key={category.name}
      label={i18n.t(category.name)}
      leftElement={<ApplianceIconView name={category.icon} size={24} />}
      onPress={() => open(category)}
      rightElement={<ChevronIcon />}
    />
  );
  return (
    <Screen>
      <CellGroup style={{ marginTop: 24 }}>{CATEGORIES.map(toCell)}</CellGroup>
      <CellGroup title={i18n.t("ADVANCED SKILLS")}>{ADVANCED.map(toCell)}</CellGroup>
    </Screen>
  );
}
