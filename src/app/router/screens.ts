import { lazyStack } from "@/navigation/rootRoutes";
import { RouteName } from "@/navigation/routeNames";
import { registerScreens } from "@/navigation/screens";

/** The screens that stacks of other subsystems hold. */
export const fillScreens = () =>
  registerScreens({
    [RouteName.SetupTutorial]: lazyStack(async () => ({
      default: (await import("../shared/tutorial")).SetupTutorialScreen,
    })),
  });
