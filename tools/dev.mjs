import { spawn } from "node:child_process";

import { install } from "./install.mjs";
import { needPort, needSimulatorPort } from "./ports.mjs";
import { installed, root } from "./run.mjs";

const PORT = process.env.BUNDLER_PORT ?? "8081";

await needSimulatorPort();
await needPort("BUNDLER_PORT", Number(PORT));
await install();

const env = {
  ...process.env,
  BUNDLER_PORT: PORT,
  EXPO_OFFLINE: "1",
  EXPO_NO_TELEMETRY: "1",
  EXPO_NO_DOTENV: "1",
};
const programs = [
  spawn(installed("expo"), ["start", "--port", PORT], { cwd: root, env, stdio: "inherit" }),
  spawn(process.execPath, ["--import", "tsx", "simulator/main.ts"], { cwd: root, env, stdio: "inherit" }),
];

// The bundler and the simulator are useless without each other, so they end together.
const end = () => programs.forEach((program) => program.kill());
for (const program of programs) program.on("exit", end);
process.on("SIGINT", end);
process.on("SIGTERM", end);

// npm dies of a SIGTERM without passing it on.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && end(), 500).unref();
