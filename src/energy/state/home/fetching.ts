import { client } from "@/api/client";
import { describeError } from "@/api/errors";
import { Actions } from "@/store/action";
import { askNewest } from "@/store/actions/askNewest";
import { stateHaveToken } from "@/store/actions/sign_in/login";
import type { AppThunk } from "@/store/rootState";
import { toLocalDay } from "@/store/toLocalDay";

import { convertGetHomeEnergyResponseToColumns } from "./columns";
import { selectPowerDistBoards } from "./selectors";

const logAndRethrow = (name: string) => (error: unknown) => {
  console.log(`${name} fail: `, describeError(error));
  throw error;
};

export const fetchTodaysHomeEnergy = (): AppThunk => async (dispatch, getState, services) => {
  const homeId = getState().account.home?.id;
  if (!stateHaveToken(getState()) || !homeId) {
    dispatch(Actions.EnergyAllMonthlyHomeEnergySet({ columns: [] }));
    return;
  }
  await askNewest(getState, async (claim) => {
    const answer = await client.GetTodaysHomeEnergy(homeId).catch(logAndRethrow("fetchTodaysHomeEnergy"));
    // The summary names no home, so a late one would pass for that of the home shown now.
    if (getState().account.home?.id !== homeId || !claim("energy")) return;
    const { instantaneous, next_weather, jepx, solar, battery, zeel, save_ac_energy, battery_schedule } =
      answer;
    dispatch(
      Actions.EnergyAllOvraEEnergySet({
        day: toLocalDay(services.now()),
        instantaneous,
        nextWeather: next_weather,
        jepx,
        solar,
        battery,
        zeel,
        save_ac_energy,
        batterySchedule: battery_schedule,
      }),
    );
    const columns = convertGetHomeEnergyResponseToColumns(answer.all);
    dispatch(Actions.EnergyAllMonthlyHomeEnergySet({ homeId, columns }));
  });
};

/** Fetches the hours of a month ("YYYYMM"). */
export const fetchMonthlyHomeEnergy =
  (homeId: string, month: string): AppThunk =>
  async (dispatch, getState) => {
    const columns = convertGetHomeEnergyResponseToColumns(await client.GetMonthlyHomeEnergy(homeId, month));
    // A late answer would push out the columns of the home shown now.
    if (getState().account.home?.id === homeId)
      dispatch(Actions.EnergyAllMonthlyHomeEnergySet({ homeId, columns }));
  };

/** Fetches the months of a year ("YYYY"). */
export const fetchYearlyHomeEnergy =
  (homeId: string, year: string): AppThunk =>
  async (dispatch, getState) => {
    const columns = convertGetHomeEnergyResponseToColumns(await client.GetYearlyHomeEnergy(homeId, year));
    if (getState().account.home?.id === homeId)
      dispatch(Actions.EnergyAllYearlyHomeEnergySet({ homeId, columns }));
  };

export const fetchEnergyAllChannels = (): AppThunk => async (dispatch, getState) => {
  console.log("fetchEnergyAllChannels");
  const homeId = getState().account.home?.id;
  const boards = stateHaveToken(getState()) ? selectPowerDistBoards(getState()) : [];
  const powerDistBoardResPairs = await Promise.all(
    boards.map(async (board) => ({ powerDistBoard: board, res: await client.GetPowerDistBoard(board.id) })),
  ).catch(logAndRethrow("fetchEnergyAllChannels"));
  // A late answer would push out the boards of the home shown now.
  if (getState().account.home?.id === homeId)
    dispatch(Actions.EnergyAllChannelsSet({ powerDistBoardResPairs }));
};

export const postEnergyAllChannel =
  (applianceId: string, number: number, roomName: string, applianceName: string): AppThunk =>
  async (dispatch) => {
    console.log("postEnergyAllChannel");
    const saved = await client
      .UpdatePowerDistBoardChannel(applianceId, number, roomName, applianceName)
      .catch(logAndRethrow("postEnergyAllChannel"));
    dispatch(
      Actions.EnergyAllChannelUpdate({
        applianceId,
        number: saved.number,
        roomName: saved.room_name,
        applianceName: saved.appliance_name,
      }),
    );
  };
