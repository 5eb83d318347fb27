/*
 * Turns a stored motion trigger into the choice that an editor changes, and that choice back into
 * a trigger. toMotionChoice and withMotionDevice hold the same rule: a hub without the newer
 * sensor can't have movement, so the choice falls back to nonmovement. toMotionTrigger relies on
 * this for the type and leaves out the duration for such a hub.
 */
import { i18n } from "@/i18n";
import { AutomationTriggerMovement, AutomationTriggerNonmovement } from "@/model/automationTrigger";
import { type Device, DeviceCapability } from "@/model/device";
import { range } from "@/ui/pickers/times";

import { idIfSameType } from "../triggerEditor";

export type MotionTrigger = AutomationTriggerMovement | AutomationTriggerNonmovement;

const MINUTE = 60;
const HOUR = 3600;

/** The picker offers these durations, in seconds. */
export const DURATIONS = [
  ...[...range(1, 10, 1), ...range(15, 55, 5)].map((minutes) => minutes * MINUTE),
  ...range(1, 24, 1).map((hours) => hours * HOUR),
];

/** This also describes a stored duration that the picker doesn't offer. */
export function describeDuration(seconds: number) {
  // Only whole hours are told in hours: 7200 becomes "2 hrs", but 5400 isn't a multiple of 3600
  // and becomes "90 min".
  if (seconds >= HOUR && seconds % HOUR === 0) {
    const hour = seconds / HOUR;
    return { label: i18n.t("{{hour}} hrs", { hour }), readableValue: String(hour), unit: i18n.t("hrs") };
  }
  const minute = Math.round((seconds / MINUTE) * 10) / 10;
  return { label: i18n.t("{{minute}} min", { minute }), readableValue: String(minute), unit: i18n.t("min") };
}

/** The first generation of motion sensor only reports that nothing has moved for half an hour. */
export const canUseMovement = (device: Device): boolean =>
  device.capabilityIncludes(DeviceCapability.HasMotionSensorVer2);

export interface MotionChoice {
  device: Device;
  isMovement: boolean;
  duration: number;
}

/**
 * Going back to a newer hub doesn't bring movement back, because the choice keeps only the result
 * of this test.
 */
export const withMotionDevice = (choice: MotionChoice, device: Device): MotionChoice => ({
  ...choice,
  device,
  isMovement: choice.isMovement && canUseMovement(device),
});

export const toMotionChoice = (device: Device, loaded?: MotionTrigger): MotionChoice =>
  withMotionDevice(
    { device, isMovement: loaded?.type !== "nonmovement", duration: loaded?.trigger.duration ?? MINUTE },
    device,
  );

export function toMotionTrigger({ device, isMovement, duration }: MotionChoice, loaded?: MotionTrigger) {
  const type = isMovement ? "movement" : "nonmovement";
  // The id is dropped once the type differs from the loaded trigger's.
  const json = {
    id: idIfSameType(loaded, type),
    type,
    trigger: { device: device.toJson(), duration: canUseMovement(device) ? duration : undefined },
  };
  return isMovement ? new AutomationTriggerMovement(json) : new AutomationTriggerNonmovement(json);
}
