/*
 * Draws the glyphs for household devices, light and battery controls and a few plain shapes, as
 * SVG path strings on the 24-unit grid. A drawing joins closed shapes from the pen helpers, or
 * fits a ready-made icon in with `placed`. Where a glyph has a plain and a bold form, one function
 * draws both from a line weight. The exported table maps icon names to functions, which the glyph
 * index calls when a name is first used.
 */
import {
  mdiBatteryOutline,
  mdiDotsVertical,
  mdiFan,
  mdiLeaf,
  mdiLightningBolt,
  mdiPlusThick,
  mdiRestart,
} from "@mdi/js";

import { IconName } from "@/model/iconNames";

import { auto } from "./outlines";
import { arc, at, box, disc, frame, line, ring } from "./tools/pen";
import { placed } from "./tools/transformPath";

const PLAIN = 1.5;
const BOLD = 2.5;

/**
 * Spreads the cones evenly around y 12, the middle of the cabinet. Two cones get a radius of 3.75
 * and centres at 7.875 and 16.125; three get 2.5 and centres at 6.5, 12 and 17.5.
 */
const speaker = (cones: number, weight: number) => {
  const r = 7.5 / cones;
  // Centres lie 2.2 radii apart, so neighbouring cones keep a small gap. A single cone would be 15
  // units across, wider than the cabinet, hence the cap of 4.5 below, which just fits inside the
  // bold frame.
  const middles = Array.from({ length: cones }, (_, index) => 12 + (index - (cones - 1) / 2) * 2.2 * r);
  return (
    frame(5, 1.5, 14, 21, 2.5, weight) +
    middles.map((y) => ring(12, y, Math.min(r, 4.5), weight * 0.8)).join("")
  );
};

/**
 * The buttons start at x 5.5 and step by 1.9. Five bold ones have a radius of 0.875 and end at
 * 13.975, just short of the knob's left edge at 14, so a sixth would run into it.
 */
const receiver = (buttons: number, weight: number) =>
  frame(1.5, 5.5, 21, 12, 2, weight) +
  box(4, 17.5, 3, 2) +
  box(17, 17.5, 3, 2) +
  ring(17, 11.5, 3, weight * 0.8) +
  Array.from({ length: buttons }, (_, index) => disc(5.5 + index * 1.9, 11.5, weight * 0.35)).join("");

/**
 * The bottom edge lies at 4 plus the height, which is 18 by default. The stands below start from
 * that number and must move if the height changes.
 */
const screen = (weight: number, height = 14) => frame(1.5, 4, 21, height, 2, weight);

/**
 * The order matters, because the table picks a drawing by position: `ApplianceTV1` takes index 0
 * and `ApplianceTV7` index 6. As a tuple, it lets the compiler reject an index past the end.
 */
const televisions = [
  (weight: number) => screen(weight) + line([7, 18], [5, 21], weight) + line([17, 18], [19, 21], weight),
  (weight: number) => screen(weight) + box(12 - weight / 2, 18, weight, 2) + box(8, 20, 8, weight),
  (weight: number) => screen(weight, 16),
  (weight: number) => screen(weight, 16) + line([12, 4], [8, 1], weight) + line([12, 4], [16, 1], weight),
  (weight: number) => screen(weight) + box(4, 20, 16, weight, 0.5),
  (weight: number) => screen(weight) + disc(7, 11, weight) + disc(17, 11, weight) + box(9, 20, 6, weight),
  (weight: number) => screen(weight, 12) + frame(4, 17.5, 16, 4.5, 1, weight * 0.8),
] as const;

/** Draws a wall unit with the given number of air streams. */
const airConditioner = (streams: number, weight: number) =>
  frame(1.5, 3, 21, 10, 2, weight) +
  box(5, 9, 14, weight * 0.7) +
  Array.from({ length: streams }, (_, index) =>
    box(12 + (index - (streams - 1) / 2) * 3.2 - weight / 2, 15, weight, 5.5, weight / 2),
  ).join("");

/**
 * The dividers start one unit inside the outer edge, so they overlap the frame's border and leave
 * no gap at either weight. Overlaps stay filled because the solid shapes run clockwise.
 */
