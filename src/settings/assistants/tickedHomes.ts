/** The user's last word on each home that they have tapped, in the order of the taps. */
export type Ticks = ReadonlyMap<string, boolean>;

export const withTick = (ticks: Ticks, id: string, isTicked: boolean): Ticks =>
  new Map([...ticks].filter(([other]) => other !== id)).set(id, isTicked);

/** A home that is unticked and ticked again comes last, like one that is new. */
export const tickedHomes = (linked: readonly { id: string }[], ticks: Ticks): string[] => [
  ...linked.map(({ id }) => id).filter((id) => !ticks.has(id)),
  ...[...ticks.keys()].filter((id) => ticks.get(id)),
];
