import type { Reducer } from "@reduxjs/toolkit";

import {
  type EnergyAllState,
  type EnergyGraphUIState,
  initialEnergyAllState,
  initialEnergyGraphUIState,
} from "@/store/rootState";

export { updateEchonetliteStateWithExpire } from "./echonetliteExpiry";

// Nothing is answered yet: the slices stay at their initial values.
export const energyGraphUIReducer: Reducer<EnergyGraphUIState> = (state = initialEnergyGraphUIState) => state;
export const energyAllReducer: Reducer<EnergyAllState> = (state = initialEnergyAllState) => state;
