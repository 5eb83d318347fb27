import { useEffect } from "react";

import { describeError } from "@/api/errors";
import { type Place, position } from "@/platform/position";
import { useLatest } from "@/ui/hooks";

/** Looks for the phone's position while it is wanted. When it can't be found, only the log hears of that. */
export function usePosition(isWanted: boolean, onFound: (place: Place) => void): void {
  const found = useLatest(onFound);
  useEffect(() => {
    if (!isWanted) return;
    let isCurrent = true;
    position.current().then(
      (place) => isCurrent && found(place),
      (error: unknown) => console.log("the position can't be read:", describeError(error)),
    );
    return () => {
      isCurrent = false;
    };
  }, [isWanted, found]);
}
