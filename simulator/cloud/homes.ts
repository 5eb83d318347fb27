/*
 * Answers requests about homes: the dashboard, name, place and weather town, members and
 * invitations, moving hubs, the heatstroke alert and the order of lists. Handlers find the home
 * through homeOf, or through ownHome where the change is the owner's to make, then alter the
 * shared world directly and mostly reply with the home's new JSON. Checks come before the first
 * change, so a refused request leaves the home as it was. Setting or deleting the location must be
 * followed by estimateTown, which derives the weather town from it.
 */
import type { JsonObject } from "@/model/json";

import { toDiscoverJson, toLaunchNews, toNewsPage } from "../world/content";
import { toDashboardJson, toHomeJson, toUserJson } from "../world/present";
import type { Control } from "../world/records";
import { weatherPoints } from "../world/weatherPoints";
import { appliancesOf, createHome, DEFAULT_TOWN, type Home, newId, scenesOf } from "../world/world";
import { deviceOf, homeOf, isOwner, ownHome } from "./access";
import { moveHubs } from "./moveHubs";
import {
  type Call,
  forbidden,
  form,
  invalid,
  json,
  list,
  notFound,
  number,
  type Operations,
  plain,
  text,
} from "./operation";

/**
 * The states a member may report; another text is refused.
 */
const LOCATION_STATES = new Set(["at_home", "away_from_home", "unavailable", "no_permission"]);

/**
 * Returns the name without surrounding spaces. An absent field reads as empty text and is refused
 * just like a name of spaces.
 */
function requireName(call: Call): string {
  const name = text(call, "name").trim();
  if (name === "") throw invalid("The name must not be empty");
  return name;
}

/**
 * Returns the record held by the home, not a copy, so callers can change the member through it.
 */
const memberOf = (home: Home, userId: string) => {
  const member = home.members.find(({ user }) => user.id === userId);
  if (!member) throw notFound("The member");
  return member;
};

/** Puts the named items first, in their new order; what the request leaves out keeps its place behind them. */
function reorder<T>(items: T[], order: string[], key: (item: T) => string) {
  // Items that are not named share the position behind the last named one, and the stable sort
  // keeps them in order. Items a, b, c, d with the order c, a become c, a, b, d.
  const position = (item: T) => {
    const index = order.indexOf(key(item));
    return index === -1 ? order.length : index;
  };
  // Sorts in place, so the list that the home holds changes without being assigned again.
  items.sort((one, other) => position(one) - position(other));
}

/**
 * Requests must name controls in this form too, such as scene:ID, or reorder treats them as not
 * named.
 */
const controlKey = ({ type, payload }: Control) => `${type}:${payload.id}`;

/**
 * Derives the steps from the home's present state, so a step opens again when its last item is
 * gone. A heatstroke alert does not count as an automation here.
 */
const checklistOf = (home: Home): JsonObject => ({
  appliance_registered: home.controls.some(({ type }) => type === "appliance"),
  home_location_registered: home.location !== undefined,
  automation_registered: home.automations.some(({ triggers }) => triggers[0]?.type !== "heatstroke_alert"),
  scene_registered: scenesOf(home).length > 0,
  smart_meter_registered: appliancesOf(home).some(({ type }) => type === "EL_SMART_METER"),
});

/** Until the owner chooses a town, the weather is that of the point nearest to the home. */
function estimateTown(home: Home) {
  // A chosen town outlasts a change or removal of the location.
  if (home.town.origin === "town_selected") return;
  const { location } = home;
  // Measured in degrees, and used for ranking the points only. Without a location the results are
  // NaN, but then the default town is used and the ranking is ignored.
  const distance = ({ latitude, longitude }: { latitude: number; longitude: number }) =>
    Math.hypot(latitude - Number(location?.latitude), longitude - Number(location?.longitude));
  // toSorted works on a copy, so the shared list of points keeps its order.
  const [nearest] = weatherPoints.toSorted((one, other) => distance(one) - distance(other));
  home.town = location ? { ...nearest, origin: "nearest_point" } : DEFAULT_TOWN;
}

