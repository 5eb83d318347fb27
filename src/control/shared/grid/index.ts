export { AppliancesGridView } from "./AppliancesGridView";
export { GridItemAirCon, GridItemAppliance, GridItemLight } from "./tiles/applianceTiles";
export { DraggableGrid } from "./dragging/DraggableGrid";
export { GridItemAnimatedContainer } from "./dragging/GridItemAnimatedContainer";
export { GridItemScene } from "./tiles/GridItemScene";
export { createScrollWatch } from "./dragging/scrollWatch";
export { useGridCells } from "./useGridCells";
