// Expo installs the bundle loader that this file wraps.
import "expo";

type LoadBundle = (path: string) => Promise<void>;

const bundler = globalThis as unknown as { __loadBundleAsync?: LoadBundle };
const sharedCode = globalThis.document?.querySelector<HTMLLinkElement>("link#shared-code");

/**
 * Code that several screens share is in a bundle of its own. Metro would load it at start-up, but our build
 * defers it, and this loader fetches it together with the first screen that is loaded on demand.
 */
if (bundler.__loadBundleAsync && sharedCode) {
  const load = bundler.__loadBundleAsync;
  bundler.__loadBundleAsync = async (path) => {
    // The Japanese texts come before the first tile and need no other code.
    const isText = path.includes("/japanese-");
    await Promise.all([load(path), isText || load(new URL(sharedCode.href).pathname)]);
  };
}
