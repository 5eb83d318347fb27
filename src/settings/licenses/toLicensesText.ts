/**
 * Turns the collected licence blocks into one plain text: a header, then a paragraph and the full
 * notice for each block, with a ruled line between them. `toLicensesText` keeps the order of the
 * blocks it is given.
 */
interface LicenseBlock {
  /** The source is empty where the package doesn't name it. */
  packages: { name: string; source: string }[];
  notice: string;
}

const HEADER =
  "THE FOLLOWING SETS FORTH ATTRIBUTION NOTICES FOR THIRD PARTY SOFTWARE THAT MAY BE CONTAINED IN PORTIONS OF THE TAVELO PRODUCT.";
const SEPARATOR = "\n\n-----\n\n";

function describe({ packages, notice }: LicenseBlock): string {
  const names = packages.map(({ name }) => name);
  // The number of packages decides, not the number of sources: if one of two packages has a
  // source, its name must still say whose it is.
  const sources = packages
    .filter(({ source }) => source)
    .map(({ name, source }) => (names.length > 1 ? `${source} (${name})` : source));
  return [
    `The following software may be included in this product: ${names.join(", ")}.`,
    sources.length > 0 && `A copy of the source code may be downloaded from ${sources.join(", ")}.`,
    `This software contains the following license and notice below:\n\n${notice}`,
  ]
    .filter(Boolean)
    .join(" ");
}

export const toLicensesText = (blocks: LicenseBlock[]): string =>
  [HEADER, ...blocks.map(describe)].join(SEPARATOR);
