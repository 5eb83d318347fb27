/*
 * Draws glyphs mainly as pen lines of even width. A drawing writes its lines as path text, which
 * `stroke` turns into closed outlines, and may join them with shapes from the pen helpers or a
 * letter. The text needs single spaces between numbers, because `stroke` splits on them and a
 * comma would give no valid number. The exports are functions, so nothing is drawn on import.
 */
import { word } from "./tools/letters";
import { at, disc, frame, ring } from "./tools/pen";
import { stroke } from "./tools/stroke";

// We draw these outlines ourselves, because the glyph set has their subjects only as solid shapes.

export const auto = () => ring(12, 12, 10.5, 1.8) + word(["A"], { y: 11.5, height: 9 });

export const remoteControl = () =>
  frame(6, 1.5, 12, 21, 3) +
  ring(12, 8, 2.8, 1.6) +
  [14, 17.5].map((y) => disc(10.3, y, 1) + disc(13.7, y, 1)).join("");

export const homeAutomation = () =>
  stroke("M4 10.5L12 3.5L20 10.5V20.5H4Z") +
  stroke("M8.6 13.2C10.5 11.2 13.5 11.2 15.4 13.2", 1.8) +
  disc(12, 16.2, 1.4);

/**
 * The leaf's outline ends where it starts, so it needs no Z. The vein passes through that point,
 * 6.5 17.5, and sticks out as the stem.
 */
export const leaf = () => stroke("M6.5 17.5C3 9 10 4 20 4C20 14 15 21 6.5 17.5M3.5 20.5L13.5 10.5");

/** The fan has four blades around its centre. */
export function fan(x = 12, y = 12, r = 10, weight = 1.8): string {
  // A blade starts and ends at 0.16 of the radius, a quarter turn apart, so each one meets the
  // next and the four form a closed line around the centre.
  const blade = (degrees: number) => {
    // Shares above 1 belong to control points, which pull the curve outwards without the curve
    // reaching them.
    const point = (turn: number, share: number) => at(x, y, degrees + turn, share * r).join(" ");
    return `M${point(0, 0.16)}C${point(-32, 1.25)} ${point(32, 1.5)} ${point(48, 0.62)}C${point(52, 0.45)} ${point(60, 0.3)} ${point(90, 0.16)}`;
  };
  return stroke([0, 90, 180, 270].map(blade).join(""), weight);
}

/**
 * The fan moves up and to the left to free the lower right corner for the letter.
 */
export const autoFan = () => fan(9.5, 9.5, 8.5, 1.6) + word(["A"], { x: 19.8, y: 19.2, height: 7 });

/**
 * Text added to this must begin with M, or it would carry on the speaker's own line.
 */
const SPEAKER = "M3 9.5H6.5L11.5 5V19L6.5 14.5H3Z";
export const sound = () =>
  stroke(`${SPEAKER}M15.2 9.3C16.5 10.8 16.5 13.2 15.2 14.7M18.3 6.3C21.6 9.4 21.6 14.6 18.3 17.7`);
export const mute = () => stroke(`${SPEAKER}M16 9.5L21 14.5M21 9.5L16 14.5`);

export const moon = () =>
  stroke("M10.5 3.5C5 4.5 2 10.5 4.5 15.7C7.5 22 17.5 22.5 20.3 14C13 16.5 7.5 10.5 10.5 3.5");

export const playPause = () => stroke("M3.5 6.5L11.5 12L3.5 17.5ZM16 6.5V17.5M20.5 6.5V17.5");
export const pause = () => stroke("M9 6V18M15 6V18");

const ROD = "M2 3.5H22";
export const openCurtains = () =>
  stroke(
    `${ROD}M4 3.5V20.5H8C8 18 7.5 15.5 6 14C9 12 10.5 8 10.5 3.5M20 3.5V20.5H16C16 18 16.5 15.5 18 14C15 12 13.5 8 13.5 3.5`,
    1.8,
  );
