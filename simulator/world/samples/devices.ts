/*
 * Defines the sample hubs, keyed by model, that appliances and automations refer to as objects.
 * Two helpers fill in what hubs have in common and give readings their shape. The fixed dates are
 * placeholders in effect, as the family and guest households overwrite them on their copies.
 */
import type { DeviceModel } from "@/model/device";

import type { Device } from "../records";

/**
 * measured({ te: 20.8 }) gives one entry, te, with val 20.8 and the common date.
 */
const measured = (values: Record<string, number>): Device["newest_events"] =>
  Object.fromEntries(
    Object.entries(values).map(([metric, val]) => [metric, { val, created_at: "2026-03-14T03:25:00.000Z" }]),
  );

/**
 * The id is the serial number in lower case, such as "hub-7w325110004217", so a new serial number
 * also changes the id. The firmware version has to keep its slash, because the part before it is
 * read as the product when an update is offered.
 */
const device = (
  name: string,
  serial_number: string,
  firmware_version: string,
  lastBytes: string,
  more: Partial<Device> = {},
): Device => ({
  name,
  id: `hub-${serial_number.toLowerCase()}`,
  created_at: "2024-11-03T01:12:45.000Z",
  updated_at: "2026-03-14T03:25:00.000Z",
  firmware_version,
  temperature_offset: 0,
  humidity_offset: 0,
  newest_events: {},
  mac_address: `10:52:1c:${lastBytes}`,
  bt_mac_address: `10:52:1d:${lastBytes}`,
  serial_number,
  online: true,
  ...more,
});

/**
 * Two hubs spread these members. The entrance hub then replaces the list of fabrics with an empty
 * one, which works because its own member comes after the spread.
 */
const matter = {
  commissionee_fabrics: [
    {
      cfabric: "1",
      company_name: "Hearthside",
      vendor_name: "Hearthside Home",
      label: "Living room speaker",
    },
  ],
  commissionee_fabrics_limit: 5,
  bridged_devices_limit: 3,
};

/** The household has one hub of every model. */
export const devices = {
  Ovra3: device("Living room", "7W325110004217", "Ovra/1.15.2", "3b:4c:5d", {
    newest_events: measured({ te: 23.4, hu: 46, il: 142, mo: 1 }),
  }),
  "Ovra-mini2": device("Bedroom", "8N224090018233", "Ovra-mini/1.15.2", "7a:01:9e", {
    newest_events: measured({ te: 20.8 }),
  }),
  "Ovra-Tivan1": device("Kids' room", "8W325060007741", "Ovra-Tivan/1.3.0", "a4:55:0c", {
    newest_events: measured({ te: 22.1, hu: 51 }),
    heatstroke_alert: { level: "none" },
    ...matter,
  }),
  "Ovra-nano1": device("Entrance", "0W125030002956", "Ovra-nano/1.0.8", "c0:2e:71", {
    ...matter,
    commissionee_fabrics: [],
  }),
  Ovra2: device("Study", "7W223010093312", "Ovra/1.0.77", "5e:88:12", {
    newest_events: measured({ te: 21.7, hu: 44, il: 96, mo: 1 }),
  }),
  "Ovra-mini1": device("Kitchen", "8W1220451", "Ovra-mini/1.4.23", "09:b3:44", {
    newest_events: measured({ te: 24.2 }),
  }),
  Ovra1: device("Guest room", "0422110057813", "Ovra/1.0.62", "e2:16:af", {
    online: false,
    newest_events: measured({ te: 18.3, hu: 58, il: 12, mo: 0 }),
  }),
  "Ovra-E2": device("Utility room", "9W225020001187", "Ovra-E2/1.10.3", "d1:40:6b"),
  "Ovra-E1": device("Garage", "9W123080004402", "Ovra-E/1.10.1", "66:f7:25"),
  "Ovra-E-lite1": device("Annexe", "6W124050003678", "Ovra-E-lite/1.6.0", "81:9c:d8", {
    zeel: { linked: false },
  }),
} satisfies Record<Exclude<DeviceModel, "Unknown">, Device>;
