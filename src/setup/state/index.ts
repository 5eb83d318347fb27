import type { Reducer } from "@reduxjs/toolkit";

import { type FotaState, initialFotaState, initialSetupState, type SetupState } from "@/store/rootState";

// Nothing is answered yet: the slices stay at their initial values.
export const setupReducer: Reducer<SetupState> = (state = initialSetupState) => state;
export const fotaReducer: Reducer<FotaState> = (state = initialFotaState) => state;
