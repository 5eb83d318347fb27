/*
 * Keeps the code that starts the application. The browser empties its own cache when it likes, and would then fetch
 * and compile everything anew; what is kept here it has already compiled. The page itself always comes from the
 * network, and it names its files in this script's address: a new build has a new keeper.
 */
const files = decodeURIComponent(location.search.slice(1)).split(",");
const kept = caches.open("code");

async function forgetOthers() {
  const cache = await kept;
  for (const request of await cache.keys())
    if (!files.includes(new URL(request.url).pathname)) await cache.delete(request);
}

addEventListener("install", (event) => {
  // Where the browser knows no routes, each request would have to wake this script first: that takes longer.
  if (!event.addRoutes) return;
  event.addRoutes({
    condition: { urlPattern: new URLPattern({ pathname: "/_expo/static/js/*" }) },
    source: { cacheName: "code" },
  });
  event.waitUntil(kept.then((cache) => cache.addAll(files)));
  skipWaiting();
});

addEventListener("activate", (event) => event.waitUntil(forgetOthers()));
