import { createServer } from "node:net";

import { stop } from "./run.mjs";

/** The simulated home and its cloud answer here. */
export const PORT = Number(process.env.PORT || 4600);

const isTaken = (port, host) =>
  new Promise((resolve) => {
    const server = createServer();
    server.on("error", ({ code }) => resolve(code === "EADDRINUSE"));
    server.listen(port, host, () => server.close(() => resolve(false)));
  });

/** Ends the program if another one has the port, so that nobody learns it after minutes of installing and building. */
export async function needPort(setting, port, host) {
  if (await isTaken(port, host)) stop(`Port ${port} is in use. Set ${setting} to another one.`);
}

export const needSimulatorPort = () => needPort("PORT", PORT, process.env.SIMULATOR_HOST ?? "127.0.0.1");
