import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";

import { type EnergyRecord, refreshAfter, writeEnergyAutomation } from "../state";

/** Saves an automation and closes its editor. After a failed write the editor stays, with its edits. */
export function useSave() {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  return (record: EnergyRecord) =>
    void run({
      write: () => dispatch(writeEnergyAutomation(record)),
      refresh: () => dispatch(refreshAfter(record)),
      leave: true,
    });
}
