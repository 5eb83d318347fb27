import { buildWeb } from "./buildWeb.mjs";
import { install } from "./install.mjs";

await install();
await buildWeb();

// Vite loads the measurements, so that they can import the application's sources as the tests do.
const { createViteServer } = await import("vitest/node");
const vite = await createViteServer({
  configFile: "vitest.config.mts",
  server: { middlewareMode: true },
  appType: "custom",
  logLevel: "error",
});
try {
  await vite.ssrLoadModule("/bench/run.ts");
} finally {
  await vite.close();
}
