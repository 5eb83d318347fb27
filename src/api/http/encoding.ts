export type FormValue = string | number | boolean | null | undefined | readonly FormValue[] | FormRecord;
export interface FormRecord {
  readonly [name: string]: FormValue;
}

/** The cloud's parser is strict, so everything but RFC 3986's unreserved characters is escaped. */
export function encodeText(text: string): string {
  // Half an emoji, left by a length limit, would make encodeURIComponent throw.
  return encodeURIComponent(text.replace(/[\uD800-\uDFFF]/gu, "\uFFFD")).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );
}

function encodeField(name: string, value: FormValue): string[] {
  if (value === undefined) return [];
  if (value !== null && typeof value === "object") {
    return Object.entries(value).flatMap(([key, item]) => encodeField(`${name}[${key}]`, item));
  }
  return [`${encodeText(name)}=${encodeText(String(value ?? ""))}`];
}

/** Absent fields are left out; null stays as an empty value. */
export function encodeForm(record: FormRecord): string {
  return Object.entries(record)
    .flatMap(([name, value]) => encodeField(name, value))
    .join("&");
}

/** A caller may pass an identifier, or a record that has one. */
export type Id = string | number | { readonly id?: string };

const PLACEHOLDER = /\{\+?\w+\}/g;

export const countPlaceholders = (template: string): number => template.match(PLACEHOLDER)?.length ?? 0;

/**
 * Fills "/1/homes/{home}" with one encoded segment for each identifier, and "{+cursor}" with a text as it stands.
 * An empty identifier, "." or ".." would lead to another operation, so these are refused.
 */
export function fillPath(template: string, ids: readonly Id[]): string {
  let next = 0;
  return template.replace(PLACEHOLDER, (placeholder) => {
    const given = ids[next++];
    const id = String((typeof given === "object" ? given.id : given) ?? "");
    if (placeholder.startsWith("{+")) return id;
    if (["", ".", ".."].includes(id)) throw new Error(`${template}: no identifier for ${placeholder}`);
    return encodeText(id);
  });
}
