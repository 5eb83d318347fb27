// Expo installs the bundle loader that this file wraps.
import "expo";

type LoadBundle = (path: string) => Promise<void>;

const bundler = globalThis as unknown as { __loadBundleAsync?: LoadBundle };
const sharedCode = globalThis.document?.querySelector<HTMLLinkElement>("link#shared-code");

/** Lets the browser fetch a script without running it. */
const preload = (path: string) =>
  document.head.append(
    Object.assign(document.createElement("link"), { rel: "preload", as: "script", href: path }),
  );

/**
 * Code that several screens share is in a bundle of its own. Metro would load it at start-up, but our build
 * defers it, and this loader fetches it before the first screen that is loaded on demand.
 */
if (bundler.__loadBundleAsync && sharedCode) {
  const loadOnce = bundler.__loadBundleAsync;
  // Nobody asks again for the Japanese texts, so a lost file gets a second try.
  const load: LoadBundle = (path) => loadOnce(path).catch(() => loadOnce(path));
  let hasSharedCode = false;
  bundler.__loadBundleAsync = async (path) => {
    // The Japanese texts come before the first tile and need no other code.
    if (!hasSharedCode && !path.includes("/japanese-")) {
      preload(path);
      // A screen that runs without the shared code stays broken, because Metro keeps a module's first error.
      await load(new URL(sharedCode.href).pathname);
      hasSharedCode = true;
    }
    await load(path);
  };
}
