import { client } from "@/api/client";
import { settings } from "@/api/settings";
import { crashReporter } from "@/platform/crashReporter";
import { storage } from "@/platform/storage";

import { createAppStore } from "./createAppStore";
import { createSecureStorage } from "./persistence/createSecureStorage";
import { whenIdle } from "./persistence/whenIdle";
import type { FeatureReducers } from "./rootReducer";

const app = createAppStore({
  persistence: {
    storage,
    secureStorage: createSecureStorage({ service: settings.secureStoreService }),
    captureException: (error) => crashReporter.captureException(error),
    setAccessToken: client.SetAccessToken,
    whenIdle,
  },
});

export const { store, persistor } = app;

export type { FeatureReducers };

/** Takes the features' reducers and begins to read the stored state. It is called once, before any view renders. */
export function configureStore(features: FeatureReducers) {
  void app.start(features);
  return { store, persistor };
}
