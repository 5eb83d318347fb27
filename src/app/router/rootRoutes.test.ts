import { expect, it, vi } from "vitest";

import { applianceControlRoutes } from "@/appliance_control/routes";
import { controlRoutes } from "@/control/routes";
import { openAppliance } from "@/control/tab/presses/openAppliance";
import { ApplianceBase, ApplianceGroupBase } from "@/model/appliance";

import { applianceGroup, appliances } from "../../../simulator/world/samples";

const opened = vi.hoisted(() => [] as string[]);
vi.mock("@/navigation/go", async (original) => ({
  ...(await original<object>()),
  openIn: (root: string) => opened.push(root),
}));
// Only the names of the stacks count here, so nothing is loaded to draw them.
vi.mock("@/ui/stack/lazyStack", () => ({ lazyStack: () => undefined }));
vi.mock("@/control/tab/ControlStackScreen", () => ({}));

it("has a stack for each kind of appliance that can be controlled", () => {
  Object.values(appliances).forEach((json) => openAppliance(ApplianceBase.parse(json)));
  openAppliance(ApplianceGroupBase.parse(applianceGroup));
  const stacks = [...controlRoutes, ...applianceControlRoutes].map(({ name }) => name);
  expect(opened.filter((root) => !stacks.includes(root))).toEqual([]);
});
