import * as ExpoCrypto from "expo-crypto";

import type { Random } from "./contract";

export type { Random };

export const random: Random = {
  // The module's getRandomBytes falls back on Math.random in development; getRandomValues never does.
  bytes: (count) => ExpoCrypto.getRandomValues(new Uint8Array(count)),
  uuid: () => ExpoCrypto.randomUUID().toLowerCase(),
};
