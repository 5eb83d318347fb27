/*
 * Edits a trigger on a hub's temperature, humidity or illumination passing a threshold. THRESHOLDS
 * turns the trigger type into a sensor and a direction, and the choice in state joins them with
 * the hub, the temperature unit and a position on the drum. A new direction or hub passes through
 * rescale, because the drum's values may change with it, while turning the drum replaces just the
 * index. Each render builds the trigger to save from the choice.
 */
import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n, type TextKey } from "@/i18n";
import { type AutomationTriggerThreshold, THRESHOLDS } from "@/model/automationTrigger";
import type { Device, Sensor } from "@/model/device";
import { useAppSelector } from "@/store/hooks";
import { DrumCell } from "@/ui/pickers";

import { EitherOr, Group, useSaveTrigger } from "../editorParts";
import { TimeAndDay } from "../time/TimeAndDay";
import type { TriggerEditorProps } from "../triggerEditor";
import { freshest, HubCell, useHubsFor } from "./hubs";
import {
  startOn,
  type ThresholdChoice,
  thresholdItems,
  toThresholdTrigger,
  withDirection,
} from "./thresholdChoice";

/**
 * The notes are functions, so that the readings are taken from the hub's record at each render.
 * Illumination has no unit.
 */
const SENSORS: Record<Sensor, { label: TextKey; unit?: string; note: (device: Device) => string }> = {
  temperature: {
    label: "Temperature",
    unit: "°",
    // Only a missing reading becomes "--": a temperature of 0 is still shown, as "0.0".
    note: (device) =>
      i18n.t("The current temperature for the {{name}} is {{temperature}} {{temp_unit}}.", {
        name: device.name,
        temperature: device.newestTemperature()?.toFixed(1) ?? "--",
        temp_unit: "°",
      }),
  },
  humidity: {
    label: "Humidity",
    unit: "%",
    note: (device) =>
      i18n.t("The current humidity for the {{name}} is {{humidity}}%.", {
        name: device.name,
        humidity: device.newestHumidity() ?? "--",
      }),
  },
  illumination: {
    label: "Illumination",
    note: (device) =>
      i18n.t(
        "The current illumination for the {{name}} is {{illumination}}. The illuminance may become smaller depending on how the light hits the {{name}}. In this case, please change the installation location.",
        { name: device.name, illumination: device.newestIllumination() ?? "--" },
      ),
  },
};

/** This trigger fires when a temperature, a humidity or an illumination passes a threshold. */
export function ThresholdEditor({
  triggerType,
  loaded,
  onSave,
}: TriggerEditorProps<AutomationTriggerThreshold>) {
  const devices = useHubsFor(triggerType);
  // Celsius is used when there is no user or no unit. The choice takes the unit over when it is
  // first made.
  const tempUnit = useAppSelector(({ account }) => account.user?.temp_unit ?? "c");
  const [choice, setChoice] = useState(() => {
    const device = loaded ? freshest(devices, loaded.trigger.device) : devices[0];
    // The type serves only for this first choice. After that the direction lives in the state, and
    // a turn doesn't change triggerType.
    const { sensor, isRisesAbove } = THRESHOLDS[triggerType];
    return device && startOn({ sensor, device, isRisesAbove, tempUnit }, loaded);
  });
  // The open state is kept here and not left to the cell, so that rescale can close the drum.
  const [isDrumOpen, setIsDrumOpen] = useState(false);
  useSaveTrigger(choice && toThresholdTrigger(choice, loaded), onSave);
  // Without a hub there is nothing to choose. The hooks above have run by then, as React requires,
  // and Save is disabled.
  if (!choice) return null;

  // Android's picker doesn't follow a new scale, so it is closed and starts afresh.
  const rescale = (rescaled: ThresholdChoice) => {
    setIsDrumOpen(false);
    setChoice(rescaled);
  };

  const { label, unit, note } = SENSORS[choice.sensor];
  // The index counts within these items, so it is valid only for the scale it was made for. That
  // is why a new direction or hub gets its choice from withDirection or startOn and doesn't just
  // keep the old index.
  const items = thresholdItems(choice);
  // The choice keeps the hub's record as it was when picked, so the note asks freshest for the
  // current one and can show newer readings.
  return (
    <>
      <EitherOr
        first={{
          label: i18n.t("Rises above or equal"),
          itemId: GAScreenItemID.AutomationTriggerThreshold_RisesAboveOrEqual_Cell,
        }}
        isFirst={choice.isRisesAbove}
        onChange={(isRisesAbove) => rescale(withDirection(choice, isRisesAbove, loaded))}
        second={{
          label: i18n.t("Falls below or equal"),
          itemId: GAScreenItemID.AutomationTriggerThreshold_FallsBelowOrEqual_Cell,
        }}
      />
      <Group note={note(freshest(devices, choice.device))}>
        <HubCell
          device={choice.device}
          devices={devices}
          itemId={GAScreenItemID.AutomationTriggerThreshold_Device_Cell}
          onPick={(device) => rescale(startOn({ ...choice, device }, loaded))}
        />
        <DrumCell
          drumItemId={GAScreenItemID.AutomationTrigger_Threshold_Drum}
          index={choice.index}
          isOpen={isDrumOpen}
          itemId={GAScreenItemID.AutomationTrigger_Threshold_Cell}
          items={items}
          label={i18n.t(label)}
          onIndex={(index) => setChoice({ ...choice, index })}
          onToggle={() => setIsDrumOpen(!isDrumOpen)}
          unit={unit}
          value={items[choice.index]?.readableValue}
        />
      </Group>
      <TimeAndDay />
    </>
  );
}
