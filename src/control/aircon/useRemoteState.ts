import { useRef, useState } from "react";

import type { AirConParams } from "@/model/aircon";
import type { ApplianceAirCon } from "@/model/appliance";
import { useAppSelector } from "@/store/hooks";
import { selectAirConAppliance } from "@/store/selectors";

export type SendSettings = (settings: AirConParams, withOverlay: boolean) => Promise<void>;

interface ChangeOptions {
  /** An overlay blocks the screen during a change after which the air conditioner may offer other functions. */
  withOverlay?: boolean;
}

/**
 * While a command is under way, the hook lays the settings last sent over the stored ones. Every command
 * carries all settings, so the next one must build on them, or it would undo the one before.
 */
export function useRemoteState(airConditioner: ApplianceAirCon, send: SendSettings) {
  const found = useAppSelector((state) => selectAirConAppliance(state, airConditioner.id).appliance);
  // An air conditioner that has been deleted meanwhile takes part in no campaign.
  const stored = found ?? airConditioner.with({ aircon_smart_eco_mode: undefined });
  const [sent, setSent] = useState<AirConParams>();
  const underway = useRef(0);
  const shown = sent ? stored.with({ settings: sent }) : stored;

  const change = async (
    edit: (copy: ApplianceAirCon) => void,
    { withOverlay = false }: ChangeOptions = {},
  ) => {
    const copy = shown.copyToEdit();
    edit(copy);
    setSent(copy.settings);
    underway.current += 1;
    await send(copy.settings, withOverlay);
    underway.current -= 1;
    if (underway.current === 0) setSent(undefined);
  };

  const changeExtra = (id: string, value: string) =>
    change(
      (copy) => {
        copy.settings = copy.settings.with({ extra: { ...copy.settings.extra, [id]: value } });
      },
      { withOverlay: true },
    );

  return { shown, change, changeExtra };
}
