/*
 * Builds a vector animation of 120 frames on a 320 by 240 canvas from grouped shapes and
 * keyframes. The hub drops and fades in, its light turns on, two beams grow towards the
 * appliances, and these then light up. The cues after the landing are offsets from LANDED, while
 * the fading of the beams counts back from FRAMES.
 */
import { pictureColors } from "@/assets/furniture";
import { animation, box, circle, EASE_OUT, group, keys, path } from "@/assets/lottie";

const { ink, paper, soft, wood, aqua } = pictureColors("light");

/**
 * The hub is at rest from this frame on. The beams start to grow at 38 and the appliances change
 * colour from 58, just before the beams are complete at 60.
 */
const LANDED = 30;
const FRAMES = 120;

const airConditioner = group(
  { at: [240, 40] },
  box([110, 36], { corner: 10, fill: paper, stroke: soft }),
  box([86, 4], { at: [0, 8], corner: 2, fill: soft }),
  circle(3, { at: [42, -7], fill: keys([LANDED + 28, soft], [LANDED + 32, aqua]) }),
);

const television = group(
  { at: [246, 178] },
  box([8, 14], { at: [0, 41], fill: ink }),
  box([48, 6], { at: [0, 47], corner: 3, fill: ink }),
  box([118, 72], { corner: 6, fill: ink }),
  box([106, 60], { corner: 2, fill: keys([LANDED + 28, soft], [LANDED + 34, aqua]) }),
);

const table = path("M16 176H100M28 176V226M88 176V226", { stroke: wood, width: 7 });

const hub = group(
  { at: keys([0, [58, 70], EASE_OUT], [LANDED, [58, 150]]), opacity: keys([0, 0], [10, 1]) },
  box([44, 44], { corner: 12, fill: paper, stroke: soft }),
  circle(5, { fill: keys([LANDED, ink], [LANDED + 6, aqua]) }),
);

/**
 * The trim draws the line from its first point, at the hub, to its last. It is fully opaque from
 * frame 39 and fades between 106 and 118, so it is gone before the animation ends.
 */
const beam = (line: string) =>
  path(line, {
    stroke: aqua,
    width: 4,
    trim: { end: keys([LANDED + 8, 0], [LANDED + 30, 1]) },
    opacity: keys([LANDED + 7, 0], [LANDED + 9, 1], [FRAMES - 14, 1], [FRAMES - 2, 0]),
  });

/** A hub is put on a table, from where it reaches the air conditioner and the television. */
export const placementAnimation = animation(
  { size: [320, 240], frames: FRAMES },
  table,
  television,
  airConditioner,
  path("M6 231H314", { stroke: wood, width: 5 }),
  beam("M90 132L182 66"),
  beam("M94 152L174 168"),
  hub,
);
