import { Device } from "../device";
import { isObject, type JsonObject, type JsonValue, toList, toObject, toRequiredList } from "../json";
import { type ControlItem, toControlItem } from "./controlItems";
import { type Home, toHome, toHomeJson } from "./Home";
import { toWidget, type Widget } from "./widgets";

/** A home with its hubs and what its Control tab shows. */
export interface HomeDashboard {
  home: Home;
  dashboard: {
    devices: Device[];
    /** The hubs with a firmware update waiting. */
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

/** Builds the items that can be built; a bad one never takes its neighbours along. */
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

export const toHomeDashboardJson = ({ home, dashboard }: HomeDashboard): JsonObject => ({
  home: toHomeJson(home),
  dashboard: {
    devices: dashboard.devices.map((device) => device.toJson()),
    updatable_devices: dashboard.updatableDevices.map((device) => device.toJson()),
    controls: dashboard.controls.map((item) => item.toJson()),
    widgets: dashboard.widgets.map((widget) => widget.toJson()),
  },
});
