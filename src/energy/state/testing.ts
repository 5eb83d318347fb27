import { echonetLiteReducer } from "@/appliance_control/state";
import { createRootReducer, stillFeatures } from "@/store/rootReducer";
import { createTestStore } from "@/store/testing";

import { energyGraphUIReducer } from "./graph/reducer";
import { energyAllReducer } from "./home/reducer";

/** The test store runs the real reducers of the energy slices. */
export async function createEnergyStore() {
  const { store, start } = createTestStore({ now: () => new Date() });
  await start();
  store.replaceReducer(
    createRootReducer({
      ...stillFeatures,
      echonetLite: echonetLiteReducer,
      energyAll: energyAllReducer,
      energyGraphUI: energyGraphUIReducer,
    }),
  );
  return store;
}
