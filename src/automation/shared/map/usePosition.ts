import { useEffect } from "react";

import { logFailure } from "@/api/errors";
import { type Place, position } from "@/platform/position";
import { useLatest } from "@/ui/hooks";

/** Looks for the phone's position while it is wanted. A failure is only logged. */
export function usePosition(isWanted: boolean, onFound: (place: Place) => void): void {
  const found = useLatest(onFound);
  useEffect(() => {
    if (!isWanted) return;
    let isCurrent = true;
    position.current().then((place) => isCurrent && found(place), logFailure("the position can't be read:"));
    return () => {
      isCurrent = false;
    };
  }, [isWanted, found]);
}
