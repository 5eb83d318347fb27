import { Path } from "react-native-svg";

import { ChartColors, ChartOpacity, ChartStrokeWidth } from "../constants";
import type { Area } from "./areas";

export const AreaPaths = ({ areas }: { areas: Area[] }) =>
  areas
    .filter(({ path }) => path)
    .map(({ kind, path }) => (
      <Path
        key={kind}
        d={path}
        {...ChartColors[kind]}
        fillOpacity={ChartOpacity}
        strokeLinejoin="round"
        strokeWidth={ChartStrokeWidth}
      />
    ));
