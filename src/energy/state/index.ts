export { updateEchonetliteStateWithExpire } from "./echonetliteExpiry";
export { energyGraphUIFetch, energyGraphUIReset } from "./graph/fetching";
export { energyGraphUIReducer } from "./graph/reducer";
export { fetchTodaysHomeEnergy } from "./home/fetching";
export { energyAllReducer } from "./home/reducer";
export { selectTodaysSummary } from "./home/selectors";
