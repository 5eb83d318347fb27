import { modals, type RootRoute } from "@/navigation/rootRoutes";
import type { HostedScreens } from "@/navigation/screens";
import { lazyStack } from "@/ui/stack/lazyStack";

const SetupStack = lazyStack(() => import("./stack/SetupOvraStackScreen"));
const UpdateStack = lazyStack(() => import("./firmware/SettingsUpdateFirmwareStackScreen"));

export const setupRoutes: RootRoute[] = modals({
  RootSelectOvra: SetupStack,
  UpdateFirmwareWithStream: UpdateStack,
});

/** The stacks of other subsystems host these screens. */
export const setupScreens: HostedScreens = {
  SettingsSelectOvra: SetupStack,
  UpdateFirmwareWithStream: UpdateStack,
};
