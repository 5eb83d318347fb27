import { Device } from "../device";
import {
  isObject,
  type JsonObject,
  type JsonOf,
  type JsonValue,
  toList,
  toObject,
  toRequiredList,
} from "../json";
import { type ControlItem, toControlItem } from "./controlItems";
import { type Home, toHome, toHomeJson } from "./Home";
import { toWidget, type Widget } from "./widgets";

/** This joins a home with its hubs and with what its Control tab shows. */
export interface HomeDashboard {
  home: Home;
  dashboard: {
    devices: Device[];
    /** These hubs have a firmware update waiting. */
    updatableDevices: Device[];
    controls: ControlItem[];
    widgets: Widget[];
  };
}

export const toDevice = (value: unknown): Device => new Device(toObject(value, "device"));

/** Names an item for the log without its content. */
function describeItem({ type, payload }: JsonObject): string {
  const { id, type: kind } = isObject(payload) ? payload : {};
  return JSON.stringify({ type, payload: { id, type: kind } });
}

/** An item that cannot be built is skipped, so that it doesn't take the whole list down. */
function buildItems<T>(
  items: JsonValue[],
  build: (json: JsonObject) => T | undefined,
  complaint: string,
): T[] {
  const built: T[] = [];
  for (const json of items.filter(isObject)) {
    try {
      const item = build(json);
      if (item !== undefined) built.push(item);
    } catch (error) {
      console.log(complaint + describeItem(json), error instanceof Error ? error.message : "");
    }
  }
  return built;
}

export function toHomeDashboard(value: unknown): HomeDashboard {
  const json = toObject(value, "home dashboard");
  const dashboard = toObject(json.dashboard, "dashboard");
  const controls = toRequiredList(dashboard.controls, "controls");
  const widgets = toRequiredList(dashboard.widgets, "widgets");
  return {
    home: toHome(json.home),
    dashboard: {
      devices: toRequiredList(dashboard.devices, "devices").map(toDevice),
      updatableDevices: toList(dashboard.updatable_devices).map(toDevice),
      controls: buildItems(controls, toControlItem, "failed to parse dashboard control: "),
      widgets: buildItems(widgets, toWidget, "failed to parse widget: "),
    },
  };
}

type ListWriter<List> = (records: { toJson(): JsonObject }[]) => List;

const toJsonList: ListWriter<JsonObject[]> = (records) => records.map((record) => record.toJson());

/** The stored account hands in its own `writeList`, which reuses the texts of unchanged records. */
export const toHomeDashboardJson = <List = JsonObject[]>(
  { home, dashboard }: HomeDashboard,
  writeList = toJsonList as ListWriter<List>,
) => ({
  home: toHomeJson(home),
  dashboard: {
    devices: writeList(dashboard.devices),
    updatable_devices: writeList(dashboard.updatableDevices),
    controls: writeList(dashboard.controls),
    widgets: writeList(dashboard.widgets),
  } satisfies Record<keyof JsonOf<HomeDashboard["dashboard"]>, List>,
});

export const emptyDashboard = (home: Home): HomeDashboard => ({
  home,
  dashboard: { devices: [], updatableDevices: [], controls: [], widgets: [] },
});
