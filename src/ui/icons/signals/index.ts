export { SignalIconService } from "./correspondence";
export { getSignalIcon, SignalIcons, type SignalIcon } from "./signalIcons";
export { LightIconView, SignalIconView, TVIconView } from "./signalIconViews";
