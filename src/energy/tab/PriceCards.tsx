import { openIn } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import {
  EcoCuteFullShiftView,
  JepxSemView,
  JepxStorageBatteryView,
  SaveEnergyThumbnailView,
} from "@/tariffs/shared/cards";
import { useSizeClasses } from "@/ui/layout";

import { useEcoCuteShift } from "./useEcoCuteShift";

/** Each card of prices or savings renders nothing in a home that lacks its data. */
export function PriceCards() {
  const { maxWidth } = useSizeClasses();
  const saved = useAppSelector((state) => state.energyAll.save_ac_energy);
  const zeel = useAppSelector((state) => state.energyAll.zeel);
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
