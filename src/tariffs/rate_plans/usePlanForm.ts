import { useState } from "react";

import { client } from "@/api/client";
import type { ElectricityPlanSettings, ElectricityRetailer } from "@/api/operations/energyData";
import { energyGraphUIReset } from "@/energy/state";
import { i18n } from "@/i18n";
import { useAppDispatch } from "@/store/hooks";
import { useLoad, useRequest } from "@/ui/bound";
import { useLeaveQuestion } from "@/ui/hooks";

import type { CatalogueParams } from "../params";
import { initialPlanForm, type PlanForm, toPlanForm } from "./planForm";

/** The form lays the user's changes over a hub's stored rate plan. Each screen has a form of its own. */
export function usePlanForm(deviceId: string) {
  const dispatch = useAppDispatch();
  const { run, busy } = useRequest();
  const load = useLoad(
    async () => toPlanForm(await client.GetDeviceElectricityChargesPlanSettings(deviceId)),
    { key: deviceId },
  );
  const [edited, setEdited] = useState<PlanForm>();
  const stored = load.data ?? initialPlanForm;

  /** The cloud keeps the parts that are not sent. The hub's graphs carry the charges, so they are loaded anew. */
  const save = (part: ElectricityPlanSettings, { leave = true, onStored = () => {} } = {}) =>
    void run({
      write: () => client.PostDeviceElectricityChargesPlanSettings(deviceId, part).then(onStored),
      refresh: () => dispatch(energyGraphUIReset(deviceId)),
      leave: leave || undefined,
    });

  return {
    form: edited ?? stored,
    dirty: edited !== undefined,
    edit: (change: (form: PlanForm) => PlanForm) => setEdited((form) => change(form ?? stored)),
    save,
    isSaving: busy,
    load,
  };
}

export const useDiscardPlanQuestion = (dirty: boolean) =>
  useLeaveQuestion(dirty, {
    title: i18n.t("Discard Editing"),
    message: i18n.t("Are you sure you want to discard this rate plan?"),
    leaveLabel: i18n.t("Discard"),
  });

async function fetchCatalogue(area: number | undefined): Promise<ElectricityRetailer[]> {
  if (area === undefined) return [];
  const { retailers } = await client.GetElectricityChargesPlans(area);
  return retailers.filter(({ plans }) => plans.length > 0);
}

/** Loads the retailers that offer a plan in an area, for the lists that open from the form. */
export const useCatalogue = (area: number | undefined) => useLoad(() => fetchCatalogue(area), { key: area });

/** A list that opens before the form has its catalogue loads its own. The form tells of a failure. */
export const useCatalogueOf = ({ area, data }: CatalogueParams) =>
  useLoad(async () => data ?? fetchCatalogue(area), { onFailure: "nothing" });
