interface Observation {
  homeId: string | undefined;
  count: number;
  /** The home's first air conditioner has come, and the user hasn't been told yet. */
  isPending: boolean;
}

export const FIRST_OBSERVATION: Observation = { homeId: undefined, count: -1, isPending: false };

export const observe = (last: Observation, homeId: string | undefined, count: number): Observation => ({
  homeId,
  count,
  isPending: last.homeId === homeId && (last.isPending || (last.count === 0 && count === 1)),
});
