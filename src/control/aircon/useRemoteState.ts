import { selectUnanswered } from "@/control/state";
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
 * While a command is under way, its settings lie over the stored ones, also when the remote is opened anew. Every
 * command carries all settings, so the next one must build on them, or it would undo the one before.
 */
export function useRemoteState(airConditioner: ApplianceAirCon, send: SendSettings) {
  const { id } = airConditioner;
  const found = useAppSelector((state) => selectAirConAppliance(state, id).appliance);
  // An air conditioner that has been deleted meanwhile takes part in no campaign.
  const stored = found ?? airConditioner.with({ aircon_smart_eco_mode: undefined });
  const sent = useAppSelector((state) => selectUnanswered(state, id)?.settings);
  const shown = sent ? stored.with({ settings: sent }) : stored;

  const change = (edit: (copy: ApplianceAirCon) => void, { withOverlay = false }: ChangeOptions = {}) => {
    const copy = shown.copyToEdit();
    edit(copy);
    return send(copy.settings, withOverlay);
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
