import { pathToFileURL } from "node:url";

import { startSimulator } from "./server";

export { startSimulator };

const DEFAULT_PORT = 4600;

async function main() {
  const port = Number(process.env.PORT || DEFAULT_PORT);
  const { link, close } = await startSimulator({
    port,
    host: process.env.SIMULATOR_HOST,
    bundler: Number(process.env.BUNDLER_PORT) || undefined,
  });
  console.log(link);
  for (const signal of ["SIGINT", "SIGTERM"] as const) process.once(signal, () => void close());
}

const isEntry = process.argv[1] !== undefined && import.meta.url === pathToFileURL(process.argv[1]).href;

if (isEntry) {
  main().catch((error: NodeJS.ErrnoException) => {
    const taken = error.code === "EADDRINUSE";
    console.error(taken ? "The port is in use. Set PORT to another one." : error);
    process.exitCode = 1;
  });
}
