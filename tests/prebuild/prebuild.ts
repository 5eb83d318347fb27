import { execFile } from "node:child_process";
import { copyFileSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { promisify } from "node:util";

export const root = fileURLToPath(new URL("../..", import.meta.url));

/** Makes the projects for Android and iOS in a temporary folder, with these settings and none of this machine's. */
export async function prebuild(settings: Record<string, string> = {}, files: Record<string, string> = {}) {
  const folder = mkdtempSync(join(tmpdir(), "prebuild-"));
  const remove = () => rmSync(folder, { recursive: true, force: true });
  for (const name of ["app.config.ts", "package.json"]) copyFileSync(join(root, name), join(folder, name));
  for (const name of ["src", "modules", "node_modules"]) symlinkSync(join(root, name), join(folder, name));
  for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text);

  const { PATH, HOME } = process.env;
  await promisify(execFile)(join(root, "node_modules/.bin/expo"), ["prebuild", "--no-install"], {
    cwd: folder,
    env: {
      PATH,
      HOME,
      NODE_ENV: "production",
      CI: "1",
      EXPO_OFFLINE: "1",
      EXPO_NO_TELEMETRY: "1",
      ...settings,
    },
  }).catch((error: unknown) => {
    remove();
    throw error;
  });
  return { read: (path: string) => readFileSync(join(folder, path), "utf8"), remove };
}

/** Lists the native libraries as Gradle and CocoaPods learn of them. */
export async function autolink(
  command: "resolve" | "react-native-config",
  platform: string,
): Promise<unknown> {
  const run = ["-e", 'require("expo/bin/autolinking")', "expo-modules-autolinking", command];
  const { stdout } = await promisify(execFile)(process.execPath, [...run, "--json", "--platform", platform], {
    cwd: root,
    maxBuffer: 10_000_000,
  });
  return JSON.parse(stdout);
}

export type Projects = Awaited<ReturnType<typeof prebuild>>;

const all = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, found]) => found!);

/** Reads the strings under a key of a property list, whether it holds one or an array. */
export function valuesOf(list: string, key: string): string[] {
  const [, value = ""] =
    new RegExp(`<key>${key}</key>\\s*(<array>.*?</array>|<string>.*?</string>)`, "s").exec(list) ?? [];
  return all(value, /<string>(.*?)<\/string>/g);
}

export const usageKeys = (list: string) => all(list, /<key>(\w+UsageDescription)<\/key>/g);

/** A manifest asks for some permissions, and removes others that the libraries' manifests ask for. */
export const permissionsOf = (manifest: string) => ({
  asked: all(manifest, /<uses-permission android:name="[\w.]+\.(\w+)"(?! tools:node="remove")/g),
  removed: all(manifest, /<uses-permission android:name="[\w.]+\.(\w+)" tools:node="remove"/g),
});
