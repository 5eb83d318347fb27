import type { JsonObject } from "@/model/json";

// These types name only the members that the simulator reads; all others are passed on unchanged.

export type Device = JsonObject & {
  id: string;
  name: string;
  created_at: string;
  firmware_version: string;
  mac_address: string;
  serial_number: string;
  online: boolean;
  newest_events: Record<string, { val: number; created_at: string }>;
};

/** Every appliance holds its hub's own record, so that a change of the hub shows everywhere. */
export type Appliance = JsonObject & {
  id: string;
  type: string;
  nickname: string;
  image: string;
  device: Device;
};

export type ApplianceGroup = Appliance & { appliances: Appliance[] };

export type Action = JsonObject & { id: string; type: string; action: JsonObject };
export type Scene = JsonObject & { id: string; name: string; home: string; actions: Action[] };

export type Control =
  | { type: "appliance"; payload: Appliance }
  | { type: "appliance_group"; payload: ApplianceGroup }
  | { type: "scene"; payload: Scene };

export type Widget =
  | { type: "ovra"; payload: { device: Device } }
  | { type: "save_ac_energy"; payload: { current_month_saved_cost: number } };

export type Automation = JsonObject & {
  id: string;
  name: string;
  home: string;
  is_active: boolean;
  triggers: JsonObject[];
  actions: Action[];
};
