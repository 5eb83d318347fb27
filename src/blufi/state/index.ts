import type { Reducer } from "@reduxjs/toolkit";

import { type BlufiState, initialBlufiState } from "@/store/rootState";

// Nothing is answered yet: the slice stays at its initial value.
export const blufiReducer: Reducer<BlufiState> = (state = initialBlufiState) => state;
