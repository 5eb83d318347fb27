import { useState } from "react";

import { rememberTries } from "@/model/values";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";

import { type EnergyRecord, refreshAfter, writeEnergyAutomation } from "../state";

/** Saves what was made of the opened automation and closes its editor. After a failed write the editor stays. */
export function useSave(opened: EnergyRecord) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const [toEdit] = useState(rememberTries<EnergyRecord>);
  return (edited: EnergyRecord) =>
    void run({
      write: () => dispatch(writeEnergyAutomation(toEdit(opened, edited))),
      refresh: () => dispatch(refreshAfter(edited)),
      leave: true,
    });
}
