/** Test builds carry a note in parentheses behind their number, which nobody needs to read. */
export const getAppVersionNumberOnly = (version: string): string =>
  /(\d+(?:\.\d+)+)\(.*\)/.exec(version)?.[1] ?? version;