export const homes: Operations = {
  "GET /3/dashboard": plain(({ world, user, origin }) => ({
    user: toUserJson(user),
    homes: world.homesOf(user).map((home) => ({ home: toHomeJson(home), dashboard: toDashboardJson(home) })),
    splash_screen: world.splashScreen,
    news: world.hasNews && !world.newsReadBy.has(user.id) ? toLaunchNews({ origin, world }) : [],
    dev: { staff: false },
  })),

  "POST /1/news/read": plain(({ world, user }) => {
    // From now on the dashboard gives this user an empty news list.
    world.newsReadBy.add(user.id);
  }),

  "GET /1/homes/{home}/devices": plain((call, id) => homeOf(call, id).devices),

  "GET /1/homes/{home}/discover": plain((call, id) => toDiscoverJson(call, checklistOf(homeOf(call, id)))),

  "GET /1/homes/{home}/discover/news": plain((call, id) => {
    // The page is built from the call and the cursor alone; the home is looked up but not used.
    homeOf(call, id);
    return toNewsPage(call, call.query.get("next_cursor") ?? "");
  }),

  "POST /1/homes": form(["name"], (call) => {
    const home = createHome(`home-${newId()}`, requireName(call), call.user);
    call.world.homes.push(home);
    return toHomeJson(home);
  }),

  "GET /1/homes/{home}": plain((call, id) => toHomeJson(homeOf(call, id))),

  "POST /1/homes/{home}": form(["name"], (call, id) => {
    const home = homeOf(call, id);
    home.name = requireName(call);
    return toHomeJson(home);
  }),

  "POST /1/homes/{home}/delete": plain((call, id) => {
    const home = ownHome(call, id);
    if (call.world.homesOf(call.user).length === 1)
      throw invalid("Your last home cannot be deleted", 400_020);
    // Hubs belong to their home's record and would vanish with it, so the home must be empty of
    // them first.
    if (home.devices.length > 0) throw invalid("Remove or move the home's Ovras first", 400_021);
    call.world.homes.splice(call.world.homes.indexOf(home), 1);
    call.world.rehouse();
  }),

  "POST /1/homes/{home}/location": form(["latitude", "longitude", "radius"], (call, id) => {
    const home = ownHome(call, id);
    // The three numbers are checked while the new object is built, so a refused one leaves the old
    // location in place.
    home.location = {
      latitude: number(call, "latitude", -90, 90),
      longitude: number(call, "longitude", -180, 180),
      radius: number(call, "radius", 1),
    };
    // Has to come after the assignment, since the estimate reads the new location.
    estimateTown(home);
    return toHomeJson(home);
  }),

  "POST /1/homes/{home}/location/delete": plain((call, id) => {
    const home = ownHome(call, id);
    delete home.location;
    // With the location gone, this falls back to the default town unless the owner has chosen one.
    estimateTown(home);
    return toHomeJson(home);
  }),

  "POST /1/homes/{home}/location_state/update": form(["location_state"], (call, id) => {
    const state = text(call, "location_state");
    if (!LOCATION_STATES.has(state)) throw invalid("Unknown location state");
    memberOf(homeOf(call, id), call.user.id).location_state = state;
  }),

  "POST /1/homes/{home}/town": form(["town_code"], (call, id) => {
    const home = ownHome(call, id);
    // The form carries the code as text, so the numeric id is turned into text to compare.
    const point = weatherPoints.find(({ id: code }) => String(code) === text(call, "town_code"));
    if (!point) throw notFound("The town");
    // This origin is what stops estimateTown from replacing the choice later.
    home.town = { ...point, origin: "town_selected" };
    return toHomeJson(home);
  }),

  "POST /1/homes/{home}/area": form(["area"], (call, id) => {
    const home = ownHome(call, id);
    home.area = number(call, "area", 1, 10);
    return toHomeJson(home);
  }),

  "GET /1/weather_points/{prefecture}": plain((_, prefecture) => ({
    points: weatherPoints.filter(({ id }) => Math.floor(id / 10_000) === Number(prefecture)),
  })),

  "POST /1/homes/{home}/owner": form(["user"], (call, id) => {
    const home = ownHome(call, id);
    const next = memberOf(home, text(call, "user"));
    // One pass sets the new owner and makes everyone else a guest, the caller included, so the
    // home ends up with exactly one owner.
    for (const member of home.members) member.role = member === next ? "owner" : "guest";
    return toHomeJson(home);
  }),

  "POST /1/homes/{home}/kick": form(["user"], (call, id) => {
    const home = ownHome(call, id);
    const kicked = memberOf(home, text(call, "user"));
    // The caller owns the home, so this check also keeps it from losing its owner.
    if (kicked.user === call.user) throw invalid("You cannot remove yourself");
    home.members = home.members.filter((member) => member !== kicked);
    call.world.rehouse();
  }),

  "POST /1/homes/{home}/part": plain((call, id) => {
    const home = homeOf(call, id);
    if (isOwner(call, home)) throw forbidden("The owner cannot leave the home");
    home.members = home.members.filter(({ user }) => user !== call.user);
    call.world.rehouse();
  }),

  "POST /1/homes/{home}/invites": plain((call, id) => {
    const token = newId();
    // Accepting an invitation does not remove its token, so several people can join with the same
    // link.
    call.world.invitations.set(token, ownHome(call, id));
    return { url: `${call.origin}/app/1/invites?token=${token}` };
  }),

  "GET /1/invites/{token}": plain(({ world, origin }, token) => {
    const home = world.invitations.get(token);
    if (!home) throw notFound("The invitation");
    // The owner is looked up when the invitation is read, so after a change of ownership it shows
    // the new one.
    const owner = home.members.find(({ role }) => role === "owner")?.user;
    return {
      url: `${origin}/app/1/invites?token=${token}`,
      user: { id: owner?.id, nickname: owner?.nickname },
      home: toHomeJson(home),
    };
  }),

  "POST /1/invites/{token}": plain(({ world, user }, token) => {
    const home = world.invitations.get(token);
    if (!home) throw notFound("The invitation");
    // Accepting again adds no second membership and leaves an existing role alone, so an owner
    // does not turn into a guest.
    if (!home.members.some((member) => member.user === user)) {
      home.members.push({
        user,
        role: "guest",
        location_state: "no_permission",
        joined_at: new Date().toISOString(),
      });
    }
    return toHomeJson(home);
  }),

  "POST /1/homes/{home}/transfer/{target}": form(["devices"], (call, from, to) => {
    const source = ownHome(call, from);
    // A guest may add hubs to a home, and so may bring some along.
    const target = homeOf(call, to);
    const ids = list(call, "devices");
    if (source === target) throw invalid("The Ovras are in this home already");
    // One hub from elsewhere refuses the whole request, before moveHubs has moved the first.
    if (ids.some((id) => deviceOf(call, id).home !== source)) throw notFound("The Ovra");
    moveHubs(source, target, ids);
  }),

  "POST /1/homes/{home}/heatstroke_alert": json(["is_active", "devices"], (call, id) => {
    const home = homeOf(call, id);
    // The alert is recognised by the type of its first trigger; it has no fixed id to look for.
    const automation = home.automations.find(({ triggers }) => triggers[0]?.type === "heatstroke_alert");
    const payload = automation?.triggers[0]?.trigger as { devices: JsonObject[] } | undefined;
    if (!automation || !payload) throw notFound("The heatstroke alert");
    automation.is_active = call.body.is_active === true;
    // Filters are replaced as a whole, so leaving them out clears the earlier ones.
    automation.filters = call.body.filters ?? [];
    const chosen = call.body.devices as { id: string; is_active: boolean }[];
    for (const entry of payload.devices) {
      const { id: deviceId } = entry.device as { id: string };
      // Goes by the alert's own list: a hub that the request omits is switched off, and an id that
      // the alert does not list has no effect.
      entry.is_active = chosen.some((device) => device.id === deviceId && device.is_active);
    }
    return automation;
  }),

  "POST /1/control_orders": form(["orders", "home"], (call) => {
    reorder(homeOf(call, text(call, "home")).controls, list(call, "orders"), controlKey);
  }),

  "POST /1/widget_orders": form(["orders", "home"], (call) => {
    // A home can show one such widget per hub, so these need the device id in their key; the
    // others are told apart by type alone.
    const key = (widget: Home["widgets"][number]) =>
      widget.type === "ovra" ? `ovra:${widget.payload.device.id}` : widget.type;
    reorder(homeOf(call, text(call, "home")).widgets, list(call, "orders"), key);
  }),

  "POST /1/rule_orders": form(["orders", "home"], (call) => {
    reorder(homeOf(call, text(call, "home")).automations, list(call, "orders"), ({ id }) => id);
  }),
};
