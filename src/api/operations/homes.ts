import { Device } from "@/model/device";
import { Dashboard, toHome } from "@/model/home";
import { type JsonObject, type JsonValue, toObject, toRequiredList } from "@/model/json";
import { Discover } from "@/model/values";

import { get, post } from "../http/declare";
import type { Id } from "../http/encoding";
import { asReceived, built, listOf } from "../http/results";

export const GetDashboard = get({
  path: "/3/dashboard?fields=user,devices,controls,account,updatable_devices,electricity,widgets,news",
  // The home's id is not sent. It only selects the current home among those in the reply.
  ids: (_home: string) => [],
  result: (body, [home]) => new Dashboard(body, home),
});

export const UpdateNewsRead = post({ path: "/1/news/read", result: () => undefined });

export const GetHomeDevices = get({
  path: "/1/homes/{home}/devices",
  result: listOf((device) => new Device(device)),
});

export const GetDiscover = get({ path: "/1/homes/{home}/discover", result: built(Discover) });

// The cloud hands out the cursor already encoded, so it goes into the address unchanged.
export const GetDiscoverNews = get({
  path: "/1/homes/{home}/discover/news?next_cursor={+cursor}",
  result: asReceived<{ news: Discover["news"]; next_cursor: string }>,
});

export const CreateHome = post({ path: "/1/homes", form: ["name"], result: toHome });
export const GetHome = get({ path: "/1/homes/{home}", result: toHome });
export const UpdateHome = post({ path: "/1/homes/{home}", form: ["name"], result: toHome });
export const DeleteHome = post({ path: "/1/homes/{home}/delete" });

export const UpdateHomeLocation = post({
  path: "/1/homes/{home}/location",
  form: (_home: Id, location: { longitude: number; latitude: number; radius: number }) => location,
  result: toHome,
});

export const DeleteHomeLocation = post({ path: "/1/homes/{home}/location/delete", result: toHome });
export const UpdateLocationState = post({
  path: "/1/homes/{home}/location_state/update",
  form: ["location_state"],
});

export const UpdateHomeTown = post({
  path: "/1/homes/{home}/town",
  form: (_home: Id, town_code: string | number) => ({ town_code }),
  result: toHome,
});

export const UpdateHomeArea = post({
  path: "/1/homes/{home}/area",
  form: (_home: Id, area: number) => ({ area }),
  result: toHome,
});

export type WeatherPoint = JsonObject & { id: string | number; name: string };

export const GetWeatherPointsByPrefecture = get({
  path: "/1/weather_points/{prefecture}",
  result: (body) => toRequiredList(toObject(body).points, "points") as WeatherPoint[],
});

export const TransferOwnership = post({ path: "/1/homes/{home}/owner", form: ["user"], result: toHome });
export const KickHomeUserByOwner = post({ path: "/1/homes/{home}/kick", form: ["user"] });
export const PartHomeByGuestSelf = post({ path: "/1/homes/{home}/part" });
export const CreateHomeInvite = post({
  path: "/1/homes/{home}/invites",
  result: asReceived<{ url: string }>,
});

export interface HomeInvite {
  url: string;
  user: JsonObject & { nickname?: string };
  home: JsonObject & { id: string; name: string };
}

export const GetHomeInvite = get({ path: "/1/invites/{token}", result: asReceived<HomeInvite> });
export const AcceptHomeInvite = post({ path: "/1/invites/{token}", result: toHome });

export const MoveOvrasBetweenHomes = post({
  path: "/1/homes/{source}/transfer/{target}",
  form: (_source: Id, _target: Id, hubs: readonly string[]) => ({ devices: hubs.join(",") }),
});

export const UpdateHeatstrokeAlert = post({
  path: "/1/homes/{home}/heatstroke_alert",
  json: (
    _home: Id,
    is_active: boolean,
    devices: readonly { id: string; is_active: boolean }[],
    filters?: readonly { type: string }[],
  ) => ({ is_active, devices, filters }),
  result: asReceived<JsonValue>,
});

// The orders are ids joined by commas: "appliance:…", "appliance_group:…", "scene:…"; "ovra:…", "save_ac_energy".
export const UpdateControlOrder = post({ path: "/1/control_orders", form: ["orders", "home"] });
export const UpdateWidgetOrder = post({ path: "/1/widget_orders", form: ["orders", "home"] });
export const UpdateAutomationOrder = post({ path: "/1/rule_orders", form: ["orders", "home"] });
