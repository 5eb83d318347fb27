import { requireOptionalNativeModule } from "expo";

import type { MyNativeHttpsClientModule } from "./contract";

export type { MyNativeHttpsClientModule };

export const hubHttps =
  requireOptionalNativeModule<MyNativeHttpsClientModule>("MyNativeHttpsClientModule") ?? undefined;
