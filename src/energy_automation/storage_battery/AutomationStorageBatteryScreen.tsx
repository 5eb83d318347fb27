import { useState } from "react";

import { URLs } from "@/api/links";
import { discardQuestion } from "@/automation/shared/discardQuestion";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { getSampleJepxStorageBatteryResponse } from "@/tariffs/shared/market/days";
import { JepxStorageBatteryChart } from "@/tariffs/shared/market/JepxStorageBatteryChart";
import { checkReserve, isReserve, ReserveCell } from "@/tariffs/shared/ReserveCell";
import { type Note, TitledGroup } from "@/tariffs/shared/TitledGroup";
import { CellGroup } from "@/ui/cells";
import { SaveButton } from "@/ui/header";
import { useEditedCopy, useLeaveQuestion } from "@/ui/hooks";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";

import { ChartRoom, editorPage, ElectricityAreaLinkText, EnableSwitch, Explanation } from "../editing/parts";
import { useSave } from "../editing/useSave";

const RESERVE_NOTE: Note = [
  {
    title: "TITLE_Battery level reserve",
    paragraphs: [
      "This setting restricts regular usage up to a designated level of remaining battery storage, ensuring power supply during a blackout. When market linked automation is enabled for the battery, the power feed will cease once the reserve drops below the specified battery storage level.",
    ],
  },
];

export function AutomationStorageBatteryScreen({ params }: ScreenProps<"AutomationEnergyStorageBattery">) {
  const opened = params.automationStorageBattery;
  const homeId = useAppSelector(({ account }) => account.home?.id);
  const save = useSave({ storageBattery: opened });
  const { copy, change, isChanged, mustSave, onto } = useEditedCopy({
    isActive: opened.isActive === true,
    reservedChargingRate: opened.reservedChargingRate,
  });
  useLeaveQuestion(isChanged, discardQuestion());

  const onSave = () => {
    if (copy.isActive && !checkReserve(copy.reservedChargingRate)) return;
    if (!mustSave) return;
    const { isActive, reservedChargingRate } = onto();
    // While the automation is off, nobody sees its reserve. An invalid one is left out instead of refused.
    const reserve = isReserve(reservedChargingRate) ? { reservedChargingRate } : {};
    save({ storageBattery: opened.with({ isActive, ...reserve, isSaved: true }) });
  };
  useHeader({ right: <SaveButton onPress={onSave} /> });

  return (
    <Screen contentStyle={editorPage}>
      <Explanation
        helpURL={URLs.AboutJepxStorageBattery}
        text="In flexible electricity pricing, we efficiently charge and discharge the batteries. Please turn off the reverse power flow."
      />
      <EnableSwitch onChange={(isActive) => change({ isActive })} value={copy.isActive} />
      {copy.isActive && (
        <>
          <SampleDay />
          {homeId && <ElectricityAreaLinkText homeId={homeId} />}
          <TitledGroup note={RESERVE_NOTE} title={i18n.t("BATTERY LEVEL RESERVE")}>
            <ReserveCell
              onChange={(reservedChargingRate) => change({ reservedChargingRate })}
              onEndEditing={() => void checkReserve(copy.reservedChargingRate)}
              reserve={copy.reservedChargingRate}
            />
          </TitledGroup>
        </>
      )}
    </Screen>
  );
}

function SampleDay() {
  const [day] = useState(getSampleJepxStorageBatteryResponse);
  return (
    <CellGroup>
      <ChartRoom>{(width) => <JepxStorageBatteryChart jepxBattery={day} width={width} />}</ChartRoom>
    </CellGroup>
  );
}
