/*
 * Draws the ENE-FARM as an SVG in the colours of usePictureColors. Later shapes cover earlier
 * ones, so the order matters: the pipes and feet come first, then the floor and the two casings
 * hide their ends.
 */
import { Circle, Path, Rect } from "react-native-svg";

import { usePictureColors } from "@/assets/furniture";
import { Canvas } from "@/assets/pictures";

/** The picture shows the hot-water tank and the fuel cell that is piped to it. */
export function EneFarmPicture() {
  const colors = usePictureColors();
  const casing = { fill: colors.paper, stroke: colors.soft, strokeWidth: 2 };
  // Paths spread this first and then set their own stroke or width, which replaces the default.
  // The const assertion keeps "round" a literal, as the type of strokeLinecap demands.
  const line = { fill: "none", stroke: colors.soft, strokeLinecap: "round", strokeWidth: 3 } as const;
  // The size matches the width of 151 and height of 182 that the control screen reserves. The
  // floor fills it to the edge, as 174 + 8 = 182.
  return (
    <Canvas size={[151, 182]}>
      <Path {...line} d="M80 112H96M80 146H96" stroke={colors.aqua} strokeWidth={5} />
      <Path
        {...line}
        d="M18 166V175M68 166V175M104 166V175M134 166V175"
        stroke={colors.ink}
        strokeWidth={7}
      />
      <Rect fill={colors.sand} height={8} rx={4} width={151} y={174} />

      <Rect {...casing} height={166} rx={10} width={76} x={5} y={2} />
      <Rect fill={colors.ink} height={14} rx={5} width={44} x={21} y={16} />
      <Path {...line} d="M29 23H43" stroke={colors.aqua} />
      <Circle cx={57} cy={23} fill={colors.sun} r={2.5} />
      <Path {...line} d="M6 44H80M6 132H80" strokeWidth={2} />
      <Path d="M43 66C51 77 58 85 58 94A15 15 0 0 1 28 94C28 85 35 77 43 66Z" fill={colors.aqua} />
      <Path {...line} d="M36 95A8 8 0 0 0 42 102" stroke={colors.paper} strokeWidth={2.5} />
      <Path {...line} d="M23 145H63M23 155H63" />

      <Rect {...casing} height={108} rx={10} width={54} x={92} y={60} />
      <Path {...line} d="M93 132H145" strokeWidth={2} />
      <Path
        d="M123 77L108 99H118L115 115L130 93H120Z"
        fill={colors.sun}
        stroke={colors.sun}
        strokeLinejoin="round"
        strokeWidth={3}
      />
      <Path {...line} d="M106 145H132M106 155H132" />
    </Canvas>
  );
}
