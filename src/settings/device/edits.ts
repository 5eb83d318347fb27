/*
 * Turns a device into the values that its settings form can change, and sends back those that
 * differ. `saveEdits` runs the device through `editsOf` once more, so both sides of each
 * comparison carry the same defaults.
 */
import type { Device } from "@/model/device";
import {
  updateDeviceHumidityOffset,
  updateDeviceName,
  updateDeviceTemperatureOffset,
} from "@/store/actions/editing";
import type { AppThunk } from "@/store/hooks";

export interface DeviceEdits {
  name: string;
  temperatureOffset: number;
  humidityOffset: number;
}

/**
 * A device without an offset counts as 0 and one without a name as "", so leaving such a field
 * alone compares equal and sends no request.
 */
export const editsOf = (device: Device): DeviceEdits => ({
  name: device.name ?? "",
  temperatureOffset: device.temperature_offset ?? 0,
  humidityOffset: device.humidity_offset ?? 0,
});

/** Sends what has changed, one request after the other, and stops at the first failure. */
export const saveEdits =
  (device: Device, { name, temperatureOffset, humidityOffset }: DeviceEdits): AppThunk =>
  async (dispatch) => {
    const before = editsOf(device);
    if (name !== before.name) await dispatch(updateDeviceName(device, name));
    if (temperatureOffset !== before.temperatureOffset)
      await dispatch(updateDeviceTemperatureOffset(device, temperatureOffset));
    if (humidityOffset !== before.humidityOffset)
      await dispatch(updateDeviceHumidityOffset(device, humidityOffset));
  };
