import * as Location from "expo-location";

import type { Position } from "./contract";

export type { Place } from "./contract";

/** Indoors the phone may search for ever while the user waits at a spinner. */
const TIME_LIMIT = 20_000;

export const position: Position = {
  current: () =>
    new Promise((resolve, reject) => {
      const timer = setTimeout(() => reject(new Error("The phone did not find its position")), TIME_LIMIT);
      void Location.getCurrentPositionAsync()
        .then(({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }), reject)
        .finally(() => clearTimeout(timer));
    }),
};
