/*
 * Starts the simulator on its port, prints its link and closes it on SIGINT or SIGTERM, but only
 * when run as the program itself; an import just gets startSimulator.
 */
import { pathToFileURL } from "node:url";

import { needSimulatorPort, PORT } from "../tools/ports.mjs";
import { startSimulator } from "./server";

export { startSimulator };

async function main() {
  await needSimulatorPort();
  const { link, close } = await startSimulator({
    port: PORT,
    host: process.env.SIMULATOR_HOST,
    bundler: Number(process.env.BUNDLER_PORT) || undefined,
  });
  console.log(link);
  for (const signal of ["SIGINT", "SIGTERM"] as const) process.once(signal, () => void close());
}

const isEntry = process.argv[1] !== undefined && import.meta.url === pathToFileURL(process.argv[1]).href;

if (isEntry) {
  main().catch((error: unknown) => {
    console.error(error);
    process.exitCode = 1;
  });
}
