import "@/platform/mouseStrips";

import { lazyView } from "@/ui/stack/lazyStack";

import { App } from "./App";

const asksForGallery = () => new URLSearchParams(globalThis.location?.search).has("gallery");

/** All controls on one page, at `?gallery` while developing; a release knows nothing of it. */
const Gallery =
  __DEV__ && asksForGallery()
    ? lazyView(async () => (await import("@/ui/gallery/GalleryScreen")).GalleryScreen)
    : undefined;

export const Root = () => (Gallery ? <Gallery /> : <App />);
