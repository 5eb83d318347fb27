/*
 * Picks the tile for a control item. A group gets the plain appliance tile at once, while a single
 * appliance goes through `ApplianceTile`, which looks its type up in a table. Both ways pass on
 * the same size and touch props.
 */
import type { ComponentType } from "react";

import type { ApplianceBase, ApplianceType } from "@/model/appliance";
import type { ControlItemAppliance, ControlItemApplianceGroup } from "@/model/home";

import * as tiles from "./applianceTiles";
import type { GridItemProps } from "./GridCard";

interface Props extends Omit<GridItemProps, "onLongPress"> {
  control: ControlItemAppliance | ControlItemApplianceGroup;
  onLongPressHaptic?: () => void;
}

export const GridItemApplianceOrApplianceGroup = ({ control, onLongPressHaptic, ...props }: Props) =>
  control.type === "appliance_group" ? (
    <tiles.GridItemAppliance {...props} appliance={control.payload} onLongPress={onLongPressHaptic} />
  ) : (
    <ApplianceTile {...props} appliance={control.payload} onLongPress={onLongPressHaptic} />
  );

type Tile<Appliance> = ComponentType<GridItemProps & { appliance: Appliance }>;

/**
 * The mapped type demands an entry for each appliance type, and a tile that accepts that very
 * type. A new type therefore does not compile until it has a tile here.
 */
const TILES: { [Type in ApplianceType]: Tile<Extract<ApplianceBase, { type: Type }>> } = {
  AC: tiles.GridItemAirCon,
  IR: tiles.GridItemAppliance,
  TV: tiles.GridItemAppliance,
  LIGHT: tiles.GridItemLight,
  LIGHT_PROJECTOR: tiles.GridItemAppliance,
  EL_STORAGE_BATTERY: tiles.GridItemBatteryAppliance,
  EL_EVCD: tiles.GridItemAppliance,
  EL_ELECTRIC_WATER_HEATER: tiles.GridItemAppliance,
  EL_INSTANTANEOUS_WATER_HEATER: tiles.GridItemInstantaneousWaterHeater,
  EL_SMART_METER: tiles.GridItemNonOperativeAppliance,
  EL_SOLAR_POWER: tiles.GridItemNonOperativeAppliance,
  EL_POWER_DIST_METER: tiles.GridItemNonOperativeAppliance,
  EL_FUEL_CELL: tiles.GridItemNonOperativeAppliance,
  MORNIN_PLUS: tiles.GridItemAppliance,
  QRIO_LOCK: tiles.GridItemAppliance,
  BLE_SESAME5: tiles.GridItemAppliance,
  BLE_SESAME_BOT: tiles.GridItemAppliance,
  BLE_PRIVATE: tiles.GridItemAppliance,
};

function ApplianceTile({ appliance, ...card }: GridItemProps & { appliance: ApplianceBase }) {
  // TypeScript cannot see that the entry and the appliance belong together, hence the cast. It
  // holds because the appliance's own type is the key. The name needs its capital letter, or JSX
  // would take it for a built-in element.
  const Tile = TILES[appliance.type] as Tile<ApplianceBase>;
  return <Tile {...card} appliance={appliance} />;
}
