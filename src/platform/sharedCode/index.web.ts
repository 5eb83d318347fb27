// The toolkit sets the loader that is extended here.
import "expo";

type LoadBundle = (path: string) => Promise<void>;

const bundler = globalThis as unknown as { __loadBundleAsync?: LoadBundle };
const sharedCode = globalThis.document?.querySelector<HTMLLinkElement>("link#shared-code");

/**
 * What several screens share stands in a file of its own. The bundler would have the page wait for it at the start;
 * our build leaves it out there, and the first screen that is loaded on demand brings it along.
 */
if (bundler.__loadBundleAsync && sharedCode) {
  const load = bundler.__loadBundleAsync;
  bundler.__loadBundleAsync = async (path) => {
    // The Japanese texts come before the first tile and need no other code.
    const isText = path.includes("/japanese-");
    await Promise.all([load(path), isText || load(new URL(sharedCode.href).pathname)]);
  };
}
