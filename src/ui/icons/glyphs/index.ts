import { useSyncExternalStore } from "react";

import type { IconName } from "@/model/iconNames";
import { fetchAhead } from "@/ui/utils/fetchAhead";

import { appliances } from "./appliances";
import { devices } from "./devices";
import { firstPage } from "./firstPage";

export const GRID = 24;

type Drawing = string | (() => string);

export const firstGlyphs = { ...appliances, ...devices, ...firstPage };
const glyphs = new Map<string, Drawing>(Object.entries(firstGlyphs));

/** Returns the outline to fill, on a square of `GRID` units. It is computed on first use. */
function glyphPath(name: IconName): string | undefined {
  const drawing = glyphs.get(name);
  if (typeof drawing !== "function") return drawing;
  const path = drawing();
  glyphs.set(name, path);
  return path;
}

async function fetchOthers() {
  const { others } = await import("./others");
  for (const [name, drawing] of Object.entries(others)) glyphs.set(name, drawing);
}

fetchAhead(fetchOthers);

/**
 * A glyph that the first screen doesn't need is loaded on demand, so its outline may arrive a moment later.
 */
export function useGlyph(name?: IconName): string | undefined {
  const waitForGlyph = (redraw: () => void) => {
    if (name && !glyphs.has(name)) fetchOthers().then(redraw, () => {});
    return () => {};
  };
  return useSyncExternalStore(waitForGlyph, () => name && glyphPath(name));
}
