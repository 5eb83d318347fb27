import { afterEach, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import type { HomeEnergyColumn } from "@/model/energy";
import { clock } from "@/platform/clock";
import { Actions } from "@/store/action";
import { homeDashboard, loginDone } from "@/store/testing";

import { createEnergyStore } from "../testing";
import { convertGetHomeEnergyResponseToColumns, getBuyHomeEnergyColumn } from "./columns";
import {
  fetchEnergyAllChannels,
  fetchMonthlyHomeEnergy,
  fetchTodaysHomeEnergy,
  fetchYearlyHomeEnergy,
} from "./fetching";
import { energyAllReducer } from "./reducer";
import { selectTodaysSummary } from "./selectors";

const column = (title: string, payload: HomeEnergyColumn["payload"], values = {}): HomeEnergyColumn => ({
  title,
  payload,
  values,
  unit: { symbol: "kWh", exponent: -3 },
});
const month = (homeId: string, ...columns: HomeEnergyColumn[]) =>
  Actions.EnergyAllMonthlyHomeEnergySet({ homeId, columns });
const bought = { appliance_id: "meter", in_out: "in" };
const sold = { appliance_id: "meter", in_out: "out" };

afterEach(() => void vi.restoreAllMocks());

it("pairs values with the labels that aren't null", () => {
  const labels = { title: "time", values: [202401, null, "202403"] };
  const [converted] = convertGetHomeEnergyResponseToColumns({
    columns: [labels, { title: "A", values: [1, null, 3] }],
  });
  expect(converted?.values).toEqual({ 202401: 1, 202403: null });
  expect(convertGetHomeEnergyResponseToColumns({ columns: [labels] })).toEqual([]);
});

it("adds up the months of one home, the newer answer winning, and starts anew for another home", () => {
  const held = [
    month("one", column("Sold", sold, { 1: 1 }), column("Old name", bought, { 1: 1, 2: null })),
    month("one", column("New name", bought, { 2: 5, 3: 6 })),
  ].reduce(energyAllReducer, undefined);
  expect(held?.monthlyHomeEnergy.columns).toEqual([
    column("New name", bought, { 1: 1, 2: 5, 3: 6 }),
    column("Sold", sold, { 1: 1 }),
  ]);
  expect(energyAllReducer(held, month("two")).monthlyHomeEnergy).toEqual({ homeId: "two", columns: [] });
});

it("renames the channel of that number, also on a board whose numbers have gaps", () => {
  const channel = (number: number, room_name = "", appliance_name = "") => ({
    number,
    room_name,
    appliance_name,
  });
  const res = { power_dist_board: { channels: [channel(2), channel(5)] } };
  const state = [
    Actions.EnergyAllChannelsSet({
      powerDistBoardResPairs: [{ powerDistBoard: { id: "board", nickname: "" }, res }],
    }),
    month(
      "one",
      column("", { appliance_id: "board", channel: 2 }),
      column("Other", { appliance_id: "else", channel: 2 }),
    ),
    Actions.EnergyAllChannelUpdate({
      applianceId: "board",
      number: 2,
      roomName: "Hall",
      applianceName: "Lamp",
    }),
  ].reduce(energyAllReducer, undefined);
  expect(state?.powerDistBoardResPairs[0]?.res.power_dist_board?.channels).toEqual([
    channel(2, "Hall", "Lamp"),
    channel(5),
  ]);
  expect(state?.monthlyHomeEnergy.columns.map(({ title }) => title)).toEqual(["Hall Lamp", "Other"]);
});

it("lets a meter's purchase stand for the home, or else the first column", () => {
  const [first, sale, purchase] = [column("A", {}), column("B", sold), column("C", bought)];
  const meters = [{ id: "silent" }, { id: "meter" }];
  expect(getBuyHomeEnergyColumn([first, sale, purchase], meters)).toBe(purchase);
  expect(getBuyHomeEnergyColumn([first, sale], meters)).toBe(first);
});

it("replaces the summary whole, and drops one that comes after the home was switched", async () => {
  const store = await createEnergyStore();
  const { dispatch } = store;
  const switchTo = (id: string) => dispatch(Actions.SwitchHome({ home: homeDashboard(id).home }));
  const ask = vi.spyOn(client, "GetTodaysHomeEnergy");
  dispatch(loginDone("token"));
  switchTo("one");
  ask.mockResolvedValueOnce({ battery_schedule: { active_label: "Charging" } });
  await dispatch(fetchTodaysHomeEnergy());
  const schedule = () => selectTodaysSummary(store.getState()).batterySchedule;
  expect(schedule()).toEqual({ active_label: "Charging" });
  const tomorrow = vi.spyOn(clock, "now").mockReturnValue(Date.now() + 86_400_000);
  expect(schedule()).toBeUndefined();
  tomorrow.mockRestore();

  let answerLate = (_answer: object) => {};
  ask
    .mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)))
    .mockResolvedValueOnce({ next_weather: { title: "Two" } });
  const first = dispatch(fetchTodaysHomeEnergy());
  switchTo("two");
  await dispatch(fetchTodaysHomeEnergy());
  answerLate({ next_weather: { title: "One" } });
  await first;
  const { nextWeather, batterySchedule, monthlyHomeEnergy } = store.getState().energyAll;
  expect([nextWeather?.title, batterySchedule, monthlyHomeEnergy.homeId]).toEqual(["Two", undefined, "two"]);

  ask
    .mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)))
    .mockResolvedValueOnce({ next_weather: { title: "After a change" } });
  const older = dispatch(fetchTodaysHomeEnergy());
  await dispatch(fetchTodaysHomeEnergy());
  answerLate({ next_weather: { title: "Before it" } });
  await older;
  expect(store.getState().energyAll.nextWeather?.title).toBe("After a change");
});

it.each([
  ["GetMonthlyHomeEnergy", fetchMonthlyHomeEnergy, "monthlyHomeEnergy"],
  ["GetYearlyHomeEnergy", fetchYearlyHomeEnergy, "yearlyHomeEnergy"],
] as const)("stores what %s answers only for the home shown by then", async (request, fetch, energy) => {
  const store = await createEnergyStore();
  const { dispatch } = store;
  vi.spyOn(client, request).mockResolvedValue({ columns: [] });
  dispatch(Actions.SwitchHome({ home: homeDashboard("two").home }));
  await dispatch(fetch("two", "2026"));
  await dispatch(fetch("one", "2026"));
  expect(store.getState().energyAll[energy].homeId).toBe("two");
});

it("drops the boards of a home that was left before they came", async () => {
  const store = await createEnergyStore();
  const { dispatch } = store;
  const switchTo = (id: string) => dispatch(Actions.SwitchHome({ home: homeDashboard(id).home }));
  const powerDistBoardResPairs = [{ powerDistBoard: { id: "board", nickname: "" }, res: {} }];
  switchTo("one");
  const late = dispatch(fetchEnergyAllChannels());
  switchTo("two");
  dispatch(Actions.EnergyAllChannelsSet({ powerDistBoardResPairs }));
  await late;
  expect(store.getState().energyAll.powerDistBoardResPairs).toBe(powerDistBoardResPairs);
});
