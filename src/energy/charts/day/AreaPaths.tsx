/*
 * Turns a day's areas into SVG paths in the given order, so later areas lie over earlier ones, and
 * skips those whose path is empty.
 */
import { Path } from "react-native-svg";

import { ChartColors, ChartOpacity, ChartStrokeWidth, VeilOpacity } from "../constants";
import type { Area } from "./areas";

export const AreaPaths = ({ areas }: { areas: Area[] }) =>
  areas
    .filter(({ path }) => path)
    .map(({ kind, path, isVeil }) => (
      <Path
        key={kind}
        d={path}
        {...ChartColors[kind]}
        fillOpacity={isVeil ? VeilOpacity : ChartOpacity}
        strokeLinejoin="round"
        strokeWidth={ChartStrokeWidth}
      />
    ));
