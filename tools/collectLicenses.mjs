import { existsSync, readdirSync, readFileSync, writeFileSync } from "node:fs";

const root = new URL("../", import.meta.url);
const file = new URL("src/settings/licenses/licenses.json", root);
const readJson = (path) => JSON.parse(readFileSync(new URL(path, root), "utf8"));

function sourceOf({ repository, homepage }) {
  const address = (typeof repository === "string" ? repository : repository?.url) ?? homepage ?? "";
  // Packages write "git@…:owner/name.git", "github:owner/name" or "owner/name", but the user needs a web
  // address.
  const [, repositoryName] =
    /^(?:github:|.*github\.com[:/])?([\w.-]+\/[\w.-]+?)(?:\.git)?(?:[/#].*)?$/.exec(address) ?? [];
  return repositoryName ? `https://github.com/${repositoryName}` : address.replace(/^git\+/, "");
}

function noticeOf(folder, { license }) {
  const texts = readdirSync(new URL(folder, root), { withFileTypes: true })
    .filter((entry) => entry.isFile() && /^(licen[cs]e|copying|notice)(\.(md|txt))?$/i.test(entry.name))
    .map(({ name }) =>
      readFileSync(new URL(folder + name, root), "utf8")
        .replaceAll("\r\n", "\n")
        .trim(),
    );
  return texts.join("\n\n") || (license?.type ?? license ?? "");
}

/** Lists the application's runtime packages, leaving out optional ones, which differ between systems. */
const installedFolders = () =>
  Object.entries(readJson("package-lock.json").packages)
    .filter(([path, { dev, optional, devOptional }]) => path && !dev && !optional && !devOptional)
    .map(([path]) => `${path}/`)
    .filter((path) => existsSync(new URL(path, root)));

const byName = (one, other) => (one.name < other.name ? -1 : 1);

/**
 * Writes the notices that the licence screen shows. The file depends on what is installed, so it is not
 * committed.
 */
export function collectLicenses() {
  const packagesOf = new Map();
  for (const folder of installedFolders()) {
    const manifest = readJson(`${folder}package.json`);
    const notice = noticeOf(folder, manifest);
    if (!packagesOf.has(notice)) packagesOf.set(notice, new Map());
    packagesOf.get(notice).set(manifest.name, sourceOf(manifest));
  }
  const licenses = [...packagesOf]
    .map(([notice, packages]) => ({
      packages: [...packages].map(([name, source]) => ({ name, source })).toSorted(byName),
      notice,
    }))
    .toSorted((one, other) => byName(one.packages[0], other.packages[0]));
  writeFileSync(file, JSON.stringify(licenses));
}

/** The installation writes the file, but packages can also come from a cache, and `git clean` removes it. */
export function provideLicenses() {
  if (!existsSync(file)) collectLicenses();
}
