import { useEffect } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { backTo, leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { useLoad } from "@/ui/bound";
import { CellGroup, ChoiceCell } from "@/ui/cells";
import { NotLoadedScreen, Screen } from "@/ui/screen";

import { isSameEnergyAllHomeEnergyColumn } from "../state/home/columns";
import { selectMonthlyColumns } from "../state/home/selectors";
import { useFetchThisMonth } from "./useFetchThisMonth";

export function SelectEnergyAllDeviceScreen({ params, navigation }: ScreenProps<"SelectEnergyAllDevice">) {
  const columns = useAppSelector(selectMonthlyColumns);
  const hasHome = useAppSelector((state) => state.account.home !== undefined);
  const load = useLoad(useFetchThisMonth());
  useEffect(() => {
    if (!hasHome) leaveOnce(navigation);
  }, [hasHome, navigation]);

  if (columns.length === 0) return <NotLoadedScreen {...load} />;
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
