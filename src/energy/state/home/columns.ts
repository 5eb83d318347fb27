import type { EnergyTable } from "@/api/operations/energyData";
import type { HomeEnergyColumn } from "@/model/energy";

type Channel = Pick<HomeEnergyColumn, "payload">;

export const isSameEnergyAllHomeEnergyColumn = ({ payload: a }: Channel, { payload: b }: Channel): boolean =>
  a.channel === b.channel &&
  a.in_out === b.in_out &&
  a.appliance_id === b.appliance_id &&
  a.property === b.property;

export function convertGetHomeEnergyResponseToColumns(table: EnergyTable | undefined): HomeEnergyColumn[] {
  const [times, ...measured] = table?.columns ?? [];
  const labels = times?.values.filter((label) => label !== null) ?? [];
  return measured.map(({ title, values, payload = {}, unit = { symbol: "", exponent: 0 } }) => ({
    title,
    values: Object.fromEntries(labels.map((label, index) => [label, values[index] as number | null])),
    payload,
    unit,
  }));
}

/** Each channel appears once, with the times of all its columns. Where they disagree, the earlier column wins. */
export function mergeHomeEnergyColumns(columns: HomeEnergyColumn[]): HomeEnergyColumn[] {
  const merged: HomeEnergyColumn[] = [];
  for (const column of columns) {
    const index = merged.findIndex((other) => isSameEnergyAllHomeEnergyColumn(other, column));
    const earlier = merged[index];
    if (earlier) merged[index] = { ...earlier, values: { ...column.values, ...earlier.values } };
    else merged.push(column);
  }
  return merged;
}

/** The whole home is represented by what the first smart meter buys, or else by the first column. */
export function getBuyHomeEnergyColumn(
  columns: HomeEnergyColumn[],
  smartMeters: { id: string }[],
): HomeEnergyColumn | undefined {
  const purchases = smartMeters.flatMap(({ id }) =>
    columns.filter(({ payload }) => payload.appliance_id === id && payload.in_out === "in"),
  );
  return purchases[0] ?? columns[0];
}
