/*
 * Builds the navigation stack for adding and editing appliances, as one table from route name to
 * screen, title and header. Other screens move through it by these names; the category screen, for
 * instance, navigates to DetectAppliance and SelectProjectorScreen. Some screens are imported
 * directly, some come from screenOf by name, and the two AC registration steps load on demand. The
 * partner rows are spread in last, so a row there with a name used above would replace the entry
 * above.
 */
import { i18n } from "@/i18n";
import { screenOf } from "@/navigation/screens";
import { partnerRows } from "@/partner_setup/shared/partnerRows";
import { createStack, lazyScreen } from "@/ui/stack";

import { SelectApplianceCategoryScreen } from "./categories/SelectApplianceCategoryScreen";
import { SelectProjectorScreen } from "./categories/SelectProjectorScreen";
import { EditApplianceDevicesScreen } from "./edit_appliance/EditApplianceDevicesScreen";
import { EditApplianceScreen } from "./edit_appliance/EditApplianceScreen";
import { EditSignalButtonScreen } from "./edit_signal/EditSignalButtonScreen";
import { SelectSignalIconServiceScreen } from "./icons/SelectSignalIconServiceScreen";
import { ConfirmApplianceScreen } from "./infrared/ConfirmApplianceScreen";
import { DetectApplianceScreen } from "./infrared/DetectApplianceScreen";
import { CheckApplianceHelpScreen } from "./power_test/CheckApplianceHelpScreen";
import {
  CheckApplianceScreen,
  CheckLightApplianceScreen,
  CheckLightProjectorApplianceScreen,
  CheckTVApplianceScreen,
} from "./power_test/checkScreens";
import { ListAirconManufacturerScreen, ListAirconModelScreen } from "./power_test/modelLists";

/**
 * Both registration steps go through this one import, and the module system loads a module only
 * once, so the second step reuses what the first has fetched. A direct import at the top would
 * load these screens together with the stack.
 */
const firstRun = () => import("./first_run/stepScreens");

/** This stack adds the appliances that need no energy hub, and edits all. It can open at many screens. */
export default createStack({
  SelectApplianceCategory: { screen: SelectApplianceCategoryScreen, title: "New Appliance" },
  SetupTutorial: { screen: screenOf("SetupTutorial"), header: "sand" },
  ACRegistrationStepFirst: {
    screen: lazyScreen(async () => (await firstRun()).ACRegistrationStepFirstScreen),
    header: "sand",
  },
  ACRegistrationStepSecond: {
    screen: lazyScreen(async () => (await firstRun()).ACRegistrationStepSecondScreen),
    header: "sand",
  },
  SelectProjectorScreen: { screen: SelectProjectorScreen, title: "Select appliance" },
  SelectDevice: { screen: screenOf("SelectDevice"), title: "Select device" },

  DetectAppliance: {
    screen: DetectApplianceScreen,
    // This title depends on the route's parameters, so it is a function and translates its text
    // itself, while the fixed titles are given as plain keys. A detectionMode of "appliance", as
    // the category screen sends it, gives "New Appliance", and any other mode gives "Add New
    // Button".
    title: ({ detectionMode }) => i18n.t(detectionMode === "appliance" ? "New Appliance" : "Add New Button"),
  },
  CheckAppliance: { screen: CheckApplianceScreen, title: "Check Appliance" },
  CheckTVAppliance: { screen: CheckTVApplianceScreen, title: "Check Appliance" },
  CheckLightAppliance: { screen: CheckLightApplianceScreen, title: "Check Appliance" },
  CheckLightProjectorAppliance: { screen: CheckLightProjectorApplianceScreen, title: "Check Appliance" },
  CheckApplianceHelp: { screen: CheckApplianceHelpScreen, title: "Help" },
  ListAirconManufacturer: { screen: ListAirconManufacturerScreen, title: "Select Appliance Manufacturer" },
  ListAirconModel: { screen: ListAirconModelScreen, title: "Select Remote Model Number" },
  ConfirmAppliance: { screen: ConfirmApplianceScreen, title: "Confirm New Appliance" },
  SelectMatterBridgeAppliance: {
    screen: screenOf("SelectMatterBridgeAppliance"),
    title: "Select Appliances",
  },

  EditSignalButton: { screen: EditSignalButtonScreen },
  SelectSignalIconService: { screen: SelectSignalIconServiceScreen, title: "Select Icon" },
  SelectSignalIcon: { screen: screenOf("SelectSignalIcon"), title: "Select Icon" },
  SelectApplianceIcon: { screen: screenOf("SelectApplianceIcon"), title: "Select Icon" },
  EditAppliance: { screen: EditApplianceScreen, title: "Edit Appliance" },
  EditApplianceDevice: { screen: EditApplianceDevicesScreen, title: "Select Ovra" },

  ...partnerRows,
});
