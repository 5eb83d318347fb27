import { leaveOnce, useScreenNavigation } from "@/navigation/go";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useLoad } from "@/ui/bound";

/** Loads a list when its screen opens. After a failure the alert's OK goes back. */
export function useLoadOrLeave(load: () => Promise<void>): void {
  const navigation = useScreenNavigation();
  useLoad(load, {
    overlay: "late",
    onFailure: (failure) => showAPIAlert(failure, { onOKButtonPress: () => leaveOnce(navigation) }),
  });
}
