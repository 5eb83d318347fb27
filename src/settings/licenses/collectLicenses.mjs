// Writes licenses.json anew: run `node src/settings/licenses/collectLicenses.mjs` after a change of packages.
import { existsSync, readdirSync, readFileSync, writeFileSync } from "node:fs";

/**
 * Three levels up from this script lies the project's root. Resolving from the script's own
 * address makes the result independent of the folder it is run in.
 */
const root = new URL("../../../", import.meta.url);
const readJson = (path) => JSON.parse(readFileSync(new URL(path, root), "utf8"));

/** Folders of the packages that the application is made of, without those of one system alone. */
const folders = Object.entries(readJson("package-lock.json").packages)
  .filter(([path, { dev, optional, devOptional }]) => path && !dev && !optional && !devOptional)
  .map(([path]) => `${path}/`)
  .filter((path) => existsSync(new URL(path, root)));

function sourceOf({ repository, homepage }) {
  const address = (typeof repository === "string" ? repository : repository?.url) ?? homepage ?? "";
  // Packages write "git@…:owner/name.git", "github:owner/name" or "owner/name"; people open pages.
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
  // Without any text in such files, the manifest's licence name has to do, whether it is a string
  // or the older object with a `type`.
  return texts.join("\n\n") || (license?.type ?? license ?? "");
}

/** Notice → package name → source. */
const blocks = new Map();
// Packages share a block when their notices are equal to the letter, which is why line ends and
// outer blanks are evened out beforehand. A package installed twice under one name with the same
// notice is listed once.
for (const folder of folders) {
  const manifest = readJson(`${folder}package.json`);
  const notice = noticeOf(folder, manifest);
  if (!blocks.has(notice)) blocks.set(notice, new Map());
  blocks.get(notice).set(manifest.name, sourceOf(manifest));
}

const byName = (one, other) => (one.name < other.name ? -1 : 1);
/**
 * The packages are sorted within each block first, because the blocks are then ordered by their
 * first package. The fixed order keeps the differences small when the file is written anew.
 */
const licenses = [...blocks]
  .map(([notice, packages]) => ({
    packages: [...packages].map(([name, source]) => ({ name, source })).toSorted(byName),
    notice,
  }))
  .toSorted((one, other) => byName(one.packages[0], other.packages[0]));

writeFileSync(new URL("licenses.json", import.meta.url), `${JSON.stringify(licenses, null, 2)}\n`);
