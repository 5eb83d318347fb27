/*
 * Turns the current fan speed or air direction into a square button with a matching glyph, caption
 * and spoken label. Each kind of setting has its own table from value to icon, with a fallback for
 * values that the table lacks. The buttons only display a value and pass on presses; they do not
 * change the setting themselves.
 */
import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";

import { formatAndCapitalizeText } from "../optionLabels";
import { SquaredControlButton } from "./SquaredControlButton";

/**
 * The place in the array decides the key, starting at "1": two icons give the keys "1" and "2".
 * Inserting an icon in the middle therefore shifts the meaning of all that follow.
 */
const numbered = (icons: IconName[]): Record<string, IconName> =>
  Object.fromEntries(icons.map((icon, index) => [String(index + 1), icon]));

/**
 * The value type includes undefined so that each lookup has to handle a missing key. An empty
 * value shows the same glyph as "auto".
 */
const AIRFLOW: Record<string, IconName | undefined> = {
  "": IconName.ControlAirflowAuto,
  auto: IconName.ControlAirflowAuto,
  ...numbered([
    IconName.ControlAirflow1,
    IconName.ControlAirflow2,
    IconName.ControlAirflow3,
    IconName.ControlAirflow4,
    IconName.ControlAirflow5,
    IconName.ControlAirflow6,
    IconName.ControlAirflow7,
    IconName.ControlAirflow8,
    IconName.ControlAirflow9,
    IconName.ControlAirflow10,
  ]),
};

/**
 * Plain words are values of the setting, while the keys with the "airdir-" prefix are ids of
 * one-shot keys; both lead to the same glyphs.
 */
const VERTICAL: Record<string, IconName | undefined> = {
  "": IconName.ControlWindDirectionAuto,
  auto: IconName.ControlWindDirectionAuto,
  "airdir-auto": IconName.ControlWindDirectionAuto,
  swing: IconName.ControlWindDirectionSwing,
  "airdir-swing": IconName.ControlWindDirectionSwing,
  ...numbered([
    IconName.ControlWindDirection1,
    IconName.ControlWindDirection2,
    IconName.ControlWindDirection3,
    IconName.ControlWindDirection4,
    IconName.ControlWindDirection5,
    IconName.ControlWindDirection6,
    IconName.ControlWindDirection7,
    IconName.ControlWindDirection8,
    IconName.ControlWindDirection9,
    IconName.ControlWindDirection10,
  ]),
};

/**
 * This table has a glyph for a fixed direction too, reached by "still" and by the one-shot id
 * "airdirh-tilt".
 */
const HORIZONTAL: Record<string, IconName | undefined> = {
  "": IconName.ControlHorizontalDirectionAuto,
  auto: IconName.ControlHorizontalDirectionAuto,
  "airdirh-auto": IconName.ControlHorizontalDirectionAuto,
  swing: IconName.ControlHorizontalDirectionSwing,
  "airdirh-swing": IconName.ControlHorizontalDirectionSwing,
  still: IconName.ControlHorizontalDirectionFix,
  "airdirh-tilt": IconName.ControlHorizontalDirectionFix,
  ...numbered([
    IconName.ControlHorizontalDirection1,
    IconName.ControlHorizontalDirection2,
    IconName.ControlHorizontalDirection3,
    IconName.ControlHorizontalDirection4,
    IconName.ControlHorizontalDirection5,
    IconName.ControlHorizontalDirection6,
    IconName.ControlHorizontalDirection7,
    IconName.ControlHorizontalDirection8,
    IconName.ControlHorizontalDirection9,
    IconName.ControlHorizontalDirection10,
  ]),
};

/**
 * Trimming removes the space that an empty value would leave: "Fan Speed" with "auto" reads "Fan
 * Speed Auto" in English, and with an empty value just "Fan Speed".
 */
const withValue = (setting: string, value: string) => `${setting} ${formatAndCapitalizeText(value)}`.trim();

interface AirVolumeButtonProps {
  vol: string;
  onPress?: () => void;
}

/**
 * A speed outside the table, such as "11", gets the unknown glyph, but its text is still spoken.
 */
export const ControlAirVolumeButton = ({ vol, onPress }: AirVolumeButtonProps) => (
  <SquaredControlButton
    accessibilityLabel={withValue(i18n.t("Fan Speed"), vol)}
    icon={AIRFLOW[vol] ?? IconName.Unknown}
    label={i18n.t("Fan Speed")}
    onPress={onPress}
  />
);

interface AirDirectionButtonProps {
  /** This is a direction, or the id of a one-shot key such as "airdir-swing". */
  direction: string;
  /**
   * When given, it replaces both the default caption and the direction in the spoken label. An
   * empty label counts as not given.
   */
  label?: string;
  onPress?: () => void;
}

/**
 * A direction that the table lacks gets the fixed glyph, so a new value still yields a usable
 * button.
 */
export const ControlAirDirectionButton = ({ direction, label, onPress }: AirDirectionButtonProps) => (
  <SquaredControlButton
    accessibilityLabel={withValue(i18n.t("Direction vertical"), label || direction)}
    icon={VERTICAL[direction] ?? IconName.ControlWindDirectionFix}
    label={label || i18n.t("Vertical")}
    onPress={onPress}
  />
);

/**
 * It works like the vertical button, but unlisted directions fall back to the default horizontal
 * glyph.
 */
export const ControlAirDirectionHorizontalButton = ({
  direction,
  label,
  onPress,
}: AirDirectionButtonProps) => (
  <SquaredControlButton
    accessibilityLabel={withValue(i18n.t("Direction horizontal"), label || direction)}
    icon={HORIZONTAL[direction] ?? IconName.ControlHorizontalDirectionDefault}
    label={label || i18n.t("Horizontal")}
    onPress={onPress}
  />
);
