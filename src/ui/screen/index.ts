export { ErrorBoundary } from "./ErrorBoundary";
export { Notice, NotLoaded, NotLoadedScreen } from "./Notice";
export { column, Fade, Screen } from "./Screen";
export { ScreenPicture } from "./ScreenPicture";
export { Spinner } from "./Spinner";
