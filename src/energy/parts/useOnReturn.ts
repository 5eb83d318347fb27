import { useScreenNavigation } from "@/navigation/go";
import { useOnForeground } from "@/ui/hooks";

import { logFailure } from "./logFailure";

/** Refreshes quietly when the application returns to the foreground with this screen in front. */
export function useOnReturn(refresh: () => Promise<unknown>): void {
  const navigation = useScreenNavigation();
  useOnForeground(() => {
    if (navigation.isFocused()) refresh().catch(logFailure);
  });
}
