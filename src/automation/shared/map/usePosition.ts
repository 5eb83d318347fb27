import { type Place, position } from "@/platform/position";
import { useLoad } from "@/ui/bound";
import { useOnChange } from "@/ui/hooks";

/** Looks for the phone's position while it is wanted, and tells whether there is none. */
export function usePosition(isWanted: boolean, onFound: (place: Place) => void): { isMissing: boolean } {
  const { data, hasFailed } = useLoad(async () => (isWanted ? position.current() : undefined), {
    key: isWanted,
    onFailure: "nothing",
  });
  useOnChange(data, () => data && onFound(data));
  return { isMissing: hasFailed };
}
