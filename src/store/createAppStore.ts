import { configureStore, Tuple } from "@reduxjs/toolkit";

import { createPersistence, type PersistenceOptions } from "./persistence/createPersistence";
import { createRootReducer, type FeatureReducers, stillFeatures } from "./rootReducer";
import { type Services, services as currentServices } from "./services";
import { thunks } from "./thunks";

interface StoreOptions {
  persistence: PersistenceOptions;
  services?: () => Services;
}

export function createAppStore({ persistence: options, services = currentServices }: StoreOptions) {
  const { middleware, persistor, restore } = createPersistence(options);
  const store = configureStore({
    reducer: createRootReducer(stillFeatures),
    middleware: () => new Tuple(thunks(services), middleware),
    // The developer tools' log would show what the user types into forms, passwords included.
    devTools: false,
  });

  return {
    store,
    persistor,
    /** Completes when the stored records are in place. */
    start(features: FeatureReducers): Promise<void> {
      store.replaceReducer(createRootReducer(features));
      return restore(store.dispatch);
    },
  };
}
