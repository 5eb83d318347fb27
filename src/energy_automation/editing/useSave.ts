import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";

import { type EnergyRecord, refreshAfter, writeEnergyAutomation } from "../state";

/** Saves what was made of the opened automation and closes its editor. After a failed write the editor stays. */
export function useSave(opened: EnergyRecord) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  return (edited: EnergyRecord) =>
    void run({
      write: () => dispatch(writeEnergyAutomation({ opened, edited })),
      refresh: () => dispatch(refreshAfter(edited)),
      leave: true,
    });
}
