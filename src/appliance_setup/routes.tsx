/*
 * Maps the route names of appliance setup to the components that show them. One table holds modal
 * routes for the root navigator, the other holds screens that other stacks host. Several names
 * share one stack component, so the route name, not the component, tells the entries apart.
 */
import { modals, type RootRoute } from "@/navigation/rootRoutes";
import type { HostedScreens } from "@/navigation/screens";
import { lazyScreen, lazyStack } from "@/ui/stack/lazyStack";

/**
 * The `import()` sits inside a function, so loading this table does not by itself load the stack's
 * module.
 */
const AddApplianceStackScreen = lazyStack(() => import("./AddApplianceStackScreen"));
const AddSmartMeterStackScreen = lazyStack(() => import("./smart_meter/AddSmartMeterStackScreen"));

/**
 * Code that opens a flow refers to these keys as strings, as `openIn("RootEditAppliance", …)`
 * does, so a key must be renamed together with its callers.
 */
export const applianceSetupRoutes: RootRoute[] = modals({
  RootAddAppliance: AddApplianceStackScreen,
  RootACRegistrationStep: AddApplianceStackScreen,
  RootTutorialAppliance: AddApplianceStackScreen,
  RootEditAppliance: AddApplianceStackScreen,
  EditSignalButton: AddApplianceStackScreen,
  RootAddSmartMeter: AddSmartMeterStackScreen,
  RootTutorialSmartMeter: AddSmartMeterStackScreen,
  RootAddEchonetLite: lazyStack(() => import("./echonet_lite/AddEchonetLiteStackScreen")),
});

/** The stacks of other subsystems host these screens. */
export const applianceSetupScreens: HostedScreens = {
  ControlIRDetectAppliance: AddApplianceStackScreen,
  ControlTVDetectAppliance: AddApplianceStackScreen,
  ControlLightDetectAppliance: AddApplianceStackScreen,
  SelectDevice: lazyScreen(async () => (await import("./categories/SelectDeviceScreen")).SelectDeviceScreen),
  SelectApplianceIcon: lazyScreen(
    async () => (await import("./icons/SelectApplianceIconScreen")).SelectApplianceIconScreen,
  ),
  SelectSignalIcon: lazyScreen(
    async () => (await import("./icons/SelectSignalIconScreen")).SelectSignalIconScreen,
  ),
  SelectMatterBridgeAppliance: lazyScreen(
    async () =>
      (await import("./matter/SelectMatterBridgeApplianceScreen")).SelectMatterBridgeApplianceScreen,
  ),
};
