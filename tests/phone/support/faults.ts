import type { screen } from "@testing-library/react-native";

export type Element = typeof screen.root;

/** A test fails if this set holds anything at its end. */
export const faults = new Set<string>();

const ROLES = new Set(
  `alert alertdialog application article banner button cell checkbox columnheader combobox complementary
  contentinfo definition dialog directory document feed figure form grid group heading img link list listitem log
  main marquee math menu menubar menuitem meter navigation none note option presentation progressbar radio
  radiogroup region row rowgroup rowheader scrollbar searchbox separator slider spinbutton status summary switch
  tab table tablist tabpanel term timer toolbar tooltip tree treegrid treeitem`.split(/\s+/),
);

export const isHost = ({ type }: Element) => typeof type === "string";

/** Collects the texts that stand in this very element, not in the host elements below it. */
export const ownTexts = ({ children }: Element): string[] =>
  children.flatMap((child: Element | string) =>
    typeof child === "string" ? [child] : isHost(child) ? [] : ownTexts(child),
  );

/** Looks for mistakes that a phone throws on or silently drops, but that the test renderer accepts. */
export function inspect(element: Element): void {
  const { role, source } = element.props;
  const type = String(element.type);
  if (!/Text|TSpan/.test(type))
    for (const text of ownTexts(element)) faults.add(`"${text}" stands outside a text element`);
  if (role && !ROLES.has(role)) faults.add(`A phone doesn't know the role "${role}"`);
  if (type === "Image" && /\.svg\b/.test(source?.uri ?? ""))
    faults.add(`Only RemoteImage shows ${source.uri} on a phone`);
}
