import { fetchAutomations } from "@/store/actions/fetching";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";

import { type EnergyRecord, saveEnergyAutomation, writeEnergyAutomation } from "../state";

/** Saves an automation and closes its editor. After a failed write the editor stays, with its edits. */
export function useSave({ afterFailedRefresh }: { afterFailedRefresh: "leave" | "stay" }) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  return (record: EnergyRecord) =>
    void run(
      afterFailedRefresh === "stay"
        ? { write: () => dispatch(saveEnergyAutomation(record)), leave: true }
        : {
            write: () => dispatch(writeEnergyAutomation(record)),
            refresh: () => dispatch(fetchAutomations()),
            leave: true,
          },
    );
}
