import type { AirConSettings, VoiceShortcuts } from "./contract";

/** Each operation ends in this call, with its name and the values for the voice assistant. */
type Donate = (name: keyof VoiceShortcuts, given: unknown[]) => Promise<void>;

const ALONE = ["airdir-swing", "airdir-tilt", "power-off"];

/**
 * Swing, tilt and power-off need no other settings. Any other button is donated with the settings that go
 * with it.
 */
function toShortcutParameters(settings: AirConSettings): object {
  const { button } = settings;
  if (button && ALONE.includes(button)) return { button };
  const { button: pressed, extra: _, ...others } = settings.toJson() as Record<string, unknown>;
  return {
    button: pressed,
    ...Object.fromEntries(Object.entries(others).filter(([, value]) => Boolean(value))),
  };
}

export const makeVoiceShortcuts = (donate: Donate): VoiceShortcuts => ({
  donateScene: (scene) => donate("donateScene", [scene]),
  donateTV: (appliance, button) => donate("donateTV", [appliance, button]),
  donateLight: (appliance, button) => donate("donateLight", [appliance, button]),
  donateLightProjector: (appliance, button) => donate("donateLightProjector", [appliance, button]),
  donateAC(appliance, settings, labels) {
    const parameters = toShortcutParameters(settings);
    console.debug("donate ac params", parameters);
    return donate("donateAC", [appliance, parameters, labels]);
  },
  donateIR: (appliance, signal) => donate("donateIR", [appliance, signal]),
  donateZarovuRoru: (appliance, control, devices) =>
    donate("donateZarovuRoru", [appliance, control, devices]),
  donateSesameBot: (appliance) => donate("donateSesameBot", [appliance]),
  donateSesame5: (appliance, command) => donate("donateSesame5", [appliance, command]),
  donateQrioLock: (appliance, command) => donate("donateQrioLock", [appliance, command]),
  deleteScene: (scene) => donate("deleteScene", [scene]),
  async deleteAppliance({ id, nickname, type }) {
    // An EneFarm group is not an appliance, so it never had a shortcut.
    if (type !== "EL_ENE_FARM") await donate("deleteAppliance", [{ id, nickname }]);
  },
  deleteSignal: (signal) => donate("deleteSignal", [signal]),
});
