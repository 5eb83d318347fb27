import { i18n, type TextKey, withRemark } from "@/i18n";
import { capitalize } from "@/ui/utils";

const WORDS = new Map<string, TextKey>([
  ["auto", "Auto"],
  ["swing", "Swing"],
  ["still", "Still"],
]);

/** These words name the first and the last of the numbered positions. */
const ENDS = { dir: ["Top", "Bottom"], dirh: ["Left", "Right"] } as const;

export function formatAndCapitalizeText(value: string): string {
  const word = WORDS.get(value);
  return capitalize(word ? i18n.t(word) : value);
}

/** With two or more positions the ends are named: "1 (Top)", "2", "3 (Bottom)". */
export function formatNumberAndCapitalizeText(value: string, type: "dir" | "dirh", values: string[]): string {
  const positions = values.filter(Number);
  const label = formatAndCapitalizeText(value);
  const end = [positions[0], positions.at(-1)].indexOf(value);
  const word = ENDS[type][end];
  return positions.length > 1 && word ? withRemark(label, i18n.t(word)) : label;
}
