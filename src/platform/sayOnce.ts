const said = new Set<string>();

/** For what stays true as long as the process lives, such as a key that the build lacks. */
export function sayOnce(sentence: string): void {
  if (!said.has(sentence)) console.info(sentence);
  said.add(sentence);
}
