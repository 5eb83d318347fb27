import { askAir } from "../air";
import { given, onSet, perform } from "../recorder";
import { JoinError, type Wifi } from "./contract";

export { JoinError } from "./contract";

const HOME = "Sato-Home";

let network = given("wifi")?.network ?? "home";
/** The phone is on this access point, and does not switch to another hub's by itself. */
let joined: string | undefined;

function move(to: typeof network) {
  network = to;
  joined = undefined;
}

onSet("wifi", (situation) => move(situation?.network ?? "home"));

const findAccessPoint = () => askAir<string | undefined>("accessPoint").catch(() => undefined);

async function ssid() {
  const open = network === "hub" ? await findAccessPoint() : undefined;
  if (network === "hub" && open && open === (joined ??= open)) return open;
  // When the hub's access point disappears, the phone falls back to the home network.
  if (network === "hub" && (!open || joined)) move("home");
  return network === "home" ? HOME : undefined;
}

export const wifi: Wifi = {
  ssid,
  ipAddress: async () =>
    ({ home: "192.168.1.23", hub: "192.168.4.2", none: undefined, off: undefined })[network],
  isWifiEnabled: async () => network !== "off",
  isScanAlwaysAvailable: async () => given("wifi")?.scanAlwaysAvailable ?? true,
  bindCurrentNetwork: () => perform("wifi", "bindCurrentNetwork"),
  unbindCurrentNetwork: () => perform("wifi", "unbindCurrentNetwork"),
  async join({ prefix }) {
    await perform("wifi", "join", prefix);
    const failure =
      given("wifi")?.joinError ?? ((await findAccessPoint())?.startsWith(prefix) ? undefined : "11");
    if (failure) throw new JoinError(failure);
    move("hub");
  },
  async leave() {
    await perform("wifi", "leave");
    if (network === "hub") move("home");
  },
  async requestLocalNetwork() {
    await perform("wifi", "requestLocalNetwork");
    if (given("wifi")?.localNetwork === false) throw new Error("The local network is not allowed");
  },
};
