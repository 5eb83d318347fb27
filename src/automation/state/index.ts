import type { Reducer } from "@reduxjs/toolkit";

import { type AutomationState, initialAutomationState } from "@/store/rootState";

// Nothing is answered yet: the slice stays at its initial value.
export const automationReducer: Reducer<AutomationState> = (state = initialAutomationState) => state;
