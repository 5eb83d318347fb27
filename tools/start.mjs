import { spawn } from "node:child_process";

import { buildWeb } from "./buildWeb.mjs";
import { install } from "./install.mjs";
import { needSimulatorPort } from "./ports.mjs";
import { root } from "./run.mjs";

await needSimulatorPort();
await install();
await buildWeb();

const simulator = spawn(process.execPath, ["--import", "tsx", "simulator/main.ts"], {
  cwd: root,
  stdio: "inherit",
});
// This waits for the simulator's end, so that the port is free when the prompt is back.
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => simulator.kill(signal));
simulator.on("exit", (code) => process.exit(code ?? 0));

// npm dies of a SIGTERM without passing it on.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && simulator.kill(), 500).unref();
