import type { Reducer } from "@reduxjs/toolkit";

import {
  type BleMacroState,
  type EchonetLiteSliceState,
  initialBleMacroState,
  initialEchonetLiteState,
  initialQrioState,
  initialZarovuRoruState,
  type QrioState,
  type ZarovuRoruState,
} from "@/store/rootState";

// Nothing is answered yet: the slices stay at their initial values.
export const echonetLiteReducer: Reducer<EchonetLiteSliceState> = (state = initialEchonetLiteState) => state;
export const zarovuRoruReducer: Reducer<ZarovuRoruState> = (state = initialZarovuRoruState) => state;
export const qrioReducer: Reducer<QrioState> = (state = initialQrioState) => state;
export const bleMacroReducer: Reducer<BleMacroState> = (state = initialBleMacroState) => state;
