/*
 * Provides one sample widget per type, and the check at the end enforces that.
 */
import type { Widget } from "../records";
import { devices } from "./devices";

export const widgets = {
  ovra: { type: "ovra", payload: { device: devices.Ovra3 } },
  save_ac_energy: { type: "save_ac_energy", payload: { current_month_saved_cost: 412 } },
} satisfies Record<Widget["type"], Widget>;
