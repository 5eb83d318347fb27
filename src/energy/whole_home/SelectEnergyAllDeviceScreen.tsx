import { useEffect } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { backTo, leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { CellGroup, ChoiceCell } from "@/ui/cells";
import { Screen } from "@/ui/screen";

import { useLoadOrLeave } from "../parts/useLoadOrLeave";
import { isSameEnergyAllHomeEnergyColumn } from "../state/home/columns";
import { selectMonthlyColumns } from "../state/home/selectors";
import { useFetchThisMonth } from "./useFetchThisMonth";

export function SelectEnergyAllDeviceScreen({ params, navigation }: ScreenProps<"SelectEnergyAllDevice">) {
  const columns = useAppSelector(selectMonthlyColumns);
  const hasHome = useAppSelector((state) => state.account.home !== undefined);
  useLoadOrLeave(useFetchThisMonth());
  useEffect(() => {
    if (!hasHome) leaveOnce(navigation);
  }, [hasHome, navigation]);

  return (
    <Screen>
      <CellGroup style={{ marginTop: 24 }}>
        {columns.map((column) => {
          const { appliance_id, in_out, channel, property } = column.payload;
          return (
            <ChoiceCell
              key={[appliance_id, in_out, channel, property].join()}
              label={column.title}
              isSelected={isSameEnergyAllHomeEnergyColumn(column, params.selectedColumn)}
              itemId={GAScreenItemID.EnergyAll_Device_Cell}
              onPress={() => backTo(navigation, "EnergyAll", { selectedColumn: column })}
            />
          );
        })}
      </CellGroup>
    </Screen>
  );
}
