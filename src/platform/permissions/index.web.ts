import { given, record, set } from "../recorder";
import type { PermissionName, PermissionRationale, Permissions, PermissionStatus } from "./contract";

export type { PermissionName, PermissionRationale, PermissionStatus };

/** Every permission is granted until the panel sets something else. */
const read = (name: PermissionName) => (given("permissions")?.[name] ?? "granted") as PermissionStatus;

/** The panel sets the phone's location switches as if they were permissions. */
const isOn = (name: "PRECISE_LOCATION" | "USE_LOCATION" | "LOCATION_ACCURACY") =>
  given("permissions")?.[name] !== "denied";

/** Like a real phone, this asks only for a permission that is still undecided, and remembers the answer. */
function ask(name: PermissionName): PermissionStatus {
  const answer = given("permissionAnswers")?.[name];
  if (answer && read(name) === "denied") set("permissions", { ...given("permissions"), [name]: answer });
  return read(name);
}

const each = <Name extends PermissionName>(names: Name[], statusOf: typeof read) =>
  Object.fromEntries(names.map((name) => [name, statusOf(name)])) as Record<Name, PermissionStatus>;

export const permissions: Permissions = {
  check: async (name) => read(name),
  checkMultiple: async (names) => each(names, read),
  async request(name, rationale) {
    record("permissions", "request", { names: [name], rationale });
    return ask(name);
  },
  async requestMultiple(names) {
    record("permissions", "request", { names });
    return each(names, ask);
  },
  locationAccuracy: async () => (isOn("PRECISE_LOCATION") ? "full" : "reduced"),
  isLocationEnabled: async () => isOn("USE_LOCATION"),
  isLocationAccuracyEnabled: async () => isOn("LOCATION_ACCURACY"),
};
