import { given, record } from "../recorder";
import type { PermissionName, PermissionRationale, Permissions, PermissionStatus } from "./contract";

export type { PermissionName, PermissionRationale, PermissionStatus };

/** Everything is allowed until something else is set. */
const read = (name: PermissionName) => (given("permissions")?.[name] ?? "granted") as PermissionStatus;

const readEach = <Name extends PermissionName>(names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, read(name)])) as Record<Name, PermissionStatus>;

export const permissions: Permissions = {
  check: async (name) => read(name),
  checkMultiple: async (names) => readEach(names),
  async request(name, rationale) {
    record("permissions", "request", { names: [name], rationale });
    return read(name);
  },
  async requestMultiple(names) {
    record("permissions", "request", { names });
    return readEach(names);
  },
  locationAccuracy: async () => (given("permissions")?.PRECISE_LOCATION === "denied" ? "reduced" : "full"),
};
