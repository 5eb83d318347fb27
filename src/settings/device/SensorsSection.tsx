import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { type Device, DeviceCapability } from "@/model/device";
import { formatHumidity, Temperature, TempUnit } from "@/model/values";
import { useAppSelector } from "@/store/hooks";
import { CellGroup, OneLineWithRightTextCell } from "@/ui/cells";
import { DrumCell } from "@/ui/pickers";

import type { DeviceEdits } from "./edits";
import {
  describeIllumination,
  describeTemperature,
  HUMIDITY_OFFSETS,
  nearestOffsetIndex,
  type Offset,
  temperatureOffsets,
} from "./sensors";

interface SensorsSectionProps {
  device: Device;
  edits: DeviceEdits;
  onChange: (changes: Partial<DeviceEdits>) => void;
}

const drumOf = (items: Offset[], offset: number, onOffset: (offset: number) => void) => ({
  items,
  index: nearestOffsetIndex(items, offset),
  onIndex: (index: number) => onOffset(items[index]?.value ?? offset),
});

/** A hub without sensors has no rows, and so no section. */
export function SettingDeviceSensorsSection({ device, edits, onChange }: SensorsSectionProps) {
  const unit = useAppSelector(({ account }) => account.user?.temp_unit ?? "c");
  const hasTemperature = device.capabilityIncludes(DeviceCapability.HasTemperatureSensor);
  const hasHumidity = device.capabilityIncludes(DeviceCapability.HasHumiditySensor);
  return (
    <CellGroup
      note={i18n.t(
        "Depending on where you are and where Ovra is installed, the sensor readings might differ from what you feel. You can adjust the sensors here.",
      )}
      title={i18n.t("SENSORS")}
    >
      {hasTemperature && (
        <OneLineWithRightTextCell
          label={i18n.t("Current Adjusted Temperature")}
          rightText={describeTemperature(device, unit)}
        />
      )}
      {hasTemperature && (
        <DrumCell
          {...drumOf(temperatureOffsets(unit), edits.temperatureOffset, (temperatureOffset) =>
            onChange({ temperatureOffset }),
          )}
          drumItemId={GAScreenItemID.SettingsDevice_TemperatureOffset_Drum}
          itemId={GAScreenItemID.Sensor_TemperatureOffset_Cell}
          label={i18n.t("Temperature Offset")}
          unit={TempUnit}
          value={new Temperature(edits.temperatureOffset, unit, "relative").string(1)}
        />
      )}
      {hasHumidity && (
        <OneLineWithRightTextCell
          label={i18n.t("Current Adjusted Humidity")}
          rightText={formatHumidity(device.newestHumidity())}
        />
      )}
      {hasHumidity && (
        <DrumCell
          {...drumOf(HUMIDITY_OFFSETS, edits.humidityOffset, (humidityOffset) =>
            onChange({ humidityOffset }),
          )}
          drumItemId={GAScreenItemID.SettingsDevice_HumidOffset_Drum}
          itemId={GAScreenItemID.Sensor_HumidOffset_Cell}
          label={i18n.t("Humidity Offset")}
          unit="%"
          value={String(edits.humidityOffset)}
        />
      )}
      {device.capabilityIncludes(DeviceCapability.HasIlluminationSensor) && (
        <OneLineWithRightTextCell
          label={i18n.t("Current Illumination")}
          rightText={describeIllumination(device)}
        />
      )}
    </CellGroup>
  );
}
