/*
 * Holds the table of button icons, each with its glyph, its label, the rows that say where it may
 * be offered and, for some, a fixed colour. The entries are built once when the module loads, but
 * a translated label stays a function until somebody reads it. Code that has a SignalIconId can
 * index SignalIcons directly, while a name that may be absent or unknown goes through
 * getSignalIcon. The rows come from correspondences and are evaluated by isServiceCorresponded, so
 * this table only names a list for each icon and holds no rules itself.
 */
import { i18n, type TextKey } from "@/i18n";
import type { SignalIconId } from "@/model/iconKeys";
import { IconName } from "@/model/iconNames";
import { colors } from "@/ui/theme";

import { type Correspondence, correspondences } from "./correspondence";

/**
 * An entry is best passed on as it is. Copying it with a spread reads the label once and freezes
 * it in the language of that moment, because the copy holds a plain string in place of the getter.
 */
export interface SignalIcon {
  /**
   * The name mostly equals the key in SignalIcons, but not for ico_io_without_tv, whose name is
   * "ico_io". A name is therefore no unique key: looking that one up again finds the entry ico_io,
   * which has other rows and is offered for televisions by voice.
   */
  name: string;
  /**
   * Several entries can share a glyph. ControlRoundRect serves the four colour keys and the four
   * light settings, which differ on screen only by their colour, so an entry cannot be found again
   * from its glyph.
   */
  iconName: IconName;
  /**
   * Two reads can differ if the language changes between them, so a stored copy of the label goes
   * stale. In entries from newSignalIcon there is a getter and no setter behind it, and an
   * assignment forced past the type would throw in a module.
   */
  readonly label: string;
  /**
   * Icons with the same rule hold the very same array, so a change made in place would reach all
   * of them. An empty array means that the icon is never offered, though it can still be looked up
   * and drawn.
   */
  corresponded: readonly Correspondence[];
  /** A glyph with a colour of its own keeps it in both themes. */
  color?: string;
}

/** A label is translated when it is read, since the language can change after this module has run. */
const text = (key: TextKey) => () => i18n.t(key);

/**
 * The label comes in two forms: a plain string where no translation is wanted, such as "FM" or
 * "10", and a function from text() where one is. Without a color the property is undefined, and
 * SignalGlyph then takes the colour of the theme and draws no contour.
 */
const newSignalIcon = (
  name: string,
  iconName: IconName,
  label: string | (() => string),
  corresponded: readonly Correspondence[],
  color?: string,
): SignalIcon => ({
  name,
  iconName,
  // This has to be a getter. A plain property would call i18n.t while the table is being built and
  // keep that language for as long as the module lives. As it stands, text("power") only stores
  // the key, and each read of the label translates it anew.
  get label() {
    return typeof label === "string" ? label : label();
  },
  corresponded,
  color,
});

/**
 * These names keep each row of the table on one theme: who offers the icon. The pair
 * appAndVoiceLight and voiceLight is easy to mix up: ico_night_light has the first and is offered
 * by OvraApp too, while ico_bright has the second and is offered by the two voice assistants only.
 */
const {
  app,
  appAndVoiceTV,
  appAndVoiceTVInJapan,
  appAndVoiceTVAbroad,
  appAndVoiceLight,
  voiceLight,
  appVoiceAndMatter,
  appAndMatter,
  nowhere,
} = correspondences;

