/*
 * Maps the names of the screens about homes to the component, title and header buttons that the
 * settings sheet uses for them. A title or left button that depends on the route is a function of
 * its parameters, so those parameters must be complete when the screen is opened. The location
 * screen and the previews of a move are loaded through dynamic imports, and the weather region
 * stack is found by its name.
 */
import { i18n } from "@/i18n";
import { screenOf } from "@/navigation/screens";
import { lazyScreen, type Rows } from "@/ui/stack";

import { HomeElectricityAreaScreen } from "./area/HomeElectricityAreaScreen";
import { CreateHomeScreen } from "./create/CreateHomeScreen";
import { InviteUserScreen } from "./invitation/InviteUserScreen";
import { HomeTransferOwnershipScreen } from "./members/HomeTransferOwnershipScreen";
import { HomeUserScreen } from "./members/HomeUserScreen";
import { ConfirmMoveOvraScreen } from "./move/ConfirmMoveOvraScreen";
import { SelectHomeToMoveOvraScreen } from "./move/SelectHomeToMoveOvraScreen";
import { SelectOvraToMoveScreen } from "./move/SelectOvraToMoveScreen";
import { HomeSettingScreen } from "./setting/HomeSettingScreen";

/**
 * The three previews live in one module, and a repeated import gives the module that is already
 * loaded, so opening a second preview doesn't load it again.
 */
const previews = () => import("./move/previews");

/** These screens about homes open inside the settings sheet. */
export const homeRows: Rows = {
  HomeSetting: { screen: HomeSettingScreen, title: ({ home }) => home.name },
  CreateHome: { screen: CreateHomeScreen, title: "Create Home" },
  HomeLocation: {
    screen: lazyScreen(async () => (await import("./location/HomeLocationScreen")).HomeLocationScreen),
    title: "Home location",
    // Opened from the home's settings, the parameters hold only the home, so both flags are
    // undefined and the button goes back. Either flag alone is enough to make it close.
    left: ({ params }) => (params.isDismissAfterSave || params.isFromDiscover ? "close" : "back"),
  },
  SettingsHomeTownGuide: { stack: screenOf("SettingsHomeTownGuide") },
  HomeElectricityArea: { screen: HomeElectricityAreaScreen, title: "Area" },

  HomeUser: {
    screen: HomeUserScreen,
    // `||` and not `??`, so that an empty nickname becomes "Guest", too.
    title: ({ selectedHomeUser }) => selectedHomeUser.nickname || i18n.t("Guest"),
    buttonPlacement: "1Left",
  },
  HomeTransferOwnership: { screen: HomeTransferOwnershipScreen, title: "Transfer ownership" },
  InviteUser: { screen: InviteUserScreen, title: "Add a user" },

  SelectOvraToMove: {
    screen: SelectOvraToMoveScreen,
    title: "Select Ovras to transfer",
    buttonPlacement: "1Left",
  },
  SelectHomeToMoveOvra: {
    screen: SelectHomeToMoveOvraScreen,
    title: "Select Home to transfer to",
    buttonPlacement: "1Left",
  },
  ConfirmMoveOvra: {
    screen: ConfirmMoveOvraScreen,
    title: "Select Home to transfer to",
    buttonPlacement: "1Left",
  },
  ConfirmApplianceGrid: {
    screen: lazyScreen(async () => (await previews()).ConfirmApplianceGridScreen),
    title: "Appliances",
  },
  ConfirmSceneGrid: {
    screen: lazyScreen(async () => (await previews()).ConfirmSceneGridScreen),
    title: "Scenes",
  },
  ConfirmAutomations: {
    screen: lazyScreen(async () => (await previews()).ConfirmAutomationsScreen),
    title: "Automations",
  },
};
