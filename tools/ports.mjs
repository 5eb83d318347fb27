import { createServer } from "node:net";

import { stop } from "./run.mjs";

/** The simulated home and its cloud answer here. */
export const PORT = Number(process.env.PORT || 4600);

/** Resolves with the error of a program that would answer there, or with nothing. */
const tryPort = (port, host) =>
  new Promise((resolve) => {
    const server = createServer();
    server.on("error", resolve);
    server.listen(port, host, () => server.close(() => resolve()));
  });

/** Ends the program if it can't have the port, so that nobody learns it after minutes of installing and building. */
export async function needPort(setting, port, host) {
  const error = await tryPort(port, host);
  // Browsers look for "localhost" at this address first. Not every computer has it.
  const other = await tryPort(port, "::1");
  if ([error?.code, other?.code].includes("EADDRINUSE"))
    stop(`Port ${port} is in use. Set ${setting} to another one.`);
  if (error) stop(error.message);
}

export const needSimulatorPort = () => needPort("PORT", PORT, process.env.SIMULATOR_HOST ?? "127.0.0.1");
