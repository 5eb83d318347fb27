/*
 * Provides sample records for curtains, locks, a button bot and a Bluetooth lamp. The data that
 * belongs to a device's type sits in mornin_plus, qrio_lock or ble, next to the fields common to
 * all appliances.
 */
import type { BlePrivateData, QrioLock, ZarovuRoruState } from "@/model/appliance";

import type { Appliance } from "../records";
import { devices } from "./devices";
import { namedModel } from "./namedModel";

/**
 * Two of the three parts are active and one is not, so both cases occur in one record.
 */
export const curtain: Appliance = {
  id: "curtain-living-room",
  device: devices.Ovra3,
  nickname: "Curtains",
  image: "ico_curtain",
  type: "MORNIN_PLUS",
  mornin_plus: {
    hi_speed_mode: false,
    devices: [
      { id: "curtain-left", name: "Left", image: "ico_left_blue", active: true },
      { id: "curtain-right", name: "Right", image: "ico_right_blue", active: true },
      { id: "curtain-balcony", name: "Balcony", image: "ico_living_yellow", active: false },
    ],
  } satisfies ZarovuRoruState,
};

/**
 * Whether the door is open is not stored here: a home lists the ids of its open locks in its
 * unlocked set.
 */
export const frontDoor: Appliance = {
  id: "lock-front-door",
  device: devices.Ovra3,
  nickname: "Front door",
  image: "ico_lock",
  type: "QRIO_LOCK",
  qrio_lock: { bd_address: "c4:be:84:0a:11:7e", sub_bd_address: "c4:be:84:0a:11:7f" } satisfies QrioLock,
};

export const backDoor: Appliance = {
  id: "lock-back-door",
  device: devices["Ovra-Tivan1"],
  nickname: "Back door",
  image: "ico_lock",
  type: "BLE_SESAME5",
  model: namedModel("c8932d51-aae4-46d8-b01a-31c42bc62e6b", "SESAME", "SESAME 5", "ico_lock"),
  ble: { addr: "d0:2a:5e:77:40:1c", sesame5: { level: 0 } },
};

export const coffeeMachine: Appliance = {
  id: "bot-coffee-machine",
  device: devices.Ovra3,
  nickname: "Coffee machine",
  image: "ico_sesame_bot",
  type: "BLE_SESAME_BOT",
  model: namedModel("e062888b-c83a-4ff7-99ff-82d9b0e8831a", "SESAME", "SESAME bot", "ico_sesame_bot"),
  ble: { addr: "d0:2a:5e:10:93:b8", sesame: { device_type: "bot", key_level: "owner" } },
};

/**
 * It has no slash at its end, so each use adds one before the file name.
 */
const macroPage = "https://github.com/sato-home/macros/blob/main";
/**
 * The label also serves as name and text. Without "as const" the type would widen to string and no
 * longer fit a layout that expects the literal.
 */
const macroButton = (uuid: string, label: string, image: "ico_io" | "ico_lightup" | "ico_lightdown") => ({
  type: "button" as const,
  name: label,
  uuid,
  image,
  label,
  text: label,
  x_size: 1,
  y_size: 1,
});

/**
 * A button finds its macro by uuid: the one labelled "Power" carries the key under which
 * macro-lamp-power is stored. The keys of macros and the uuids in the layout must therefore change
 * together. The three buttons, each 1 wide, fill the layout's width of 3, and the last template
 * holds no buttons.
 */
export const deskLamp: Appliance = {
  id: "ble-desk-lamp",
  device: devices["Ovra-mini2"],
  nickname: "Desk lamp",
  image: "ico_ble_device",
  type: "BLE_PRIVATE",
  model: namedModel("d471d6f5-014e-49bd-b8fd-00749e662192", "", "Bluetooth device", "ico_ble_device"),
  ble: {
    addr: "f4:12:fa:6c:0b:55",
    addr_type: 1,
    macros: {
      "5d2c1c1e-70ab-4f5e-9d0a-3e1f4f7c6a01": { id: "macro-lamp-power", url: `${macroPage}/lamp-power.json` },
      "5d2c1c1e-70ab-4f5e-9d0a-3e1f4f7c6a02": {
        id: "macro-lamp-bright",
        url: `${macroPage}/lamp-bright.json`,
      },
      "5d2c1c1e-70ab-4f5e-9d0a-3e1f4f7c6a03": { id: "macro-lamp-dim", url: `${macroPage}/lamp-dim.json` },
    },
    layout: {
      x_size: 3,
      templates: [
        macroButton("5d2c1c1e-70ab-4f5e-9d0a-3e1f4f7c6a01", "Power", "ico_io"),
        macroButton("5d2c1c1e-70ab-4f5e-9d0a-3e1f4f7c6a02", "Bright", "ico_lightup"),
        macroButton("5d2c1c1e-70ab-4f5e-9d0a-3e1f4f7c6a03", "Dim", "ico_lightdown"),
        { type: "template", x_size: 2, y_size: 1, templates: [] },
      ],
    },
  } satisfies BlePrivateData & { addr: string; addr_type: number },
};
