import { useState } from "react";
import { Image } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n, type TextKey } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import type { EnergyChartKey } from "@/store/rootState";
import { TouchableButton } from "@/ui/buttons";
import { CellGroup, CheckedImage, OneLineCell, TouchableCell, UncheckedImage } from "@/ui/cells";
import { Icon } from "@/ui/icons";
import { ModalSheet } from "@/ui/sheets";
import { useTheme } from "@/ui/theme";

import { toggleVisibleChart } from "../state/graph/actions";
import type { FilterType } from "./legend";

const ROWS: Record<FilterType, [TextKey, IconName, EnergyChartKey][]> = {
  solarOrFuelCell: [
    ["Solar", IconName.ApplianceSolar, "Solar"],
    ["EneFarm", IconName.ApplianceEnefarm, "FuelCell"],
  ],
  batteryOrEVCD: [
    ["V2H", IconName.Ev, "EVCD"],
    ["Battery", IconName.Battery, "Battery"],
  ],
};

function FilterChartContainer({ filterType }: { filterType: FilterType }) {
  const dispatch = useAppDispatch();
  const { themeColors, currentTheme } = useTheme();
  const chartVisible = useAppSelector((state) => state.energyGraphUI.chartVisible);
  return (
    <CellGroup style={{ marginHorizontal: 16 }}>
      {ROWS[filterType].map(([label, iconName, kind]) => (
        <TouchableCell
          key={kind}
          role="checkbox"
          aria-checked={chartVisible[kind]}
          itemId={GAScreenItemID.FilterChart_Cell}
          onPress={() => dispatch(toggleVisibleChart(kind))}
        >
          <OneLineCell
            label={i18n.t(label)}
            leftElement={<Icon name={iconName} size={26} color={themeColors.elements.primary.highEmphasis} />}
            rightElement={
              <Image source={(chartVisible[kind] ? CheckedImage : UncheckedImage)[currentTheme]} />
            }
          />
        </TouchableCell>
      ))}
    </CellGroup>
  );
}

export function EnergyFilterButton({ filterType }: { filterType: FilterType }) {
  const [isOpen, setIsOpen] = useState(false);
  const { primary } = useTheme().themeColors.elements;
  return (
    <>
      <TouchableButton aria-label={i18n.t("Filter")} hitSlop={13} onPress={() => setIsOpen(true)}>
        <Icon name={IconName.Filter} size={18} color={primary.highEmphasis} />
      </TouchableButton>
      <ModalSheet
        label={i18n.t("Filter")}
        isModalVisible={isOpen}
        modalContainer={<FilterChartContainer filterType={filterType} />}
        modalStaticHeight={224}
        onClosePressed={() => setIsOpen(false)}
      />
    </>
  );
}
