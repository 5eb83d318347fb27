import { Circle, G, Path } from "react-native-svg";

import { i18n, type TextKey } from "@/i18n";
import { ChartText, formatter, linePath, type Point } from "@/ui/charts";
import { CommonColors, useTheme } from "@/ui/theme";

import type { LivePower } from "../state/livePower";

/** All points are in the coordinates of the house's picture. */
interface Label {
  text: TextKey;
  /** The guide line starts with a dot at its equipment. */
  dot: Point;
  guide: Point[];
  at: Point;
  /** A label stands under its guide line's end, or level with it. */
  position: "bottom" | "left" | "right";
  align: "left" | "center";
}

// prettier-ignore
const LABELS: Record<keyof LivePower, Label> = {
  home: { text: "Home", dot: [286, 204], guide: [[286, 208], [286, 222]], at: [286, 222], position: "bottom", align: "center" },
  solar: { text: "Solar", dot: [144, 81], guide: [[144, 78], [144, 48], [44, 48]], at: [2, 48], position: "left", align: "left" },
  fuelCell: { text: "EneFarm", dot: [215, 272], guide: [[215, 272], [215, 296], [236, 296]], at: [240, 296], position: "right", align: "left" },
  battery: { text: "Battery", dot: [158, 262], guide: [[158, 265], [158, 288]], at: [158, 288], position: "bottom", align: "center" },
  evcd: { text: "V2H", dot: [104, 254], guide: [[104, 256], [104, 296], [76, 296]], at: [50, 296], position: "left", align: "left" },
  grid: { text: "Grid", dot: [22, 155], guide: [[22, 158], [22, 177]], at: [2, 177], position: "bottom", align: "left" },
};

const FLOWS = Object.keys(LABELS) as (keyof LivePower)[];

/** The values have no sign, because the flows show the direction. */
const toWatts = (watts: number) => `${formatter.format(Math.abs(watts))}W`;

export const spokenFlows = (power: LivePower): string =>
  FLOWS.map((flow) => {
    const watts = power[flow];
    const name = i18n.t(LABELS[flow].text);
    return watts === undefined ? name : `${name} ${toWatts(watts)}`;
  }).join(", ");

/** This grey shows on the dark roof as well as on the page. */
const GUIDE_COLOR = CommonColors.monochrome.grey500;

/** The width is an estimate: Japanese letters are square, and Latin ones about half as wide. */
const widthOf = (text: string) => text.length * (/^[ -~]*$/.test(text) ? 6.5 : 11);

function EnergyLabel({ label, watts, ratio }: { label: Label; watts?: number; ratio: number }) {
  const { primary } = useTheme().themeColors.elements;
  const text = i18n.t(label.text);
  const scaled = ([x, y]: Point): Point => [x * ratio, y * ratio];
  const [x, y] = scaled(label.at);
  const [dotX, dotY] = scaled(label.dot);
  const baseline = y + (label.position === "bottom" ? 11 : 4.5);
  // A guide line that runs towards a label stops short of its text.
  const leftmost = label.position === "left" ? x + widthOf(text) + 3 : 0;
  const guide = label.guide
    .map(scaled)
    .map(([guideX, guideY]): Point => [Math.max(guideX, leftmost), guideY]);
  // On the smallest phones neighbouring values would touch at their full size.
  const fontSize = ratio < 0.85 ? 15 : 17;
  return (
    <G>
      <Circle cx={dotX} cy={dotY} r={2} fill={GUIDE_COLOR} />
      <Path d={linePath(guide)} fill="none" stroke={GUIDE_COLOR} strokeDasharray="2 2" />
      <ChartText text={text} x={x} y={baseline} alignText={label.align} />
      {watts !== undefined && (
        <ChartText
          text={toWatts(watts)}
          x={x}
          y={baseline + fontSize + 3}
          fontSize={fontSize}
          color={primary.highEmphasis}
          alignText={label.align}
        />
      )}
    </G>
  );
}

export const EnergyLabels = ({ power, ratio }: { power: LivePower; ratio: number }) =>
  FLOWS.map((flow) => <EnergyLabel key={flow} label={LABELS[flow]} watts={power[flow]} ratio={ratio} />);
