import { type EnergyGraphMode, EnergyGraphUIEnables, EnergyGraphVisible } from "@/store/rootState";

const { Home, Solar, FuelCell, Battery, EVCD, Grid } = EnergyGraphUIEnables;

/** Each view but the summary shows a group of series, and is there when the hub measures any of them. */
const EnergyGraphEnableVisibleList: [bits: number, view: EnergyGraphVisible][] = [
  [Home, EnergyGraphVisible.Home],
  [Solar | FuelCell, EnergyGraphVisible.SolarOrFuelCell],
  [Battery | EVCD, EnergyGraphVisible.BatteryOrEVCD],
  [Grid, EnergyGraphVisible.Grid],
];

const enabledViews = (enables: number): EnergyGraphVisible[] =>
  EnergyGraphEnableVisibleList.filter(([bits]) => enables & bits).map(([, view]) => view);

/** The summary is offered for a day or a week, and only where there is more than one group to sum up. */
export function availableViews(mode: EnergyGraphMode, enables: number): EnergyGraphVisible[] {
  const views = enabledViews(enables);
  const hasSummary = views.length > 1 && (mode === "DAY" || mode === "WEEK");
  return hasSummary ? [EnergyGraphVisible.Summary, ...views] : views;
}

/** When the chosen view is not available, the view of the first group takes its place. */
export const activeView = (mode: EnergyGraphMode, enables: number, visible: EnergyGraphVisible) =>
  availableViews(mode, enables).includes(visible) ? visible : (enabledViews(enables)[0] ?? visible);

export function getEnergyVisible(visible: EnergyGraphVisible, enables: number) {
  const shown = enabledViews(enables).find((view) => view === visible);
  const summaryVisible = visible === EnergyGraphVisible.Summary;
  const homeVisible = shown === EnergyGraphVisible.Home;
  const solarOrFuelCellVisible = shown === EnergyGraphVisible.SolarOrFuelCell;
  return {
    summaryVisible,
    homeVisible,
    solarOrFuelCellVisible,
    batteryOrEVCDVisible: shown === EnergyGraphVisible.BatteryOrEVCD,
    gridVisible: shown === EnergyGraphVisible.Grid,
    /** In these views everything stands above the zero line. */
    onlyPlus: summaryVisible || homeVisible || solarOrFuelCellVisible,
  };
}

export type ViewFlags = ReturnType<typeof getEnergyVisible>;
