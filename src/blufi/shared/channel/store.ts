import type { AppDispatch, RootState } from "@/store/rootState";

/** The channel uses only this much of the store. */
export interface ChannelStore {
  dispatch: AppDispatch;
  getState: () => RootState;
  subscribe: (listener: () => void) => () => void;
}
