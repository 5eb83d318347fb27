import type { ApplianceBase } from "@/model/appliance";
import { type Device, SENSOR_METRICS } from "@/model/device";
import type { EchonetLiteApplianceType } from "@/model/echonetLite";
import {
  type ControlItem,
  ControlItemAppliance,
  ControlItemApplianceGroup,
  type HomeDashboard,
  type Widget,
  WidgetOvra,
} from "@/model/home";
import { Temperature, type TemperatureUnit, toTime, withChanges } from "@/model/values";

import type { ActionOf } from "../action";
import { mapChanged } from "./mapChanged";

type Dashboard = HomeDashboard["dashboard"];

/** Applies `change` to each home's dashboard. Whatever it leaves alone stays the same object. */
function changeDashboards(
  homes: HomeDashboard[],
  change: (dashboard: Dashboard) => Dashboard,
): HomeDashboard[] {
  return mapChanged(homes, (entry) => {
    const dashboard = change(entry.dashboard);
    return dashboard === entry.dashboard ? entry : { ...entry, dashboard };
  });
}

function changeControls(homes: HomeDashboard[], change: (item: ControlItem) => ControlItem): HomeDashboard[] {
  return changeDashboards(homes, (dashboard) => {
    const controls = mapChanged(dashboard.controls, change);
    return controls === dashboard.controls ? dashboard : { ...dashboard, controls };
  });
}

/** Changes the one appliance of that type and id, in whichever home it stands. */
export function changeAppliance<Type extends ApplianceBase["type"]>(
  homes: HomeDashboard[],
  type: Type,
  id: string,
  change: (appliance: Extract<ApplianceBase, { type: Type }>) => ApplianceBase,
): HomeDashboard[] {
  const isWanted = (appliance: ApplianceBase): appliance is Extract<ApplianceBase, { type: Type }> =>
    appliance.type === type && appliance.id === id;
  return changeControls(homes, (item) =>
    item instanceof ControlItemAppliance && isWanted(item.payload)
      ? item.with({ payload: change(item.payload) })
      : item,
  );
}

type EchonetLiteStateChange = Pick<ActionOf<"EchonetLiteState">, "applianceId" | "state">;

/**
 * Some types keep their state in the appliance record. The others show the short-lived readings of the
 * `echonetLite` slice.
 */
const KEEPS_ITS_STATE: Record<EchonetLiteApplianceType, boolean> = {
  EL_STORAGE_BATTERY: true,
  EL_EVCD: true,
  EL_ELECTRIC_WATER_HEATER: true,
  EL_FUEL_CELL: true,
  EL_INSTANTANEOUS_WATER_HEATER: true,
  EL_SMART_METER: false,
  EL_SOLAR_POWER: false,
  EL_POWER_DIST_METER: false,
};

function updateEchonetLiteApplianceIfNeed(
  appliance: ApplianceBase,
  { applianceId, state }: EchonetLiteStateChange,
): ApplianceBase {
  if (appliance.id !== applianceId || !("echonetlite" in appliance) || !KEEPS_ITS_STATE[appliance.type])
    return appliance;
  const { echonetlite } = appliance;
  return appliance.with({ echonetlite: { ...echonetlite, state: { ...echonetlite.state, ...state } } });
}

export function updateEchonetLiteState(
  homes: HomeDashboard[],
  change: EchonetLiteStateChange,
): HomeDashboard[] {
  const update = (appliance: ApplianceBase) => updateEchonetLiteApplianceIfNeed(appliance, change);
  return changeControls(homes, (item) => {
    if (item instanceof ControlItemAppliance) {
      const payload = update(item.payload);
      return payload === item.payload ? item : item.with({ payload });
    }
    if (item instanceof ControlItemApplianceGroup) {
      const appliances = mapChanged(item.payload.appliances, update);
      return appliances === item.payload.appliances
        ? item
        : item.with({ payload: item.payload.with({ appliances }) });
    }
    return item;
  });
}

type SensorEvent = ActionOf<"StreamSensor">;

