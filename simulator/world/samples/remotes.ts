/*
 * Provides sample records for appliances that are worked by remote control: a TV, lights, a
 * projector and several with learned signals only. Small builders make the buttons, signals,
 * models and layout nodes, which are then gathered into panels. The panels of the TV and the
 * ceiling light are shared objects, and the study light derives its buttons from the latter. Names
 * link the pieces, since layout rows and filters look buttons up by name.
 */
import type { ButtonLayout, LightPanel, TVPanel } from "@/model/appliance";
import type { SignalIconId } from "@/model/iconKeys";

import type { Appliance } from "../records";
import { devices } from "./devices";

/**
 * The name is the key that layout rows and the study light's filter use, so it must stay stable,
 * while the label is only text.
 */
const button = (name: string, image: SignalIconId, label: string) => ({ name, image, label });
/**
 * The prefix is added here, so callers pass the bare id: "soundbar" becomes "signal-soundbar".
 */
const signal = (id: string, name: string, image: SignalIconId) => ({ id: `signal-${id}`, name, image });

/**
 * The full name and the remote's name are both derived from the short name. For example,
 * ("mirador-x55", "Mirador", "x55") gives the id "model-mirador-x55", the remote_name "X55" and
 * the name "Mirador x55". Unlike namedModel, it adds a prefix to the id and fills in remote_name.
 */
const model = (id: string, manufacturer: string, name: string, image: string) => ({
  id: `model-${id}`,
  manufacturer,
  remote_name: name.toUpperCase(),
  series: "",
  name: `${manufacturer} ${name}`,
  image,
  country: "JP",
});

/**
 * Both the channel buttons and their layout rows come from this list. The rows start at 0, 3, 6
 * and 9, so a thirteenth channel would get a button but no place in the layout.
 */
const CHANNELS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];

/**
 * The column rows refer to buttons by name, so a renamed button must be renamed in its row as
 * well. The channel rows are cut from CHANNELS: start 3 takes the channels at indexes 3 to 5 and
 * gives ch-4, ch-5 and ch-6. The controls row is different, as its three entries are not names
 * from the button list. The icon name needs a cast because TypeScript cannot tell that the number
 * stays within 1 to 12.
 */
const tv: TVPanel = {
  buttons: [
    button("power", "ico_io", "Power"),
    button("select-input-src", "ico_input", "Input"),
    button("mute", "ico_mute", "Mute"),
    button("tv", "ico_tv", "Terrestrial"),
    button("bs", "ico_bs", "BS"),
    button("cs", "ico_cs", "CS"),
    ...CHANNELS.map((channel) =>
      button(`ch-${channel}`, `ico_number_${channel}` as SignalIconId, `${channel}`),
    ),
    button("ch-up", "ico_arrow_top", "Next channel"),
    button("ch-down", "ico_arrow_bottom", "Previous channel"),
    button("vol-up", "ico_plus", "Volume up"),
    button("vol-down", "ico_minus", "Volume down"),
    button("up", "ico_arrow_top", "Up"),
    button("left", "ico_arrow_left", "Left"),
    button("ok", "ico_record", "OK"),
    button("right", "ico_arrow_right", "Right"),
    button("down", "ico_arrow_bottom", "Down"),
    button("back", "ico_return", "Back"),
    button("home", "ico_home", "Home"),
    button("tv-schedule", "ico_tv_guide", "Guide"),
    button("option", "ico_option", "Options"),
    button("blue", "ico_color_blue", "Blue"),
    button("red", "ico_color_red", "Red"),
    button("green", "ico_color_green", "Green"),
    button("yellow", "ico_color_yellow", "Yellow"),
    button("fast-rewind", "ico_backward", "Rewind"),
    button("play", "ico_play", "Play"),
    button("fast-forward", "ico_forward", "Fast forward"),
    button("stop", "ico_stop", "Stop"),
  ],
  layout: [
    { type: "column3", buttons: ["power", "select-input-src", "mute"] },
    { type: "controls", buttons: ["ch-up-down", "control", "vol-up-down"] },
    { type: "column4", buttons: ["back", "home", "tv-schedule", "option"] },
    { type: "column3", buttons: ["tv", "bs", "cs"] },
    ...[0, 3, 6, 9].map((start) => ({
      type: "column3" as const,
      buttons: CHANNELS.slice(start, start + 3).map((channel) => `ch-${channel}`),
    })),
    { type: "column4", buttons: ["blue", "red", "green", "yellow"] },
    { type: "column4", buttons: ["fast-rewind", "play", "fast-forward", "stop"] },
  ],
};

/**
 * The last_button holds the name of a button, and brightness is a string. The study light picks
 * "on" and "off" from this list, so renaming either would drop it there without an error.
 */
const light: LightPanel = {
  state: { power: "on", brightness: "100", last_button: "on" },
  buttons: [
    button("on", "ico_on", "On"),
    button("off", "ico_off", "Off"),
    button("bright-up", "ico_lightup", "Brighter"),
    button("bright-down", "ico_lightdown", "Darker"),
    button("colortemp-up", "ico_colortemp_up", "Cooler"),
    button("colortemp-down", "ico_colortemp_down", "Warmer"),
    button("on-100", "ico_light_all", "Full"),
    button("on-favorite", "ico_light_favorite", "Favourite"),
    button("night", "ico_light_night", "Night light"),
  ],
};

/**
 * The text falls back to the label, so "Power" alone fills both. Arrows and plus or minus buttons
 * pass an empty label and a separate text, as in ("up", "ico_arrow_top", "", "Up"), which keeps a
 * description although the label is blank.
 */
