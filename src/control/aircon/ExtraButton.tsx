/*
 * Draws the button of one extra function and decides which extras have one. The EXTRAS table
 * drives both: an entry gives the icon and, if the function has several values, the sheet that a
 * press opens. Entries without a sheet switch directly between on and off.
 */
import { SquaredControlButton } from "@/control/shared/aircon";
import type { AirConExtra } from "@/model/aircon";
import { localHhMmString, utcTimeOfDay } from "@/model/automationTrigger";
import { IconName } from "@/model/iconNames";

export type ExtraSheet = "humid" | "dehumid" | "new_sleep";

/** Only these extra functions get a button. One with a sheet takes a choice; the others are on or off. */
const EXTRAS: Record<string, { icon: IconName; sheet?: ExtraSheet } | undefined> = {
  autoclean: { icon: IconName.ControlAutoClean },
  dehumid: { icon: IconName.ControlDehumidify, sheet: "dehumid" },
  hotwind: { icon: IconName.ControlHotwind },
  humid: { icon: IconName.ControlHumidify, sheet: "humid" },
  new_sleep: { icon: IconName.ControlSleepMode, sheet: "new_sleep" },
  powerful: { icon: IconName.ControlPowerful },
  save_energy: { icon: IconName.ControlsModeEco },
  sleep: { icon: IconName.ControlSleepMode },
  voice: { icon: IconName.ControlClearSound },
};

/**
 * An unavailable extra keeps its button, which is then disabled; only hidden ones disappear.
 * Object.hasOwn ignores inherited names such as "toString".
 */
export const hasExtraButton = ({ id, availability }: AirConExtra): boolean =>
  Object.hasOwn(EXTRAS, id) && availability !== "hidden";

function innerText({ id, options }: AirConExtra, value: string): string | undefined {
  if (value === "off") return undefined;
  // The sleep value is a UTC time of day and is converted to local time for display.
  if (id === "new_sleep") return localHhMmString(utcTimeOfDay(value));
  // Simple switches have no sheet and so no inner text; a value that matches no option shows none
  // either.
  return EXTRAS[id]?.sheet && options?.find((option) => option.value === value)?.text;
}

interface ExtraButtonProps {
  extra: AirConExtra;
  value: string;
  onSwitch: (value: "on" | "off") => void;
  onOpenSheet: (sheet: ExtraSheet) => void;
}

export function ExtraButton({ extra, value, onSwitch, onOpenSheet }: ExtraButtonProps) {
  const { icon = IconName.Unknown, sheet } = EXTRAS[extra.id] ?? {};
  // With a sheet, any value but "off" counts as on. A switch needs exactly "on", so a press at any
  // other value sends "on".
  const isOn = sheet ? value !== "off" : value === "on";
  return (
    <SquaredControlButton
      accessibilityLabel={extra.text ?? ""}
      disabled={extra.availability === "unavailable"}
      enabled={isOn}
      icon={icon}
      innerText={innerText(extra, value)}
      label={extra.text}
      onPress={() => (sheet ? onOpenSheet(sheet) : onSwitch(isOn ? "off" : "on"))}
    />
  );
}