const solarPanel = (weight: number) =>
  frame(2, 4, 20, 13, 1.5, weight) +
  box(8, 5, weight * 0.7, 11) +
  box(15, 5, weight * 0.7, 11) +
  box(3, 10, 18, weight * 0.7) +
  box(12 - weight / 2, 17, weight, 2) +
  box(7, 19, 10, weight);

const powerBoard = (rows: number) =>
  frame(3, 2, 18, 20, 2) +
  Array.from({ length: rows * 3 }, (_, index) => {
    // The rows lie 7 units apart around the middle, and 2.5 is half a slot's height. One row
    // starts at y 9.5; two rows start at 6 and 13.
    const y = 12 + (Math.floor(index / 3) - (rows - 1) / 2) * 7 - 2.5;
    return box(6.5 + (index % 3) * 4, y, 3, 5, 0.5);
  }).join("");

/** The sun's rays grow with the light. */
const sun = (ray: number) =>
  ring(12, 12, 5) +
  Array.from({ length: 8 }, (_, index) =>
    line(at(12, 12, index * 45, 7.5), at(12, 12, index * 45, 7.5 + ray)),
  ).join("");

const hub = (sign: string) => frame(3, 3, 18, 18, 5) + sign;

/**
 * The sign sits one unit below the grid's centre, because the battery's terminal takes up the top
 * of the outline.
 */
const battery = (sign: string, scale: number) => mdiBatteryOutline + placed(sign, scale, 12, 13);

const brand = (sign: string) => ring(12, 12, 10) + placed(sign, 0.6, 12, 12);

/**
 * The values are functions, so loading the table draws nothing. `glyphPath` keeps the string after
 * the first call, so a drawing must not depend on anything that changes later.
 */
