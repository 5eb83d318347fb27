export { DraggableGridLayout } from "./DraggableGridLayout";
