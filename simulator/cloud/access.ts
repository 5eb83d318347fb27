import { Refusal } from "../server/http";
import type { Appliance, ApplianceGroup, Device } from "../world/records";
import { appliancesOf, groupsOf, type Home } from "../world/world";
import { type Call, forbidden, notFound } from "./operation";

// Whoever asks for another household's things hears that they do not exist.

const homesOf = (call: Call) => call.world.homesOf(call.user);

export function homeOf(call: Call, id: string): Home {
  const home = homesOf(call).find((candidate) => candidate.id === id);
  if (!home) throw notFound("The home");
  return home;
}

export const isOwner = (call: Call, home: Home) =>
  home.members.some(({ user, role }) => user === call.user && role === "owner");

export function ownHome(call: Call, id: string): Home {
  const home = homeOf(call, id);
  if (!isOwner(call, home)) throw forbidden("Only the owner of the home can do this");
  return home;
}

export function deviceOf(call: Call, id: string): { home: Home; device: Device } {
  for (const home of homesOf(call)) {
    const device = home.devices.find((candidate) => candidate.id === id);
    if (device) return { home, device };
  }
  throw notFound("The Ovra");
}

export function applianceOf(call: Call, id: string): { home: Home; appliance: Appliance } {
  for (const home of homesOf(call)) {
    const appliance = appliancesOf(home).find((candidate) => candidate.id === id);
    if (appliance) return { home, appliance };
  }
  throw notFound("The appliance");
}

export function groupOf(call: Call, id: string): { home: Home; group: ApplianceGroup } {
  for (const home of homesOf(call)) {
    const group = groupsOf(home).find((candidate) => candidate.id === id);
    if (group) return { home, group };
  }
  throw notFound("The appliance");
}

/** A command needs a hub that can be reached. */
export function requireOnline(device: Device) {
  if (device.online) return;
  throw new Refusal(409, 409_001, "The Ovra is offline. Check its power and Wi-Fi.", {
    title: "Ovra is offline",
    detail: { action_title: "Help", action_url: "https://help.tavelo.example/offline" },
  });
}
