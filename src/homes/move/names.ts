import { i18n } from "@/i18n";

export const quoted = (name: string): string => i18n.t("“{{name}}”", { name });

/** The result reads like: “Living”, “Bedroom” and “Study”. */
export function listHubs(names: string[]): string {
  const all = names.map(quoted);
  const last = all.pop();
  if (last === undefined) return "Ovra";
  return all.length === 0 ? last : all.join(i18n.t(", ")) + i18n.t(" and ") + last;
}
