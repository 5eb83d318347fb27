import { animation, keys, LINEAR, path, type Shape } from "@/assets/lottie";
import type { LottieSource } from "@/platform/lottie";
import type { EnergyChartKey } from "@/store/rootState";

import { ChartColors } from "../charts/constants";
import { HOUSE_SIZE, WIRES } from "./wires";

const FRAMES = 36;
/** A pulse fills this share of the distance between two pulses. */
const PULSE = 0.26;

/** The wire lights up in its colour. In one loop each pulse moves on to where the next one was. */
function flow(kind: EnergyChartKey, direction: number): Shape[] {
  const { d, pulses } = WIRES[kind];
  const { stroke } = ChartColors[kind];
  const shift = keys([0, 0, LINEAR], [FRAMES, direction / pulses]);
  const pulse = (index: number) =>
    path(d, { stroke, width: 4.5, trim: { start: index / pulses, end: (index + PULSE) / pulses, shift } });
  return [
    path(d, { stroke, width: 2.5, opacity: 0.45 }),
    ...Array.from({ length: pulses }, (_, index) => pulse(index)),
  ];
}

export function flowAnimation(directions: Partial<Record<EnergyChartKey, number>>): LottieSource {
  const kinds = Object.keys(WIRES) as EnergyChartKey[];
  const flows = kinds.flatMap((kind) => (directions[kind] ? flow(kind, directions[kind]) : []));
  return animation({ size: HOUSE_SIZE, frames: FRAMES, name: "energy flows" }, ...flows);
}
