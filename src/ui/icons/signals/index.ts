export { convertToSignalIconName } from "@/model/iconKeys";

export { isServiceCorresponded, SignalIconService } from "./correspondence";
export { getSignalIcon, newSignalIcon, SignalIcons, type SignalIcon } from "./signalIcons";
export { LightIconView, SignalIconView, TVIconView } from "./signalIconViews";
