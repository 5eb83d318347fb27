/*
 * Keeps the period on screen and the selected bar of a whole-home energy chart. One hook fetches
 * the data a period lacks before switching to it, and looks up the matching column in the store;
 * the other turns that mode, date and column into entries and one selected bar. Both hold local
 * state, and the second resets its own whenever its input changes.
 */
import { useState } from "react";

import { dayjs, type Dayjs } from "@/i18n/dates";
import type { HomeEnergyColumn } from "@/model/energy";
import { clock } from "@/platform/clock";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";

import { isSameEnergyAllHomeEnergyColumn } from "../state/home/columns";
import { fetchMonthlyHomeEnergy, fetchYearlyHomeEnergy } from "../state/home/fetching";
import { selectMonthlyColumns, selectYearlyColumns } from "../state/home/selectors";
import {
  defaultBar,
  type EnergyAllMode,
  lacksData,
  type SelectedBar,
  summarizeByMode,
  timeOfKey,
} from "./summary";

const now = () => dayjs(clock.now());

/** The period on screen changes only once the data of the next one has arrived. */
export function useEnergyAllPeriod(selected: HomeEnergyColumn) {
  const dispatch = useAppDispatch();
  const { run, busy } = useRequest({ overlay: "none" });
  const homeId = useAppSelector((state) => state.account.home?.id);
  const monthly = useAppSelector(selectMonthlyColumns);
  const yearly = useAppSelector(selectYearlyColumns);
  const [period, setPeriod] = useState(() => ({ mode: "DAY" as EnergyAllMode, date: now() }));
  const columnsOf = (mode: EnergyAllMode) => (mode === "YEAR" ? yearly : monthly);

  // Data already in the store switches the period at once. Without a home id, or when `run` gives
  // a falsy result, the old period stays.
  const show = async (mode: EnergyAllMode, date: Dayjs) => {
    if (lacksData(mode, date, columnsOf(mode))) {
      if (!homeId) return;
      const fetch =
        mode === "YEAR"
          ? fetchYearlyHomeEnergy(homeId, date.format("YYYY"))
          : fetchMonthlyHomeEnergy(homeId, date.format("YYYYMM"));
      if (!(await run({ write: () => dispatch(fetch) }))) return;
    }
    setPeriod({ mode, date });
  };

  const column = columnsOf(period.mode).find((other) => isSameEnergyAllHomeEnergyColumn(other, selected));
  return { ...period, column, show, isLoading: busy };
}

interface Shown {
  mode: EnergyAllMode;
  date: Dayjs;
  column?: HomeEnergyColumn;
}

/**
 * When the period has no default bar, the former one stays. The first summary has no former bar
 * and falls back to value 0 at the present time, with no index.
 */
function summarize(shown: Shown, former: SelectedBar = { date: now(), value: 0 }) {
  const entries = summarizeByMode(shown.mode, shown.date, shown.column);
  const bar: SelectedBar = defaultBar(shown.mode, shown.date, entries, now()) ?? former;
  return { ...shown, entries, bar };
}

/** New data or another period moves the selection back to the latest bar. */
export function useSummary({ mode, date, column }: Shown) {
  const [summary, setSummary] = useState(() => summarize({ mode, date, column }));
  // Setting state during render makes React render again before it goes on to the children, so old
  // entries never appear under a new period. The comparison is by identity: a date made anew in
  // each render of the calling component would never settle.
  if (summary.mode !== mode || summary.date !== date || summary.column !== column)
    setSummary(summarize({ mode, date, column }, summary.bar));

  const selectBar = (index: number) => {
    const entry = summary.entries[index];
    if (!entry || index === summary.bar.index) return;
    const time = timeOfKey(entry.key);
    if (time.isAfter(now())) console.log("Cannot be selected because it is future data.");
    else setSummary({ ...summary, bar: { index, date: time, value: entry.value } });
  };
  return { entries: summary.entries, bar: summary.bar, selectBar };
}
