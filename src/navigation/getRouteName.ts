interface RouteState {
  index?: number;
  routes: { name: string; state?: RouteState }[];
}

/**
 * Returns the name of the deepest focused route. A state that has not been rendered yet has no index, so its
 * last route counts.
 */
export function getRouteName(state: RouteState | undefined): string | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route?.state ? (getRouteName(route.state) ?? route.name) : route?.name;
}