export const closedCurtains = () =>
  stroke(`${ROD}M4 3.5V20.5H20V3.5M12 3.5V20.5`, 1.8) + stroke("M8 7V17M16 7V17", 1.2);

/**
 * The body's line starts at x 11 and ends at x 20, so its top edge stays open where the lens sits.
 */
export const projector = () =>
  stroke("M11 9H2.5V17.5H21.5V9H20M6 17.5V19.5M18 17.5V19.5M6 13.2H8.5") +
  ring(15.5, 10.5, 4.7) +
  disc(15.5, 10.5, 1.2);

const bolt = (x: number, y: number) =>
  stroke(`M${x + 0.8} ${y - 3.5}L${x - 1.5} ${y + 0.2}H${x + 1.5}L${x - 0.8} ${y + 3.9}`, 1.5);

export const carCharger = () =>
  frame(3, 2.5, 12, 19, 2) + bolt(9, 11) + stroke("M14.5 13H17.2V17C17.2 19.5 21 19.5 21 17V9L18.5 6", 1.8);

export const fuelCell = () =>
  frame(2, 4, 20, 16, 2) +
  stroke("M13.5 5V19M6 20V21M18 20V21") +
  bolt(8.2, 11.8) +
  stroke("M16.8 9H17.7M16.8 12H17.7M16.8 15H17.7", 1.5);

export const waterHeater = () =>
  frame(5, 2, 14, 17, 3) +
  stroke("M12 6.5C7.5 11.5 10 14 12 14C14 14 16.5 11.5 12 6.5", 1.6) +
  stroke("M9 19V22M15 19V22");

/**
 * The house is left open at the lower right, where the battery stands.
 */
export const homeBattery = () =>
  stroke("M11 20H4V10.5L11 4L15 7.7") +
  frame(14, 11, 8, 10.5, 1.5, 1.8) +
  stroke("M17.2 10.6H18.8", 1.6) +
  stroke("M18 14.5V18", 1.5);

export const press = () => stroke("M12 2.5V10M8.5 7L12 10.5L15.5 7M7 20V15H17V20M3 20H21");

export const buttonPusher = () =>
  frame(2, 7, 14, 11, 3) + disc(9, 12.5, 1.3) + stroke("M15.5 10.5H20.5V15.5M18.5 20H22.5");

export const solarPanel = () => stroke("M6 5H18L21 16H3ZM12 5V20.5M4.5 10.5H19.5M8 20.5H16", 1.8);

/** The thermometer's column rises to `top`. */
export const thermometer = (top: number) => () =>
  stroke("M9 13.6V5.5C9 1.5 15 1.5 15 5.5V13.6C18.2 16.4 16.2 21.6 12 21.6C7.8 21.6 5.8 16.4 9 13.6", 1.8) +
  stroke(`M12 17V${top}`, 1.6) +
  disc(12, 17.2, 1.9);

export const fullDrop = () =>
  stroke("M12 3.5C10 6.5 5.5 10.5 5.5 14.5C5.5 22.8 18.5 22.8 18.5 14.5C18.5 10.5 14 6.5 12 3.5") +
  stroke("M6.3 12.5C10 10 14 15 17.7 12.5", 1.6);

/**
 * The ears are open curves that begin and end on the head's ring, so they don't cross the face.
 */
export const teddy = () =>
  ring(12, 13.5, 8.5, 1.8) +
  stroke("M4.9 10C0.5 6.5 6.5 1 9.3 6.2M19.1 10C23.5 6.5 17.5 1 14.7 6.2M12 15V17.3M10.2 17.5H13.8", 1.6) +
  disc(9, 12, 1) +
  disc(15, 12, 1);

export const noCar = () =>
  stroke("M4 19V11.5L6.5 6H17.5L20 11.5V19M4 11.5H20M4 17H20M2.5 2.5L21.5 21.5", 1.8);
