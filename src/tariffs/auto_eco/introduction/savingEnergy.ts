import { animation, circle, group, keys, path } from "@/assets/lottie";
import { CommonColors } from "@/ui/theme";

const FRAMES = 300;
const { sand, taveloGreen } = CommonColors;

/** The bolt swells and shrinks once in two seconds. */
function bolt(largest: number, opacity: readonly [number, number]) {
  const beat = (step: number) => [30 * step, step % 2 ? largest : 0.7] as const;
  const scale = keys(beat(0), ...Array.from({ length: FRAMES / 30 }, (_, step) => beat(step + 1)));
  return group(
    { opacity: keys([120, opacity[0]], [170, opacity[1]]) },
    path("M7 -34L-21 5H-3L-7 34L21 -5H3Z", { fill: taveloGreen, stroke: taveloGreen, width: 4, scale }),
  );
}

/** The ring of consumption falls from 80 to 60 percent, and the bolt inside it grows calm. */
export const saving_energy = animation(
  { name: "saving_energy", size: [220, 220], frames: FRAMES, centred: true },
  circle(96, { stroke: sand.sand100, width: 6 }),
  circle(96, { stroke: taveloGreen, width: 14, trim: { end: keys([110, 0.8], [180, 0.6]) } }),
  bolt(1.5, [1, 0]),
  bolt(0.95, [0, 1]),
);
