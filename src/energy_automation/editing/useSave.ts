import { useState } from "react";

import { withTry } from "@/model/values";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";

import { type EnergyRecord, refreshAfter, writeEnergyAutomation } from "../state";

/** Saves what was made of the opened automation and closes its editor. After a failed write the editor stays. */
export function useSave(opened: EnergyRecord) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const [tried, setTried] = useState<EnergyRecord>();
  return (edited: EnergyRecord) =>
    void run({
      write() {
        const edit = { opened, edited, tried };
        setTried(withTry(edit));
        return dispatch(writeEnergyAutomation(edit));
      },
      refresh: () => dispatch(refreshAfter(edited)),
      leave: true,
    });
}
