import { spawn } from "node:child_process";

import { buildWeb } from "./buildWeb.mjs";
import { install } from "./install.mjs";
import { root } from "./run.mjs";

await install();
await buildWeb();

const simulator = spawn(process.execPath, ["--import", "tsx", "simulator/main.ts"], {
  cwd: root,
  stdio: "inherit",
});
// Ctrl-C reaches the simulator as well; this waits for it, so that the port is free when the prompt is back.
process.on("SIGINT", () => {});
process.on("SIGTERM", () => simulator.kill());
simulator.on("exit", (code) => process.exit(code ?? 0));
