/*
 * Draws a picture that looks like a QR code but encodes nothing. The dots are computed once, at
 * loading, by a fixed formula, so the picture is always the same.
 */
import { Path, Rect } from "react-native-svg";

import { pictureColors } from "@/assets/furniture";
import { Canvas } from "@/assets/pictures";

const MODULES = 21;
const MARGIN = 3;
const SIDE = MODULES + 2 * MARGIN;
const FAR = MODULES - 7;

/**
 * This keeps dots out of three corners, each 7 modules plus a gap of 1. With FAR at 14, columns 13
 * to 20 are free at the top right.
 */
const isNearCorner = (x: number, y: number) =>
  (x < 8 || y < 8) && [x, y].every((at) => at < 8 || at >= FAR - 1);

/** The dots follow no code's rules, so that no reader finds anything in them. */
const DOTS = Array.from(
  { length: MODULES ** 2 },
  (_, index) => [index % MODULES, Math.floor(index / MODULES)] as const,
)
  .filter(([x, y]) => !isNearCorner(x, y) && (7 * x * x + 13 * y * y + 5 * x * y + x) % 11 < 5)
  .map(([x, y]) => `M${x} ${y}h1v1h-1z`)
  .join("");

/**
 * Squares of 7, 5 and 3 are nested, and the even-odd fill leaves the middle one as a light ring.
 */
const corner = (x: number, y: number) => `M${x} ${y}h7v7h-7zm1 1h5v5h-5zm1 1h3v3h-3z`;

export function SampleQRCode({ size }: { size: number }) {
  const { paper, ink } = pictureColors("light");
  return (
    <Canvas height={size} size={[SIDE, SIDE]} width={size}>
      <Rect width={SIDE} height={SIDE} rx={2} fill={paper} />
      <Path
        d={DOTS + corner(0, 0) + corner(FAR, 0) + corner(0, FAR)}
        fill={ink}
        fillRule="evenodd"
        transform={`translate(${MARGIN} ${MARGIN})`}
      />
    </Canvas>
  );
}
