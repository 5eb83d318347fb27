import { View } from "react-native";

import { IconName } from "@/model/iconNames";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { useHeader } from "@/ui/stack";

import { EnergyPage } from "../parts/EnergyPage";
import { HeaderGlyph } from "../parts/HeaderGlyph";
import { useOnReturn } from "../parts/useOnReturn";
import { selectPowerDistBoards } from "../state/home/selectors";
import { EnergyAllView } from "./EnergyAllView";
import { useFetchThisMonth } from "./useFetchThisMonth";

export function EnergyAllScreen({ params: { selectedColumn }, navigation }: ScreenProps<"EnergyAll">) {
  const hasPowerDistBoards = useAppSelector((state) => selectPowerDistBoards(state).length > 0);
  useOnReturn(useFetchThisMonth());

  const edit = () => navigation.navigate("EditEnergyAllChannelList");
  const download = () => navigation.navigate("DownloadEnergyAll");
  useHeader({
    right: (
      <View style={{ flexDirection: "row" }}>
        {hasPowerDistBoards && <HeaderGlyph iconName={IconName.Edit} label="Edit" onPress={edit} />}
        <HeaderGlyph iconName={IconName.Download} label="Download" onPress={download} />
      </View>
    ),
  });

  return (
    <EnergyPage>
      <EnergyAllView
        selected={selectedColumn}
        onDeviceSelectionPressed={() => navigation.navigate("SelectEnergyAllDevice", { selectedColumn })}
      />
    </EnergyPage>
  );
}
