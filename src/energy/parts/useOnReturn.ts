import { useScreenNavigation } from "@/navigation/go";
import { useOnForeground } from "@/ui/hooks";

import { logFetchFailure } from "./logFetchFailure";

/** Refreshes quietly when the application returns to the foreground with this screen in front. */
export function useOnReturn(refresh: () => Promise<unknown>): void {
  const navigation = useScreenNavigation();
  useOnForeground(() => {
    if (navigation.isFocused()) refresh().catch(logFetchFailure);
  });
}
