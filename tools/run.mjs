import { spawn } from "node:child_process";
import { fileURLToPath } from "node:url";

export const root = fileURLToPath(new URL("..", import.meta.url));

/**
 * Our commands run in this environment, so that they ask no questions, send no telemetry and stay offline.
 * `.env` is skipped because it is for phones; the web application finds the simulator by itself.
 */
export const quiet = {
  ...process.env,
  CI: "1",
  EXPO_OFFLINE: "1",
  EXPO_NO_TELEMETRY: "1",
  EXPO_NO_DOTENV: "1",
  NO_COLOR: "1",
};

/** Runs a program to its end. The promise never rejects; a failure shows in the result. */
export function run(command, args, { env = quiet, show = false } = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, { cwd: root, env, stdio: ["ignore", "pipe", "pipe"] });
    let output = "";
    const keep = (stream) => (chunk) => {
      output += chunk;
      if (show) stream.write(chunk);
    };
    child.stdout.on("data", keep(process.stdout));
    child.stderr.on("data", keep(process.stderr));
    child.on("error", (error) => resolve({ ok: false, output: `${output}${error.message}\n` }));
    child.on("close", (code) => resolve({ ok: code === 0, output }));
  });
}

export const installed = (name) => `${root}node_modules/.bin/${name}`;

export function stop(sentence) {
  console.error(sentence);
  process.exit(1);
}
