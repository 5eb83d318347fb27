import "@/platform/mouseStrips";
import { lazyView } from "@/ui/stack/lazyStack";

import { App } from "./App";

const asksForGallery = () => new URLSearchParams(globalThis.location?.search).has("gallery");

/** In development, `?gallery` shows all controls on one page. Release builds leave the gallery out. */
const Gallery =
  __DEV__ && asksForGallery()
    ? lazyView(async () => (await import("@/ui/gallery/GalleryScreen")).GalleryScreen)
    : undefined;

export const Root = () => (Gallery ? <Gallery /> : <App />);
