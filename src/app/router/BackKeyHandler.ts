import { CommonActions } from "@react-navigation/native";
import { useEffect } from "react";

import { GlobalNav } from "@/navigation/globalNav";
import { RouteName } from "@/navigation/routeNames";
import { backKey } from "@/platform/backKey";

function goBack(): boolean {
  if (!GlobalNav.isReady()) return false;
  if (GlobalNav.getCurrentRouteName() === RouteName.Control) backKey.exitApp();
  else if (GlobalNav.navigationRef.current?.canGoBack()) GlobalNav.dispatch(CommonActions.goBack());
  return true;
}

/**
 * This listener subscribes before any screen does. The newest listener is asked first, so screens take
 * priority.
 */
export function BackKeyHandler() {
  useEffect(() => backKey.subscribe(goBack), []);
  return null;
}
