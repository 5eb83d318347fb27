export { AppliancesGridView } from "./AppliancesGridView";
export {
  GridItemAirCon,
  GridItemAppliance,
  GridItemBatteryAppliance,
  GridItemInstantaneousWaterHeater,
  GridItemLight,
  GridItemNonOperativeAppliance,
} from "./tiles/applianceTiles";
export { cardStyles } from "./cardStyles";
export { DraggableGrid } from "./dragging/DraggableGrid";
export { GridAddButton } from "./tiles/GridAddButton";
export { GridItemAnimatedContainer } from "./dragging/GridItemAnimatedContainer";
export { GridItemApplianceOrApplianceGroup } from "./tiles/GridItemApplianceOrApplianceGroup";
export { GridItemScene } from "./tiles/GridItemScene";
export { createScrollWatch, type ScrollWatch } from "./dragging/scrollWatch";
export { useGridCells } from "./useGridCells";
