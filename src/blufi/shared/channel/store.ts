import type { AppDispatch, RootState } from "@/store/rootState";

/** As much of the store as the channel uses. */
export interface ChannelStore {
  dispatch: AppDispatch;
  getState: () => RootState;
  subscribe: (listener: () => void) => () => void;
}
