export { ErrorBoundary } from "./ErrorBoundary";
export { Notice, NotLoaded, NotLoadedScreen } from "./Notice";
export { column, Fade, Screen, useListStyles } from "./Screen";
export { ScreenPicture } from "./ScreenPicture";
export { Spinner } from "./Spinner";