/** The icons stand in the order of the picker. */
export const SignalIcons: Record<SignalIconId, SignalIcon> = {
  ico_number_0: newSignalIcon("ico_number_0", IconName.Control0, "0", appAndVoiceTVAbroad),
  ico_number_1: newSignalIcon("ico_number_1", IconName.Control1, "1", appAndVoiceTV),
  ico_number_2: newSignalIcon("ico_number_2", IconName.Control2, "2", appAndVoiceTV),
  ico_number_3: newSignalIcon("ico_number_3", IconName.Control3, "3", appAndVoiceTV),
  ico_number_4: newSignalIcon("ico_number_4", IconName.Control4, "4", appAndVoiceTV),
  ico_number_5: newSignalIcon("ico_number_5", IconName.Control5, "5", appAndVoiceTV),
  ico_number_6: newSignalIcon("ico_number_6", IconName.Control6, "6", appAndVoiceTV),
  ico_number_7: newSignalIcon("ico_number_7", IconName.Control7, "7", appAndVoiceTV),
  ico_number_8: newSignalIcon("ico_number_8", IconName.Control8, "8", appAndVoiceTV),
  ico_number_9: newSignalIcon("ico_number_9", IconName.Controls9, "9", appAndVoiceTV),
  ico_number_10: newSignalIcon("ico_number_10", IconName.Control10, "10", appAndVoiceTVInJapan),
  ico_number_11: newSignalIcon("ico_number_11", IconName.Control11, "11", appAndVoiceTVInJapan),
  ico_number_12: newSignalIcon("ico_number_12", IconName.Control12, "12", appAndVoiceTVInJapan),
  ico_io: newSignalIcon("ico_io", IconName.ControlIO, text("power"), appAndVoiceTV),
  ico_display: newSignalIcon("ico_display", IconName.ControlDisplay, text("display change"), app),
  ico_minus: newSignalIcon("ico_minus", IconName.ControlMinus, text("minus"), appAndVoiceTV),
  ico_plus: newSignalIcon("ico_plus", IconName.ControlPlus, text("plus"), appAndVoiceTV),
  ico_check: newSignalIcon("ico_check", IconName.ControlCheck, text("check"), app),
  ico_cross: newSignalIcon("ico_cross", IconName.ControlXmark, text("close"), app),
  ico_play: newSignalIcon("ico_play", IconName.ControlPlay, text("play"), app),
  ico_pause: newSignalIcon("ico_pause", IconName.ControlPause, text("pause"), app),
  ico_play_pause: newSignalIcon("ico_play_pause", IconName.Playpause, text("Play Pause"), app),
  ico_stop: newSignalIcon("ico_stop", IconName.ControlStop, text("stop"), app),
  ico_record: newSignalIcon("ico_record", IconName.ControlOval, text("record"), app),
  ico_forward: newSignalIcon("ico_forward", IconName.ControlForward, text("forward"), app),
  ico_backward: newSignalIcon("ico_backward", IconName.ControlBackward, text("backward"), app),
  ico_next: newSignalIcon("ico_next", IconName.ControlNext, text("next"), app),
  ico_previous: newSignalIcon("ico_previous", IconName.ControlPrevious, text("previous"), app),
  ico_color_green: newSignalIcon(
    "ico_color_green",
    IconName.ControlRoundRect,
    text("green"),
    app,
    colors.lightishGreen,
  ),
  ico_color_red: newSignalIcon("ico_color_red", IconName.ControlRoundRect, text("red"), app, colors.pinkyRed),
  ico_color_blue: newSignalIcon(
    "ico_color_blue",
    IconName.ControlRoundRect,
    text("blue"),
    app,
    colors.cornflower,
  ),
  ico_color_yellow: newSignalIcon(
    "ico_color_yellow",
    IconName.ControlRoundRect,
    text("yellow"),
    app,
    colors.sunflower,
  ),
  ico_arrow_bottom: newSignalIcon(
    "ico_arrow_bottom",
    IconName.ControlArrowBottom,
    text("bottom"),
    appAndVoiceTV,
  ),
  ico_arrow_left: newSignalIcon("ico_arrow_left", IconName.ControlArrowLeft, text("left"), app),
  ico_arrow_right: newSignalIcon("ico_arrow_right", IconName.ControlArrowRight, text("right"), app),
  ico_arrow_top: newSignalIcon("ico_arrow_top", IconName.ControlArrowTop, text("top"), appAndVoiceTV),
  ico_ac_eco: newSignalIcon("ico_ac_eco", IconName.ControlsModeEco, text("eco"), app),
  ico_ac_fan: newSignalIcon("ico_ac_fan", IconName.ControlModeFan, text("air flow"), app),
  ico_ac_dry: newSignalIcon("ico_ac_dry", IconName.ControlsModeDry, text("dry"), app),
  ico_ac_warm: newSignalIcon("ico_ac_warm", IconName.ControlsModeWarm, text("warm"), app),
  ico_ac_cool: newSignalIcon("ico_ac_cool", IconName.ControlsModeCool, text("cool"), app),
  ico_return: newSignalIcon("ico_return", IconName.ControlReturn, text("back"), app),
  ico_lightdown: newSignalIcon("ico_lightdown", IconName.ControlLightdown, text("light down"), app),
  ico_lightup: newSignalIcon("ico_lightup", IconName.ControlLightup, text("light up"), app),
  ico_blast: newSignalIcon("ico_blast", IconName.ControlsModeBlast, text("blast"), app),
  ico_ac0: newSignalIcon("ico_ac0", IconName.ApplianceWindowAC, text("Window AC"), app),
  ico_ac1: newSignalIcon("ico_ac1", IconName.ApplianceSplitAC, text("Split AC"), app),
  ico_on: newSignalIcon("ico_on", IconName.ControlON, text("on"), appVoiceAndMatter),
  ico_off: newSignalIcon("ico_off", IconName.ControlOFF, text("off"), appVoiceAndMatter),
  ico_io_without_tv: newSignalIcon("ico_io", IconName.ControlIO, text("power"), appAndMatter),
  ico_mode_auto: newSignalIcon("ico_mode_auto", IconName.ModeAuto, text("auto"), app),
  ico_d: newSignalIcon("ico_d", IconName.ControlD, text("data"), app),
  ico_tv_guide: newSignalIcon("ico_tv_guide", IconName.ControlTVGuide, text("channel guide"), app),
  ico_fm: newSignalIcon("ico_fm", IconName.FM, "FM", app),
  ico_am: newSignalIcon("ico_am", IconName.AM, "AM", app),
  ico_cs: newSignalIcon("ico_cs", IconName.CS, "CS", appAndVoiceTVInJapan),
  ico_bs: newSignalIcon("ico_bs", IconName.BS, "BS", appAndVoiceTVInJapan),
  ico_4k: newSignalIcon("ico_4k", IconName.Control4K, "4K", app),
  ico_tv: newSignalIcon("ico_tv", IconName.TV, "TV", appAndVoiceTVInJapan),
  ico_menu: newSignalIcon("ico_menu", IconName.ControlMenu, text("menu"), app),
  ico_timer: newSignalIcon("ico_timer", IconName.Timer, text("timer"), app),
  ico_option: newSignalIcon("ico_option", IconName.Option, text("option"), app),
  ico_mute: newSignalIcon("ico_mute", IconName.ControlMute, text("mute"), appAndVoiceTV),
  ico_subtitle: newSignalIcon("ico_subtitle", IconName.Subtitle, text("subtitle"), app),
  ico_broadcast: newSignalIcon("ico_broadcast", IconName.Broadcast, text("broadcast"), app),
  ico_input: newSignalIcon("ico_input", IconName.Input, text("input"), app),
  ico_text_close: newSignalIcon("ico_text_close", IconName.Close, text("close"), app),
  ico_text_open: newSignalIcon("ico_text_open", IconName.Open, text("open"), app),
  ico_text_stop: newSignalIcon("ico_text_stop", IconName.Stop, text("stop"), app),
  ico_night_light: newSignalIcon(
    "ico_night_light",
    IconName.LightNight,
    text("night light"),
    appAndVoiceLight,
  ),
  ico_home: newSignalIcon("ico_home", IconName.ControlHome, text("Home"), app),
  ico_select_audio: newSignalIcon("ico_select_audio", IconName.ControlSelectAudio, text("Select Audio"), app),
  ico_tool: newSignalIcon("ico_tool", IconName.ControlTool, text("Tool"), app),
  ico_setting: newSignalIcon("ico_setting", IconName.Setting, text("Settings"), app),
  ico_bright: newSignalIcon(
    "ico_bright",
    IconName.ControlRoundRect,
    text("LIGHT_bright"),
    voiceLight,
    colors.white,
  ),
  ico_dark: newSignalIcon("ico_dark", IconName.ControlRoundRect, text("LIGHT_dark"), voiceLight, colors.dark),
  ico_colortemp_up: newSignalIcon(
    "ico_colortemp_up",
    IconName.ControlRoundRect,
    text("LIGHT_cold"),
    voiceLight,
    colors.robinSEgg,
  ),
  ico_colortemp_down: newSignalIcon(
    "ico_colortemp_down",
    IconName.ControlRoundRect,
    text("LIGHT_warm"),
    voiceLight,
    colors.tangerine,
  ),
  ico_dash: newSignalIcon("ico_dash", IconName.Dash, text("Dash"), appAndVoiceTVAbroad),
  ico_light_all: newSignalIcon("ico_light_all", IconName.LightAll, "", nowhere),
  ico_light_off: newSignalIcon("ico_light_off", IconName.LightOff, "", nowhere),
  ico_light_night: newSignalIcon("ico_light_night", IconName.LightNight, "", nowhere),
  ico_light_favorite: newSignalIcon("ico_light_favorite", IconName.LightFavorite, "", nowhere),
  ico_focus: newSignalIcon("ico_focus", IconName.Focus, text("focus"), app),
  ico_a: newSignalIcon("ico_a", IconName.A, "A", nowhere),
  ico_c: newSignalIcon("ico_c", IconName.C, "C", nowhere),
  ico_f: newSignalIcon("ico_f", IconName.F, "F", nowhere),
  ico_g: newSignalIcon("ico_g", IconName.G, "G", nowhere),
  ico_h: newSignalIcon("ico_h", IconName.H, "H", nowhere),
  ico_i: newSignalIcon("ico_i", IconName.I, "I", nowhere),
  ico_l: newSignalIcon("ico_l", IconName.L, "L", nowhere),
  ico_n: newSignalIcon("ico_n", IconName.N, "N", nowhere),
  ico_s: newSignalIcon("ico_s", IconName.S, "S", nowhere),
  ico_v: newSignalIcon("ico_v", IconName.V, "V", nowhere),
  ico_x: newSignalIcon("ico_x", IconName.X, "X", nowhere),
};

/**
 * The map accepts any string, while the Record is typed for known ids only. It also finds nothing
 * for names that objects inherit, such as "toString", which indexing the Record would return. Its
 * keys are those of the table and not the name fields, so ico_io and ico_io_without_tv both stay
 * reachable.
 */
const icons: ReadonlyMap<string, SignalIcon> = new Map(Object.entries(SignalIcons));

/**
 * An absent id and "ico_unknown" give an entry with the Unknown glyph, and an id that the table
 * lacks gives undefined, so callers can tell the two apart. SignalIconView logs and draws the
 * placeholder for both. The entry for the unknown icon is built anew on each call, so it has to be
 * recognised by its iconName and not by identity. It is not part of SignalIcons, and its empty
 * list of rows would keep it from being offered anyway.
 */
export const getSignalIcon = (id?: string): SignalIcon | undefined =>
  id === undefined || id === "ico_unknown"
    ? newSignalIcon("ico_unknown", IconName.Unknown, text("Unknown"), nowhere)
    : icons.get(id);
