import { logFailure } from "@/api/errors";
import { type Place, position } from "@/platform/position";
import { useLoad } from "@/ui/bound";
import { useOnChange } from "@/ui/hooks";

/**
 * Looks for the phone's position while it is wanted, and tells whether there is none. It looks once: Android then
 * asks the user to turn the location on, and would ask again at each return from its own question.
 */
export function usePosition(isWanted: boolean, onFound: (place: Place) => void): { isMissing: boolean } {
  const { data, hasFailed } = useLoad(async () => (isWanted ? position.current() : undefined), {
    key: isWanted,
    onFailure: logFailure("the position can't be read:"),
  });
  useOnChange(data, () => data && onFound(data));
  return { isMissing: hasFailed };
}
