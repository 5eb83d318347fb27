import type { Reducer } from "@reduxjs/toolkit";

import { type AddApplianceState, initialAddApplianceState } from "@/store/rootState";

// Nothing is answered yet: the slice stays at its initial value.
export const addApplianceReducer: Reducer<AddApplianceState> = (state = initialAddApplianceState) => state;
