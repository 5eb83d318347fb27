const toQuery = (values: Map<string, string[]>): string =>
  [...values]
    .flatMap(([name, all]) => all.map((value) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`))
    .join("&");

function parse(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/** Adds the parameters of `query`; those that the address has itself keep their values. */
export function mergeSearchParams(address: string, query: string): string {
  const url = parse(address);
  // This runs during render with whatever the cloud has sent, so a broken address must not throw.
  if (!url) return address;
  const merged = new Map<string, string[]>();
  for (const parameters of [new URLSearchParams(query), new URLSearchParams(url.search)])
    for (const name of parameters.keys()) merged.set(name, parameters.getAll(name));
  url.search = toQuery(merged);
  return url.href;
}

export const addQueryParams = (address: string | undefined, parameters: Record<string, string>): string =>
  address ? mergeSearchParams(address, new URLSearchParams(parameters).toString()) : "";