const node = (name: string, image: SignalIconId, label: string, text = label) => ({
  type: "button" as const,
  uuid: `projector-${name}`,
  name,
  label,
  text,
  image,
  x_size: 1,
  y_size: 1,
});

/**
 * The layout is a tree in which each template sets its own width. The outer one is 3 wide, with
 * three single buttons before and after the middle block. That block is 4 wide and 2 high, filled
 * by brightness, control and volume with widths of 1 + 2 + 1.
 */
const projectorLayout: ButtonLayout = {
  x_size: 3,
  templates: [
    node("io", "ico_io", "Power"),
    node("light", "ico_light_all", "Light"),
    node("night", "ico_light_night", "Night light"),
    {
      type: "template",
      x_size: 4,
      y_size: 2,
      templates: [
        {
          type: "plus_minus_buttons_1",
          uuid: "projector-brightness",
          label: "Brightness",
          x_size: 1,
          y_size: 2,
          templates: [
            node("bright-up", "ico_plus", "", "Brighter"),
            node("bright-down", "ico_minus", "", "Darker"),
          ],
        },
        {
          type: "control_buttons_1",
          uuid: "projector-control",
          x_size: 2,
          y_size: 2,
          templates: [
            node("up", "ico_arrow_top", "", "Up"),
            node("left", "ico_arrow_left", "", "Left"),
            node("ok", "ico_record", "", "OK"),
            node("right", "ico_arrow_right", "", "Right"),
            node("down", "ico_arrow_bottom", "", "Down"),
          ],
        },
        {
          type: "plus_minus_buttons_1",
          uuid: "projector-volume",
          label: "Volume",
          x_size: 1,
          y_size: 2,
          templates: [
            node("vol-up", "ico_plus", "", "Volume up"),
            node("vol-down", "ico_minus", "", "Volume down"),
          ],
        },
      ],
    },
    node("back", "ico_return", "Back"),
    node("home", "ico_home", "Home"),
    node("focus", "ico_focus", "Focus"),
  ],
};

/**
 * The signals come on top of the panel: they are extra commands that its buttons do not cover.
 */
export const livingRoomTv: Appliance = {
  id: "tv-living-room",
  device: devices.Ovra3,
  nickname: "TV",
  image: "ico_tv",
  type: "TV",
  model: model("mirador-x55", "Mirador", "x55", "ico_tv"),
  tv,
  signals: [
    signal("soundbar", "Sound bar", "ico_select_audio"),
    signal("cinema", "Cinema mode", "ico_display"),
  ],
};

export const livingRoomLight: Appliance = {
  id: "light-living-room",
  device: devices.Ovra3,
  nickname: "Ceiling light",
  image: "ico_light",
  type: "LIGHT",
  model: model("akari-l12", "Akari Works", "l12", "ico_light"),
  light,
  signals: [],
};

/**
 * Filtering makes a new list with two of the nine buttons, but the button objects are still those
 * of the ceiling light. The state has no brightness, since this light can only be switched on and
 * off.
 */
export const studyLight: Appliance = {
  id: "light-study",
  device: devices.Ovra2,
  nickname: "Study light",
  image: "ico_light",
  type: "LIGHT",
  model: model("akari-l8", "Akari Works", "l8", "ico_light"),
  light: {
    state: { power: "off" },
    buttons: light.buttons?.filter(({ name }) => name === "on" || name === "off"),
  },
  signals: [signal("timer-30", "Off in 30 min", "ico_timer")],
};

/**
 * The overrides must follow the spread. They turn the derived name "Hoshizora 2" into "Beam 2", so
 * that the maker is not shown twice, and the remote_name "2" into "HB-2".
 */
export const bedroomProjector: Appliance = {
  id: "projector-bedroom",
  device: devices["Ovra-mini2"],
  nickname: "Ceiling projector",
  image: "ico_light_projector",
  type: "LIGHT_PROJECTOR",
  // The list of projectors puts the maker before the name.
  model: {
    ...model("hoshizora-2", "Hoshizora", "2", "ico_light_projector"),
    name: "Beam 2",
    remote_name: "HB-2",
  },
  light_projector: { layout: projectorLayout },
};

/**
 * An appliance of type IR has no panel here, so its signals are its only controls.
 */
export const livingRoomFan: Appliance = {
  id: "fan-living-room",
  device: devices.Ovra3,
  nickname: "Fan",
  image: "ico_fan",
  type: "IR",
  signals: [
    signal("fan-power", "On/Off", "ico_io"),
    signal("fan-speed", "Speed", "ico_blast"),
    signal("fan-swing", "Swing", "ico_arrow_right"),
  ],
};

/**
 * The id part "purifier-power" keeps this signal distinct from the fan's, which has the same name
 * and icon.
 */
export const kitchenPurifier: Appliance = {
  id: "purifier-kitchen",
  device: devices["Ovra-mini1"],
  nickname: "Air purifier",
  image: "ico_air_purifier",
  type: "IR",
  signals: [signal("purifier-power", "On/Off", "ico_io")],
};

/** Its hub is offline, so that its commands are refused. */
export const guestRoomStereo: Appliance = {
  id: "stereo-guest-room",
  device: devices.Ovra1,
  nickname: "Stereo",
  image: "ico_audio",
  type: "IR",
  signals: [signal("stereo-power", "Power", "ico_io"), signal("stereo-fm", "Radio", "ico_fm")],
};
