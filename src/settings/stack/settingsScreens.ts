/*
 * Lists the routes of the settings sheet as data, which SettingsStackScreen maps to navigator
 * screens. Each entry ties a route name to a component and, where it has one, a title for the
 * header. Fixed titles are text keys that the navigator translates, while titles about a record
 * are functions that get the route's params and return finished text. The order matters for the
 * first entry alone, and names must be unique because they serve both as React keys and as route
 * names.
 */
import type { ComponentType } from "react";

import { NotYetStack } from "@/app/shared/NotYetStack";
import { SetupTutorialScreen } from "@/app/shared/tutorial";
import { UpdateEmailScreen, UpdateEmailSentScreen } from "@/app/shared/updateEmail";
import { i18n, type TextKey } from "@/i18n";
import { RouteName } from "@/navigation/routeNames";

import { SettingsAccountScreen } from "../account/SettingsAccountScreen";
import { ThemeScreen } from "../appearance/ThemeScreen";
import { ConfirmDeleteAccountScreen } from "../delete_account/ConfirmDeleteAccountScreen";
import { LicensesScreen } from "../licenses/LicensesScreen";
import { SettingsScreen } from "../list/SettingsScreen";

/** What a title is made of when the screen shows a record. */
interface TitleParams {
  /**
   * All fields are optional because one type covers the params of every route: a given route fills
   * in what concerns it, and the navigator passes an empty object when there are no params. Title
   * functions must therefore cope with each field being absent.
   */
  appliance?: { nickname?: string };
  commissioneeFabric?: { company_name?: string };
  deviceName?: string;
}

export interface SettingsRoute {
  /**
   * Navigation calls must use exactly this string. The navigator also compares it with route names
   * to choose the header's left button.
   */
  name: string;
  /**
   * The type takes no props, so a component that needs params has to be typed to get them in
   * another way than through required props.
   */
  component: ComponentType;
  /**
   * A string is looked up as a translation key, whereas the result of a function is shown as it
   * stands, so a function has to call i18n.t itself for any fixed words.
   */
  title?: TextKey | ((params: TitleParams) => string);
  /** A stack of its own, which draws its own header. */
  isStack?: true;
}

/**
 * Serves two routes, the record and the confirmation of its deletion, so both show the same
 * heading. A company name of "Acme" gives "Acme Device" in English; without a name the placeholder
 * is filled with an empty string instead of staying visible.
 */
const fabricTitle = ({ commissioneeFabric }: TitleParams) =>
  i18n.t("{{company_name}} Device", { company_name: commissioneeFabric?.company_name ?? "" });

/** Every screen that opens inside the settings sheet; the first one is shown when none is named. */
export const settingsScreens: SettingsRoute[] = [
  { name: RouteName.Settings, component: SettingsScreen, title: "Settings" },
  { name: RouteName.Licenses, component: LicensesScreen, title: "Licenses" },
  { name: RouteName.SettingsAccount, component: SettingsAccountScreen, title: "Account" },
  { name: RouteName.UpdateEmail, component: UpdateEmailScreen, title: "Edit Email" },
  { name: RouteName.UpdateEmailSent, component: UpdateEmailSentScreen, title: "Email Sent" },
  { name: RouteName.ConfirmDeleteAccount, component: ConfirmDeleteAccountScreen, title: "Delete Account" },
  { name: RouteName.Theme, component: ThemeScreen, title: "Appearance" },

  { name: RouteName.HomeSetting, component: NotYetStack },
  { name: RouteName.CreateHome, component: NotYetStack, title: "Create Home" },
  { name: RouteName.SetupTutorial, component: SetupTutorialScreen },
  { name: RouteName.HomeLocation, component: NotYetStack, title: "Home location" },
  { name: "SettingsHomeTownGuide", component: NotYetStack, isStack: true },
  { name: RouteName.HomeElectricityArea, component: NotYetStack, title: "Area" },
  { name: RouteName.HomeUser, component: NotYetStack },
  { name: RouteName.HomeTransferOwnership, component: NotYetStack, title: "Transfer ownership" },
  { name: RouteName.InviteUser, component: NotYetStack, title: "Add a user" },

  { name: "SettingsSelectOvra", component: NotYetStack, isStack: true },
  { name: RouteName.SettingsDevice, component: NotYetStack },
  { name: RouteName.UpdateFirmwareWithStream, component: NotYetStack, isStack: true },
  { name: RouteName.SelectMatterBridgeAppliance, component: NotYetStack, title: "Select Appliances" },
  { name: RouteName.CommissioneeFabric, component: NotYetStack, title: fabricTitle },
  { name: RouteName.ConfirmDeleteCommissioneeFabric, component: NotYetStack, title: fabricTitle },
  {
    name: RouteName.OpenCommissioningWindow,
    component: NotYetStack,
    title: "OpenCommissioningWindowScreenTitle",
  },
  { name: RouteName.SelectBlePairingAppliance, component: NotYetStack, title: "Select Appliance" },
  {
    name: RouteName.BleApplianceUnpairing,
    component: NotYetStack,
    // The nickname needs no translation. Both the appliance and its nickname may be absent, and
    // either case ends in an empty title instead of an error.
    title: ({ appliance }) => appliance?.nickname ?? "",
  },
  { name: RouteName.BleAppliancePairing, component: NotYetStack, title: "BLE_Pairing" },

  { name: RouteName.SelectOvraToMove, component: NotYetStack, title: "Select Ovras to transfer" },
  { name: RouteName.ConfirmApplianceGrid, component: NotYetStack, title: "Appliances" },
  { name: RouteName.ConfirmSceneGrid, component: NotYetStack, title: "Scenes" },
  { name: RouteName.ConfirmAutomations, component: NotYetStack, title: "Automations" },
  { name: RouteName.SelectHomeToMoveOvra, component: NotYetStack, title: "Select Home to transfer to" },
  { name: RouteName.ConfirmMoveOvra, component: NotYetStack, title: "Select Home to transfer to" },

  {
    name: RouteName.RemoveDevice,
    component: NotYetStack,
    // This title reads a plain deviceName from the params, not a device object. The default
    // applies when the field is undefined: "Hall" gives "Remove Hall" in English, and an absent
    // name leaves just the fixed words.
    title: ({ deviceName = "" }) => i18n.t("Remove {{deviceName}}", { deviceName }),
  },
  { name: RouteName.HomeDeviceRemoveAppliance, component: NotYetStack, title: "Confirm Appliance" },
  { name: RouteName.SelectApplianceIcon, component: NotYetStack, title: "Select Icon" },
  { name: RouteName.HomeDeviceRemoveScene, component: NotYetStack, title: "Confirm Scene" },
  { name: RouteName.HomeDeviceRemoveAutomation, component: NotYetStack, title: "Confirm Automation" },

  { name: RouteName.SelectAlexaHomes, component: NotYetStack, title: "Connect home to Alexa" },
  { name: RouteName.SelectGoogleHomes, component: NotYetStack, title: "Connect home to Google Assistant" },
  { name: RouteName.SelectAppleSiri, component: NotYetStack, title: "Select how to Connect" },
  { name: RouteName.SelectAppleSiriHome, component: NotYetStack, title: "Select Home" },
  { name: RouteName.SelectAppleSiriDevice, component: NotYetStack, title: "Select Ovra nano to Connect" },
];
