import { AccessibilityInfo } from "react-native";

import { os } from "./device";
import { type Element, faults, isHost, ownTexts } from "./faults";

const STATES = ["busy", "checked", "disabled", "expanded", "selected"];

/** React Native hands these "aria-…" props on to the phone's own views, and drops all others without a word. */
const HANDED_ON: Record<string, string[] | undefined> = {
  View: [...STATES, "label", "valuetext"],
  Text: [...STATES, "label"],
  TextInput: [...STATES, "label"],
  Image: [...STATES, "label"],
};

/** These props say the same in the phone's own words. */
const IN_OTHER_WORDS: Record<string, (props: Element["props"]) => unknown> = {
  label: ({ accessibilityLabel }) => accessibilityLabel,
  pressed: ({ accessibilityState }) => accessibilityState?.selected,
};

const STATE_OF: Record<string, string> = {
  checkbox: "checked",
  radio: "checked",
  switch: "checked",
  tab: "selected",
};

/** A group has a name, but the reader's cursor only stops at what lies inside. */
const GROUPS = new Set(["group", "radiogroup", "tablist"]);

const typeOf = ({ type }: Element) => String(type);
const labelOf = ({ props }: Element): string | undefined => props["aria-label"] ?? props.accessibilityLabel;

const hostsIn = ({ children }: Element): Element[] =>
  children.flatMap((child: Element | string) =>
    typeof child === "string" ? [] : isHost(child) ? [child] : hostsIn(child),
  );

/** Without a label an element is called by the texts inside. The texts of a drawing aren't among them. */
const nameOf = (element: Element): string =>
  labelOf(element) ??
  [...(typeOf(element) === "Text" ? ownTexts(element) : []), ...hostsIn(element).map(nameOf)]
    .join(" ")
    .trim();

const isStop = (element: Element): boolean =>
  Boolean(element.props.accessible) || /^Text|Switch$/.test(typeOf(element));

const isInsideStop = ({ parent }: Element): boolean =>
  parent !== null && ((isHost(parent) && isStop(parent)) || isInsideStop(parent));

const oneLine = (text: string) => text.replace(/\s+/g, " ");

/** A browser's screen reader says these texts by itself. */
const outcomes = new Set<string>();

const isAnnounced = (text: string) =>
  jest
    .mocked(AccessibilityInfo.announceForAccessibility)
    .mock.calls.some(([said]) => oneLine(text).includes(oneLine(said)));

function* findSilence(element: Element): Generator<string> {
  const { props } = element;
  const type = typeOf(element);
  const name = nameOf(element);
  const role: string = props.role ?? props.accessibilityRole ?? type;
  for (const word of [...STATES, "label", "pressed", "valuetext"])
    if (
      props[`aria-${word}`] !== undefined &&
      !HANDED_ON[type]?.includes(word) &&
      IN_OTHER_WORDS[word]?.(props) === undefined
    )
      yield `its aria-${word} doesn't reach the phone`;

  if (isStop(element) && type !== "Text" && !name) yield "it has no name";
  if (os === "ios" && labelOf(element) && !GROUPS.has(role) && !isStop(element) && !isInsideStop(element))
    yield "an iPhone passes over what isn't accessible";

  const state = STATE_OF[role];
  if (state && type === "View" && (props[`aria-${state}`] ?? props.accessibilityState?.[state]) === undefined)
    yield `it isn't said whether it is ${state}`;
  if (role === "slider") yield "an iPhone can't adjust it";
  if (role === "adjustable" && !props["aria-valuetext"]) yield "an iPhone makes a percentage of its value";
  if (/^(status|alert)$/.test(role) && !props.accessible && name) outcomes.add(name);
}

/** On a busy machine the announcement comes late, so only the end of a test tells whether one is missing. */
export function findUnannounced(): string[] {
  const found = [...outcomes].filter((text) => !isAnnounced(text));
  outcomes.clear();
  return found.map((text) => `Nobody announces "${text}"`);
}

const rounds = new WeakMap<object, number>();

/** Looks for what a browser's screen reader says and a phone's doesn't. */
export function listen(element: Element): void {
  const { props } = element;
  // A modal's name is for browsers. The libraries' maps are no single control.
  if (props["aria-hidden"] || /Modal|Map/.test(typeOf(element))) return;
  const round = (rounds.get(props) ?? 0) + 1;
  rounds.set(props, round);
  // An element is judged when it is seen again, since what it announces comes after its first drawing.
  if (round !== 2) return;
  for (const fault of findSilence(element))
    faults.add(`${props.role ?? typeOf(element)} "${nameOf(element)}": ${fault}`);
}
