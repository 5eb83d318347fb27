import { echonetLiteReducer } from "@/appliance_control/state";
import { createRootReducer, stillFeatures } from "@/store/rootReducer";
import { createTestStore } from "@/store/testing";

import { energyGraphUIReducer } from "./graph/reducer";
import { energyAllReducer } from "./home/reducer";

/** A store for tests in which the slices of energy answer their actions. */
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
