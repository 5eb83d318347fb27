export { HorizontalScrollView, type HorizontalScrollViewHandle } from "./HorizontalScrollView";