export const devices = {
  [IconName.ApplianceAudio]: () => speaker(2, 2),
  [IconName.ApplianceAudioVideo]: () => receiver(3, 2),
  [IconName.ApplianceAudio1]: () => speaker(1, PLAIN),
  [IconName.ApplianceAudio1Bold]: () => speaker(1, BOLD),
  [IconName.ApplianceAudio2]: () => speaker(2, PLAIN),
  [IconName.ApplianceAudio2Bold]: () => speaker(2, BOLD),
  [IconName.ApplianceAudio3]: () => speaker(3, PLAIN),
  [IconName.ApplianceAudio3Bold]: () => speaker(3, BOLD),
  [IconName.ApplianceAudioVideo1]: () => receiver(1, PLAIN),
  [IconName.ApplianceAudioVideo1Bold]: () => receiver(1, BOLD),
  [IconName.ApplianceAudioVideo2]: () => receiver(2, PLAIN),
  [IconName.ApplianceAudioVideo2Bold]: () => receiver(2, BOLD),
  [IconName.ApplianceAudioVideo3]: () => receiver(3, PLAIN),
  [IconName.ApplianceAudioVideo3Bold]: () => receiver(3, BOLD),
  [IconName.ApplianceAudioVideo4]: () => receiver(4, PLAIN),
  [IconName.ApplianceAudioVideo4Bold]: () => receiver(4, BOLD),
  [IconName.ApplianceAudioVideo5]: () => receiver(5, PLAIN),
  [IconName.ApplianceAudioVideo5Bold]: () => receiver(5, BOLD),
  [IconName.ApplianceTV1]: () => televisions[0](PLAIN),
  [IconName.ApplianceTV1Bold]: () => televisions[0](BOLD),
  [IconName.ApplianceTV2]: () => televisions[1](PLAIN),
  [IconName.ApplianceTV2Bold]: () => televisions[1](BOLD),
  [IconName.ApplianceTV3]: () => televisions[2](PLAIN),
  [IconName.ApplianceTV3Bold]: () => televisions[2](BOLD),
  [IconName.ApplianceTV4]: () => televisions[3](PLAIN),
  [IconName.ApplianceTV4Bold]: () => televisions[3](BOLD),
  [IconName.ApplianceTV5]: () => televisions[4](PLAIN),
  [IconName.ApplianceTV5Bold]: () => televisions[4](BOLD),
  [IconName.ApplianceTV6]: () => televisions[5](PLAIN),
  [IconName.ApplianceTV6Bold]: () => televisions[5](BOLD),
  [IconName.ApplianceTV7]: () => televisions[6](PLAIN),
  [IconName.ApplianceTV7Bold]: () => televisions[6](BOLD),
  [IconName.ApplianceSplitAC]: () => airConditioner(3, 2),
  [IconName.ApplianceSplitAC1]: () => airConditioner(1, PLAIN),
  [IconName.ApplianceSplitAC1Bold]: () => airConditioner(1, BOLD),
  [IconName.ApplianceSplitAC2]: () => airConditioner(2, PLAIN),
  [IconName.ApplianceSplitAC2Bold]: () => airConditioner(2, BOLD),
  [IconName.ApplianceSplitAC3]: () => airConditioner(3, PLAIN),
  [IconName.ApplianceSplitAC3Bold]: () => airConditioner(3, BOLD),
  [IconName.ApplianceSplitAC4]: () => airConditioner(4, PLAIN),
  [IconName.ApplianceSplitAC4Bold]: () => airConditioner(4, BOLD),
  [IconName.ApplianceSplitAC5]: () => airConditioner(5, PLAIN),
  [IconName.ApplianceSplitAC5Bold]: () => airConditioner(5, BOLD),
  [IconName.ApplianceSplitAC6]: () => airConditioner(6, PLAIN),
  [IconName.ApplianceSplitAC6Bold]: () => airConditioner(6, BOLD),
  [IconName.ApplianceSolar1]: () => solarPanel(PLAIN),
  [IconName.ApplianceSolar1Bold]: () => solarPanel(BOLD),
  [IconName.Light]: () => sun(1.5),
  [IconName.ControlLightdown]: () => sun(1.5),
  // The longer rays end 11.5 units from the centre, just inside the grid's edge at 12.
  [IconName.ControlLightup]: () => sun(4),
  [IconName.TurnDownLight]: () => sun(1.5),
  [IconName.TurnUpLight]: () => sun(4),
  [IconName.AppliancePowerBoard1]: () => powerBoard(1),
  [IconName.AppliancePowerBoard2]: () => powerBoard(2),
  [IconName.ApplianceOvra]: () => hub(disc(12, 12, 2)),
  [IconName.ApplianceOvraE]: () => hub(placed(mdiLightningBolt, 0.55, 12, 12)),
  // Angles grow clockwise from the right, so 225 to 315 passes over the top and both arcs curve
  // above the body.
  [IconName.Ovra]: () =>
    frame(6, 10, 12, 12, 3.5) + disc(12, 16, 1.5) + arc(12, 12, 6.5, 225, 315) + arc(12, 12, 10, 225, 315),
  // The neck starts at y 17, half a unit above the ring's lower edge, so that the two join.
  [IconName.ApplianceFan]: () =>
    ring(12, 9, 8.5, 1.5) + placed(mdiFan, 0.6, 12, 9) + box(11, 17, 2, 4) + box(7, 21, 10, 2, 1),
  [IconName.ApplianceWindowAC]: () =>
    frame(1.5, 4, 21, 16, 2) + ring(15.5, 12, 4.5) + box(5, 8, 4, 2) + box(5, 11, 4, 2) + box(5, 14, 4, 2),
  [IconName.MorninPlus]: () =>
    box(2, 2, 20, 2, 1) + "M4,5H12C12,10 10,13 6.5,14.5V21H4Z" + placed(mdiPlusThick, 0.55, 16, 14),
  // This glyph also stands for an air conditioner's automatic mode, so it shows no battery.
  [IconName.BatteryAuto]: auto,
  [IconName.BatteryQuickCharge]: () => battery(mdiLightningBolt, 0.55),
  [IconName.BatteryRestart]: () => battery(mdiRestart, 0.45),
  [IconName.Batteryother]: () => battery(mdiDotsVertical, 0.7),
  [IconName.TaveloGreen]: () => brand(mdiLeaf),
  [IconName.Voltiq]: () => brand(mdiLightningBolt),
  [IconName.ControlRoundRect]: () => box(2, 6, 20, 12, 4),
  [IconName.ControlRoundRectLine]: () => frame(2, 6, 20, 12, 4),
  [IconName.Dash]: () => box(7, 11, 10, 2),
  [IconName.Legend]: () => box(3, 3, 18, 18, 4),
  [IconName.Reorder4Lines]: () => [5, 9, 13, 17].map((y) => box(4, y, 16, 1.5, 0.75)).join(""),
};
