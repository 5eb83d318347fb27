import "@/platform/sharedCode";

import { lazy, Suspense } from "react";

import { App } from "./App";

const asksForGallery = () => new URLSearchParams(globalThis.location?.search).has("gallery");

/** All controls on one page, at `?gallery` while developing; a release knows nothing of it. */
const Gallery =
  __DEV__ && asksForGallery()
    ? lazy(async () => ({ default: (await import("@/ui/gallery/GalleryScreen")).GalleryScreen }))
    : undefined;

export function Root() {
  if (!Gallery) return <App />;
  return (
    <Suspense>
      <Gallery />
    </Suspense>
  );
}
