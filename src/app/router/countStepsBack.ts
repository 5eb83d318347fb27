interface RouteState {
  type?: string;
  index?: number;
  routes: { state?: RouteState }[];
}

/** Counts how many times "back" closes something. From any tab it leads to the first one. */
export function countStepsBack(state: RouteState | undefined): number {
  if (!state) return 0;
  const { type, routes, index = routes.length - 1 } = state;
  return (type === "tab" ? Math.min(index, 1) : index) + countStepsBack(routes[index]?.state);
}
