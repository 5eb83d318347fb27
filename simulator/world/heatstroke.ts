import type { Device } from "./records";

const LEVELS: [lowest: number, level: string][] = [
  [31, "danger"],
  [28, "high_alert"],
  [25, "warning"],
];

/** For hubs that watch for heatstroke, the level follows from an indoor estimate of the heat index (WBGT). */
export function updateHeatstrokeAlert(device: Device) {
  const { te, hu } = device.newest_events;
  if (!device.heatstroke_alert || !te || !hu) return;
  const vapour = (hu.val / 100) * 6.105 * Math.exp((17.27 * te.val) / (237.7 + te.val));
  const index = 0.567 * te.val + 0.393 * vapour + 3.94;
  device.heatstroke_alert = { level: LEVELS.find(([lowest]) => index >= lowest)?.[1] ?? "none" };
}
