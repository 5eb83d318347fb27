/*
 * Draws the airflow, air direction and tank glyphs from a level or from angles. Airflow and tank
 * levels become bar heights, while direction levels become angles for arrows that are added to a
 * fixed view of the unit. Angles follow the pen's `at`: 0 points right and, since y grows
 * downwards, 90 points down.
 */
import { IconName } from "@/model/iconNames";

import { word } from "./tools/letters";
import { arc, arrow, arrowHead, at, box, disc, frame, line } from "./tools/pen";

/** Draws rising bars, of which those above the level are only stubs. */
function airflow(level: number) {
  // Levels up to 5 share a scale of five bars, and higher ones get ten thinner bars over the same
  // 20 units.
  const count = level > 5 ? 10 : 5;
  const step = 20 / count;
  return Array.from({ length: count }, (_, index) => {
    // Level 3 gives bars of 6.8, 9.6 and 12.4 and two stubs of 2, which all stand on y 21.
    const height = index < level ? 4 + ((index + 1) / count) * 14 : 2;
    return box(2 + index * step, 21 - height, step * 0.7, height);
  }).join("");
}

const auto = () => word(["A"], { y: 15.5, height: 11 });

/** The side view shows the unit blowing from straight ahead (1) to down and back towards the wall. */
const sideView = (air: string) => frame(6, 0.5, 12, 6, 2) + air;
/**
 * Each level adds 18 degrees: level 1 points right, 6 straight down and 10, at 162 degrees, down
 * and back to the left.
 */
const vertical = (level: number) => sideView(arrow(12, 9.5, (level - 1) * 18, 11));

/**
 * The top view shows the unit blowing from the left (1) to the right (5), and then the same with a wider
 * stream.
 */
const topView = (air: string) => box(2, 2.5, 20, 2, 1) + air;
const horizontal = (level: number) => {
  // Level 1 gives 150 degrees, 3 gives 90 and 5 gives 30; the remainder makes 6 to 10 repeat this.
  const degrees = 90 - (((level - 1) % 5) - 2) * 30;
  if (level <= 5) return topView(arrow(12, 7, degrees, 13));
  // The spread shrinks to make room for two arrows. Level 6 gives 126, so they point to 104 and
  // 148; from the full 150, the outer one would reach 172 degrees and leave the grid.
  const middle = 90 + (degrees - 90) * 0.6;
  return topView(arrow(12, 7, middle - 22, 13) + arrow(12, 7, middle + 22, 13));
};

/**
 * The band stops 12 degrees short at both ends, so that its blunt ends hide under the heads. The
 * heads turn by 82 degrees instead of a right angle to follow the curve. The shortened span must
 * stay below 180 degrees for `arc`.
 */
const swing = (x: number, y: number, r: number, from: number, to: number) =>
  arc(x, y, r, from + 12, to - 12) +
  arrowHead(at(x, y, from, r), from - 82) +
  arrowHead(at(x, y, to, r), to + 82);

const still = (y: number, degrees: number, length: number) =>
  line(at(12, y, degrees, 1), at(12, y, degrees, length)) + disc(...at(12, y, degrees, length), 2.5);

/**
 * The content stands on y 17 and grows by 2.2 a level. At 5 it is 11 high and leaves one unit free
 * on every side of the hole; at 0 it is left out.
 */
const tank = (level: number) =>
  frame(5, 3, 14, 17, 3) +
  box(11, 1, 2, 2) +
  box(7, 20, 2, 2) +
  box(15, 20, 2, 2) +
  (level ? box(8, 17 - level * 2.2, 8, level * 2.2) : "");

export const levels = {
  [IconName.ControlAirflow1]: () => airflow(1),
  [IconName.ControlAirflow2]: () => airflow(2),
  [IconName.ControlAirflow3]: () => airflow(3),
  [IconName.ControlAirflow4]: () => airflow(4),
  [IconName.ControlAirflow5]: () => airflow(5),
  [IconName.ControlAirflow6]: () => airflow(6),
  [IconName.ControlAirflow7]: () => airflow(7),
  [IconName.ControlAirflow8]: () => airflow(8),
  [IconName.ControlAirflow9]: () => airflow(9),
  [IconName.ControlAirflow10]: () => airflow(10),
  [IconName.ControlWindDirection1]: () => vertical(1),
  [IconName.ControlWindDirection2]: () => vertical(2),
  [IconName.ControlWindDirection3]: () => vertical(3),
  [IconName.ControlWindDirection4]: () => vertical(4),
  [IconName.ControlWindDirection5]: () => vertical(5),
  [IconName.ControlWindDirection6]: () => vertical(6),
  [IconName.ControlWindDirection7]: () => vertical(7),
  [IconName.ControlWindDirection8]: () => vertical(8),
  [IconName.ControlWindDirection9]: () => vertical(9),
  [IconName.ControlWindDirection10]: () => vertical(10),
  [IconName.ControlWindDirectionAuto]: () => sideView(auto()),
  [IconName.ControlWindDirectionFix]: () => sideView(still(7, 50, 13)),
  [IconName.ControlWindDirectionSwing]: () => sideView(swing(7, 7, 12, 5, 85)),
  [IconName.ControlWindDirectionTilt]: () => sideView(arrow(7, 8, 50, 14) + arrow(13, 8, 50, 12)),
  [IconName.ControlHorizontalDirection1]: () => horizontal(1),
  [IconName.ControlHorizontalDirection2]: () => horizontal(2),
  [IconName.ControlHorizontalDirection3]: () => horizontal(3),
  [IconName.ControlHorizontalDirection4]: () => horizontal(4),
  [IconName.ControlHorizontalDirection5]: () => horizontal(5),
  [IconName.ControlHorizontalDirection6]: () => horizontal(6),
  [IconName.ControlHorizontalDirection7]: () => horizontal(7),
  [IconName.ControlHorizontalDirection8]: () => horizontal(8),
  [IconName.ControlHorizontalDirection9]: () => horizontal(9),
  [IconName.ControlHorizontalDirection10]: () => horizontal(10),
  [IconName.ControlHorizontalDirectionAuto]: () => topView(auto()),
  [IconName.ControlHorizontalDirectionDefault]: () =>
    topView(line([12, 7], [12, 10]) + line([12, 12], [12, 15]) + arrow(12, 16, 90, 6)),
  [IconName.ControlHorizontalDirectionFix]: () => topView(still(6, 90, 12)),
  [IconName.ControlHorizontalDirectionSwing]: () => topView(swing(12, 6, 11, 30, 150)),
  [IconName.Tank0]: () => tank(0),
  [IconName.Tank1]: () => tank(1),
  [IconName.Tank2]: () => tank(2),
  [IconName.Tank3]: () => tank(3),
  [IconName.Tank4]: () => tank(4),
  [IconName.Tank5]: () => tank(5),
};