const SHOWN_METRICS: readonly string[] = Object.values(SENSOR_METRICS);

type Readings = NonNullable<Device["newest_events"]>;

/** Of two readings of the same sensor the newer stays, and of two equally old ones the one that has just arrived. */
function mergeReadings(held: Readings = {}, arrived: Readings = {}): Readings {
  const timeOf = (reading: Readings[string]) => toTime(reading?.created_at)?.getTime() ?? 0;
  const newer = Object.entries(held).filter(([metric, reading]) => timeOf(reading) > timeOf(arrived[metric]));
  return newer.length === 0 ? arrived : { ...arrived, ...Object.fromEntries(newer) };
}

function withReading(device: Device, { sensor }: SensorEvent): Device {
  if (device.id !== sensor.device.id || !SHOWN_METRICS.includes(sensor.metric)) return device;
  const reading = { val: sensor.val, created_at: sensor.createdAt.toISOString() };
  return device.with({ newest_events: { ...device.newest_events, [sensor.metric]: reading } });
}

function changeWidgets(widgets: Widget[], change: (device: Device) => Device): Widget[] {
  return mapChanged(widgets, (widget) => {
    if (!(widget instanceof WidgetOvra)) return widget;
    const device = change(widget.payload.device);
    return device === widget.payload.device ? widget : widget.with({ payload: { device } });
  });
}

/** Changes the hubs in the homes' lists and in the widgets, which hold records of their own. */
export function changeDevices(homes: HomeDashboard[], change: (device: Device) => Device): HomeDashboard[] {
  return changeDashboards(homes, (dashboard) => {
    const devices = mapChanged(dashboard.devices, change);
    const widgets = changeWidgets(dashboard.widgets, change);
    const isSame = devices === dashboard.devices && widgets === dashboard.widgets;
    return isSame ? dashboard : { ...dashboard, devices, widgets };
  });
}

/** Readings are stored in the user's unit, so they follow when that changes. */
export const convertTemperatures = (homes: HomeDashboard[], from: TemperatureUnit, to: TemperatureUnit) =>
  changeDevices(homes, (device) => {
    const { te } = device.newest_events ?? {};
    if (from === to || !te) return device;
    const val = new Temperature(Number(te.val), from).to(to).v;
    return device.with({ newest_events: { ...device.newest_events, te: { ...te, val } } });
  });

/** A hub's record from the cloud can be older than the last reading that the event stream brought. */
export function keepNewerReadings(homes: HomeDashboard[], stored: HomeDashboard[]): HomeDashboard[] {
  const devices = stored.flatMap(({ dashboard }) => dashboard.devices);
  const readings = new Map(devices.map((device) => [device.id, device.newest_events]));
  return changeDevices(homes, (device) => {
    const newest_events = mergeReadings(readings.get(device.id), device.newest_events);
    return newest_events === device.newest_events ? device : device.with({ newest_events });
  });
}

/** Keeps whatever in the stored controls is no longer as it was known when the homes were asked for. */
export function keepNewerControls(
  homes: HomeDashboard[],
  stored: HomeDashboard[],
  known: HomeDashboard[],
): HomeDashboard[] {
  const mapControls = (list: HomeDashboard[]) =>
    new Map(list.flatMap(({ dashboard }) => dashboard.controls).map((item) => [item.payload.id, item]));
  const old = mapControls(known);
  const now = mapControls(stored);
  return changeControls(homes, (item) => {
    const before = old.get(item.payload.id);
    const after = now.get(item.payload.id);
    if (!after || after === before) return item;
    if (!before) return after;
    const fields = Object.entries(after.payload);
    const news = fields.filter(([name, value]) => value !== Reflect.get(before.payload, name));
    const payload = withChanges<ControlItem["payload"]>(item.payload, Object.fromEntries(news));
    return withChanges<Pick<ControlItem, "payload">>(item, { payload }) as ControlItem;
  });
}

export const applySensorEvent = (homes: HomeDashboard[], event: SensorEvent): HomeDashboard[] =>
  changeDevices(homes, (device) => withReading(device, event));
