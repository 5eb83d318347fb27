export { ControlLightProjectorView } from "./ControlLightProjectorView";
export { ControlLightView } from "./ControlLightView";
export { ControlTVView } from "./ControlTVView";
export { RemotePage, SignalsPage } from "./pages";
export { SignalEmptyView } from "./SignalEmptyView";
export { type ApplianceWithSignals, SignalsGridView } from "./SignalsGridView";
