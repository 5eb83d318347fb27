/*
 * Describes the settings screens as a table: each key is a route name, and its row says what to
 * show and how the header looks. A row has either a screen or a stack, and its title is a text key
 * or a function of the route's params. Some screens are imported directly, while others are found
 * by name through screenOf, which spares this module an import from their folders. A key must
 * match the name that callers navigate to, as RemoveDeviceScreen does with the three confirmation
 * screens. LONG is spread into rows so that they share one buttonPlacement.
 */
import { i18n } from "@/i18n";
import { screenOf } from "@/navigation/screens";
import type { Rows } from "@/ui/stack";
import { abbreviateName } from "@/ui/utils";

import { SettingsAccountScreen } from "./account/SettingsAccountScreen";
import { ThemeScreen } from "./appearance/ThemeScreen";
import { SelectAlexaHomesScreen, SelectGoogleHomesScreen } from "./assistants/homeScreens";
import {
  SelectAppleSiriDeviceScreen,
  SelectAppleSiriHomeScreen,
  SelectAppleSiriScreen,
} from "./assistants/siriScreens";
import { ConfirmDeleteAccountScreen } from "./delete_account/ConfirmDeleteAccountScreen";
import { SettingsDeviceScreen } from "./device/SettingsDeviceScreen";
import { LicensesScreen } from "./licenses/LicensesScreen";
import { SettingsScreen } from "./list/SettingsScreen";
import { CommissioneeFabricScreen } from "./matter/CommissioneeFabricScreen";
import { ConfirmDeleteCommissioneeFabricScreen } from "./matter/ConfirmDeleteCommissioneeFabricScreen";
import { fabricTitle } from "./matter/fabricTitle";
import { OpenCommissioningWindowScreen } from "./matter/OpenCommissioningWindowScreen";
import { HomeDeviceRemoveApplianceScreen } from "./remove_device/HomeDeviceRemoveApplianceScreen";
import { HomeDeviceRemoveAutomationScreen } from "./remove_device/HomeDeviceRemoveAutomationScreen";
import { HomeDeviceRemoveSceneScreen } from "./remove_device/HomeDeviceRemoveSceneScreen";
import { RemoveDeviceScreen } from "./remove_device/RemoveDeviceScreen";

/** A long title may use the room of the absent right button. */
const LONG = { buttonPlacement: "1Left" } as const;

/** The list of settings comes first, followed by the screens that open from it. */
export const settingsRows: Rows = {
  Settings: { screen: SettingsScreen, title: "Settings" },
  Licenses: { screen: LicensesScreen, title: "Licenses" },
  SettingsAccount: { screen: SettingsAccountScreen, title: "Account" },
  ConfirmDeleteAccount: { screen: ConfirmDeleteAccountScreen, title: "Delete Account" },
  Theme: { screen: ThemeScreen, title: "Appearance" },

  SettingsDevice: { screen: SettingsDeviceScreen },
  SettingsSelectOvra: { stack: screenOf("SettingsSelectOvra") },
  UpdateFirmwareWithStream: { stack: screenOf("UpdateFirmwareWithStream") },
  SelectMatterBridgeAppliance: {
    screen: screenOf("SelectMatterBridgeAppliance"),
    title: "Select Appliances",
  },
  CommissioneeFabric: { screen: CommissioneeFabricScreen, title: fabricTitle, ...LONG },
  ConfirmDeleteCommissioneeFabric: {
    screen: ConfirmDeleteCommissioneeFabricScreen,
    title: fabricTitle,
    ...LONG,
  },
  OpenCommissioningWindow: {
    screen: OpenCommissioningWindowScreen,
    title: "OpenCommissioningWindowScreenTitle",
  },
  SelectBlePairingApplianceScreen: {
    screen: screenOf("SelectBlePairingApplianceScreen"),
    title: "Select Appliance",
  },
  BleAppliancePairing: { screen: screenOf("BleAppliancePairing"), title: "BLE_Pairing" },
  BleApplianceUnpairing: {
    screen: screenOf("BleApplianceUnpairing"),
    // The nickname is the user's own text, so it is shown as it is and not looked up as a
    // translation key. The function reads it without a check, so whoever navigates here must pass
    // an appliance in the params.
    title: ({ appliance }) => appliance.nickname,
  },

  RemoveDevice: {
    screen: RemoveDeviceScreen,
    // The title is a function because it depends on the device in the params, and so the
    // translation is also looked up when the title is needed and not when the module loads. The ||
    // operator matters: an empty abbreviated name falls back to the translated word for a device,
    // which ?? would not do. A name shortened to "Kitchen" gives "Remove Kitchen" in English, and
    // an empty one gives "Remove Device".
    title: ({ device }) =>
      i18n.t("Remove {{deviceName}}", { deviceName: abbreviateName(device.name) || i18n.t("Device") }),
    ...LONG,
  },
  HomeDeviceRemoveAppliance: { screen: HomeDeviceRemoveApplianceScreen, title: "Confirm Appliance" },
  HomeDeviceRemoveScene: { screen: HomeDeviceRemoveSceneScreen, title: "Confirm Scene" },
  HomeDeviceRemoveAutomation: {
    screen: HomeDeviceRemoveAutomationScreen,
    title: "Confirm Automation",
    ...LONG,
  },
  SelectApplianceIcon: { screen: screenOf("SelectApplianceIcon"), title: "Select Icon" },

  SelectAlexaHomes: {
    screen: SelectAlexaHomesScreen,
    title: "Connect home to Alexa",
    left: "close",
    ...LONG,
  },
  SelectGoogleHomes: {
    screen: SelectGoogleHomesScreen,
    title: "Connect home to Google Assistant",
    titleLines: 2,
    ...LONG,
  },
  SelectAppleSiri: { screen: SelectAppleSiriScreen, title: "Select how to Connect", ...LONG },
  SelectAppleSiriHome: { screen: SelectAppleSiriHomeScreen, title: "Select Home" },
  SelectAppleSiriDevice: {
    screen: SelectAppleSiriDeviceScreen,
    title: "Select Ovra nano to Connect",
    ...LONG,
  },
};
