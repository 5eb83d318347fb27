export { AppliancesGridView } from "./AppliancesGridView";
export {
  GridItemAirCon,
  GridItemAppliance,
  GridItemBatteryAppliance,
  GridItemInstantaneousWaterHeater,
  GridItemLight,
  GridItemNonOperativeAppliance,
} from "./applianceTiles";
export { cardStyles } from "./cardStyles";
export { DraggableGrid } from "./DraggableGrid";
export { GridAddButton } from "./GridAddButton";
export { GridItemAnimatedContainer } from "./GridItemAnimatedContainer";
export { GridItemApplianceOrApplianceGroup } from "./GridItemApplianceOrApplianceGroup";
export { GridItemScene } from "./GridItemScene";
export { createScrollWatch, type ScrollWatch } from "./scrollWatch";
export { useGridCells } from "./useGridCells";
