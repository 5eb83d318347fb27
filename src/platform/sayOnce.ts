const said = new Set<string>();

/** Logs a fact that stays true while the process lives, such as a key that the build lacks, only once. */
export function sayOnce(sentence: string): void {
  if (!said.has(sentence)) console.info(sentence);
  said.add(sentence);
}
