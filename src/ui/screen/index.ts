export { ErrorBoundary } from "./ErrorBoundary";
export { column, Screen } from "./Screen";
export { ScreenPicture } from "./ScreenPicture";
export { Spinner } from "./Spinner";
