import { openIn } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import {
  EcoCuteFullShiftView,
  JepxSemView,
  JepxStorageBatteryView,
  SaveEnergyThumbnailView,
} from "@/tariffs/shared/cards";
import { useSizeClasses } from "@/ui/layout";

import { selectTodaysSummary } from "../state/home/selectors";
import { useEcoCuteShift } from "./useEcoCuteShift";

/** Each card of prices or savings renders nothing in a home that lacks its data. */
export function PriceCards() {
  const { maxWidth } = useSizeClasses();
  const { save_ac_energy: saved, zeel } = useAppSelector(selectTodaysSummary);
  const toggleShift = useEcoCuteShift();
  return (
    <>
      <JepxStorageBatteryView width={maxWidth} />
      <JepxSemView width={maxWidth} />
      <EcoCuteFullShiftView width={maxWidth} onToggleEcoCuteShiftMode={toggleShift} />
      {saved && (
        <SaveEnergyThumbnailView
          save_ac_energy={saved}
          zeel={zeel}
          onPress={() => openIn("RootSaveEnergy", "SaveEnergy")}
        />
      )}
    </>
  );
}
