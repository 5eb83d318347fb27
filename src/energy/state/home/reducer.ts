import type { HomeEnergyColumn } from "@/model/energy";
import type { ActionOf, AppReducer } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import {
  type EnergyAllState,
  type HomeEnergy,
  type HomeEnergySummary,
  initialEnergyAllState,
  type PowerDistBoardPair,
} from "@/store/rootState";

import { mergeHomeEnergyColumns } from "./columns";

declare module "@/store/action" {
  interface ActionPayloads {
    EnergyAllChannelsSet: { powerDistBoardResPairs: PowerDistBoardPair[] };
    EnergyAllChannelUpdate: { applianceId: string; number: number; roomName: string; applianceName: string };
    EnergyAllMonthlyHomeEnergySet: HomeEnergy;
    EnergyAllYearlyHomeEnergySet: HomeEnergy;
    EnergyAllOvraEEnergySet: HomeEnergySummary;
  }
}

type Rename = ActionOf<"EnergyAllChannelUpdate">;

function withRenamedChannel(pair: PowerDistBoardPair, rename: Rename): PowerDistBoardPair {
  if (pair.powerDistBoard.id !== rename.applianceId) return pair;
  const { number, roomName: room_name, applianceName: appliance_name } = rename;
  const board = pair.res.power_dist_board;
  const channels = board?.channels?.map((channel) =>
    channel.number === number ? { number, room_name, appliance_name } : channel,
  );
  return { ...pair, res: { ...pair.res, power_dist_board: { ...board, channels } } };
}

function withRetitledColumns(energy: HomeEnergy, rename: Rename): HomeEnergy {
  const isRenamed = ({ payload }: HomeEnergyColumn) =>
    payload.appliance_id === rename.applianceId && payload.channel === rename.number;
  const title = `${rename.roomName} ${rename.applianceName}`;
  return {
    ...energy,
    columns: energy.columns.map((column) => (isRenamed(column) ? { ...column, title } : column)),
  };
}

/** Months of the same home are merged, while those of another home replace them. */
const withColumns = (held: HomeEnergy, { homeId, columns }: HomeEnergy): HomeEnergy => ({
  homeId,
  columns: homeId && homeId === held.homeId ? mergeHomeEnergyColumns([...columns, ...held.columns]) : columns,
});

export const energyAllReducer: AppReducer<EnergyAllState> = (state = initialEnergyAllState, action) => {
  switch (action.type) {
    case ActionType.EnergyAllChannelsSet:
      return { ...state, powerDistBoardResPairs: action.powerDistBoardResPairs };
    case ActionType.EnergyAllChannelUpdate:
      return {
        ...state,
        powerDistBoardResPairs: state.powerDistBoardResPairs.map((pair) => withRenamedChannel(pair, action)),
        monthlyHomeEnergy: withRetitledColumns(state.monthlyHomeEnergy, action),
        yearlyHomeEnergy: withRetitledColumns(state.yearlyHomeEnergy, action),
      };
    case ActionType.EnergyAllMonthlyHomeEnergySet:
      return { ...state, monthlyHomeEnergy: withColumns(state.monthlyHomeEnergy, action) };
    case ActionType.EnergyAllYearlyHomeEnergySet:
      return { ...state, yearlyHomeEnergy: withColumns(state.yearlyHomeEnergy, action) };
    case ActionType.EnergyAllOvraEEnergySet: {
      const { type: _, ...summary } = action;
      const { powerDistBoardResPairs, monthlyHomeEnergy, yearlyHomeEnergy } = state;
      return { powerDistBoardResPairs, monthlyHomeEnergy, yearlyHomeEnergy, ...summary };
    }
    default:
      return state;
  }
};
