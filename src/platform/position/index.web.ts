import { given, perform } from "../recorder";
import type { Place, Position } from "./contract";
import { simulatedPlace } from "./place.web";

export type { Place };

/** The page never asks for the browser's position, but takes it where the user has allowed that. */
async function browserPlace(): Promise<Place | undefined> {
  const permission = await navigator.permissions?.query({ name: "geolocation" });
  if (permission?.state !== "granted") return undefined;
  return new Promise((resolve) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      () => resolve(undefined),
      { timeout: 3000 },
    ),
  );
}

export const position: Position = {
  async current() {
    await perform("position", "current");
    return given("position") ?? (await browserPlace()) ?? simulatedPlace();
  },
};
