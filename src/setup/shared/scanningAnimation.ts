import { pictureColors } from "@/assets/furniture";
import { animation, circle, EASE_OUT, HOLD, keys, LINEAR } from "@/assets/lottie";

const { aqua } = pictureColors("light");

const FRAMES = 90;
const TRAVEL = 54;

const wave = (start: number) =>
  circle(keys([start, 12, EASE_OUT], [start + TRAVEL, 64]), {
    stroke: aqua,
    width: 4,
    opacity: keys([0, 0, HOLD], [start + 1, 1, LINEAR], [start + TRAVEL, 0]),
  });

/** Waves spread from the phone. */
export const scanningAnimation = animation(
  { size: [133, 133], frames: FRAMES, centred: true },
  circle(38, { fill: aqua, opacity: 0.12 }),
  wave(0),
  wave(18),
  wave(36),
  circle(keys([0, 11], [18, 14], [36, 11]), { fill: aqua }),
);
