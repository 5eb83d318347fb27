import { createSelector } from "@reduxjs/toolkit";

import type { HomeEnergyColumn } from "@/model/energy";
import type { HomeEnergy, HomeEnergySummary, RootState } from "@/store/rootState";
import { getAccountDashboard } from "@/store/selectors";

import { selectToday } from "../today";
import { getBuyHomeEnergyColumn } from "./columns";

const NONE: HomeEnergyColumn[] = [];
const OUTDATED = {};

/** Without a network, yesterday's summary is still stored in the morning, and would pass for today's. */
export const selectTodaysSummary = ({ energyAll }: RootState): Partial<HomeEnergySummary> =>
  energyAll.day === selectToday() ? energyAll : OUTDATED;

/** After a switch of homes the store still holds the former home's columns. */
const ofCurrentHome = (state: RootState, { homeId, columns }: HomeEnergy) =>
  homeId === state.account.home?.id ? columns : NONE;

export const selectMonthlyColumns = (state: RootState) =>
  ofCurrentHome(state, state.energyAll.monthlyHomeEnergy);
export const selectYearlyColumns = (state: RootState) =>
  ofCurrentHome(state, state.energyAll.yearlyHomeEnergy);

const selectAppliancesOfType = (type: "EL_SMART_METER" | "EL_POWER_DIST_METER") =>
  createSelector([getAccountDashboard], ({ controls }) =>
    controls.flatMap((item) =>
      item.type === "appliance" && item.payload.type === type ? [item.payload] : [],
    ),
  );

const selectSmartMeters = selectAppliancesOfType("EL_SMART_METER");
export const selectPowerDistBoards = selectAppliancesOfType("EL_POWER_DIST_METER");

export const selectHomeEnergyColumn = (state: RootState) =>
  getBuyHomeEnergyColumn(selectMonthlyColumns(state), selectSmartMeters(state));

export const selectPowerManagementDevices = createSelector(
  [(state: RootState) => getAccountDashboard(state).devices],
  (devices) => devices.filter((device) => device.isPowerManagement()),
);
