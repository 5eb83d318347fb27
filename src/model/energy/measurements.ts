/** The charges are estimates, in yen, for the power bought and sold in a period. */
export type EnergyCharges = { from_grid?: { charge?: number }; to_grid?: { charge?: number } };

/** The value counts only with the status "maybe_valid". */
export type SelfConsumptionScore = { status: string; value: number };
export type EnergyScores = { self_consumption_score?: SelfConsumptionScore };

/**
 * A column is one thing that a home measures, such as a circuit of the distribution board or the power
 * bought.
 */
export type HomeEnergyColumn = {
  title: string;
  /** The keys are hours ("2024030509") or months ("202403"). */
  values: Record<string, number | null | undefined>;
  payload: { appliance_id?: string; in_out?: string; channel?: number | null; property?: string };
  /** "kWh" with the exponent -3 counts watt-hours. */
  unit: { symbol: string; exponent: number };
};

export type PowerDistBoardChannel = { number: number; room_name: string; appliance_name: string };

export type PowerDistBoardAnswer = {
  power_dist_board?: { channels?: PowerDistBoardChannel[] };
  options?: { room_names?: string[]; appliance_names?: string[] };
};
