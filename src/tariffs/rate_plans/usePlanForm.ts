import { useState } from "react";

import { client } from "@/api/client";
import type { ElectricityPlanSettings, ElectricityRetailer } from "@/api/operations/energyData";
import { energyGraphUIReset } from "@/energy/state";
import { i18n } from "@/i18n";
import { rememberTries } from "@/model/values";
import { onNewest } from "@/store/actions/onNewest";
import { useAppDispatch } from "@/store/hooks";
import { useLoad, useRequest } from "@/ui/bound";
import { useLeaveQuestion } from "@/ui/hooks";

import type { CatalogueParams } from "../params";
import { initialPlanForm, ontoNewest, type PlanForm, toPlanForm, toPlanSetting } from "./planForm";

const fetchForm = async (deviceId: string) =>
  toPlanForm(await client.GetDeviceElectricityChargesPlanSettings(deviceId));

/** The form lays the user's changes over a hub's stored rate plan. Each screen has a form of its own. */
export function usePlanForm(deviceId: string) {
  const dispatch = useAppDispatch();
  const { run, busy } = useRequest();
  const load = useLoad(() => fetchForm(deviceId), { key: deviceId });
  const [edited, setEdited] = useState<PlanForm>();
  const [toEdit] = useState(rememberTries<PlanForm>);
  const stored = load.data ?? initialPlanForm;
  const form = edited ?? stored;

  /** The hub's graphs carry the charges, so they are loaded anew. */
  const runWrite = (write: () => Promise<unknown>, leave = true) =>
    void run({
      write,
      refresh: () => dispatch(energyGraphUIReset(deviceId)),
      leave: leave || undefined,
    });

  /** The cloud keeps the parts that are not sent. */
  const post = (part: ElectricityPlanSettings) =>
    client.PostDeviceElectricityChargesPlanSettings(deviceId, part);

  const save = (part: ElectricityPlanSettings, { leave = true, onStored = () => {} } = {}) =>
    runWrite(() => post(part).then(onStored), leave);

  /** The cloud takes a purchase as a whole, so the user's changes go on top of the newest one. */
  const saveBuying = () => {
    let newest = stored;
    const fetchNewest = () => async () => {
      newest = await fetchForm(deviceId);
    };
    const write = () => () => post({ buy: toPlanSetting(ontoNewest(toEdit(stored, form), newest))?.buy });
    runWrite(() => dispatch(onNewest(fetchNewest, write)));
  };

  return {
    form,
    dirty: edited !== undefined,
    edit: (change: (form: PlanForm) => PlanForm) => setEdited((now) => change(now ?? stored)),
    save,
    saveBuying,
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
