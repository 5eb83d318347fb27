import type { ReactNode } from "react";
import { Circle, G, Path, Rect } from "react-native-svg";

import type { IconName } from "@/model/iconNames";
import { GRID, useGlyph } from "@/ui/icons/glyphs";
import { useTheme } from "@/ui/theme";

const light = {
  wall: "#FFF5E9",
  paper: "#FFFFFF",
  shade: "#DCE3E8",
  ink: "#285768",
  soft: "#95AEBF",
  sand: "#E5D7C2",
  wood: "#BC9D6F",
  aqua: "#5CD5D9",
  sun: "#FED055",
  leaf: "#6CC49A",
};

const dark: typeof light = {
  wall: "#2F3437",
  paper: "#56616A",
  shade: "#3F484E",
  ink: "#B9CFDD",
  soft: "#6F8EA2",
  sand: "#8A7C68",
  wood: "#A58A61",
  aqua: "#41CBD2",
  sun: "#E5C46A",
  leaf: "#4E9C76",
};

export type PictureColors = typeof light;

export const pictureColors = (theme: "light" | "dark"): PictureColors => (theme === "light" ? light : dark);
export const usePictureColors = (): PictureColors => pictureColors(useTheme().currentTheme);

interface Place {
  x: number;
  y: number;
  scale?: number;
}

interface PieceProps extends Place {
  colors: PictureColors;
}

const At = ({ x, y, scale = 1, children }: Place & { children: ReactNode }) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>{children}</G>
);

interface GlyphProps extends Place {
  name: IconName;
  size: number;
  color: string;
}

export function Glyph({ name, size, color, x, y }: GlyphProps) {
  const path = useGlyph(name);
  return (
    <At x={x} y={y} scale={size / GRID}>
      <Path d={path} fill={color} />
    </At>
  );
}

/** The sofa measures 110 by 58. */
export const Sofa = ({ colors, ...place }: PieceProps) => (
  <At {...place}>
    <Path d="M14 50V58M96 50V58" stroke={colors.wood} strokeWidth={5} strokeLinecap="round" />
    <Rect x={10} width={90} height={44} rx={12} fill={colors.ink} />
    <Rect x={16} y={24} width={78} height={22} rx={6} fill={colors.soft} />
    <Path d="M55 26V44" stroke={colors.ink} strokeWidth={1.5} />
    <Rect y={18} width={22} height={34} rx={10} fill={colors.ink} />
    <Rect x={88} y={18} width={22} height={34} rx={10} fill={colors.ink} />
  </At>
);

/** The lamp measures 36 by 110. */
export const Lamp = ({ colors, ...place }: PieceProps) => (
  <At {...place}>
    <Rect x={16.5} y={28} width={3} height={80} fill={colors.wood} />
    <Rect x={6} y={106} width={24} height={4} rx={2} fill={colors.wood} />
    <Path d="M9 0H27L36 32H0Z" fill={colors.sun} />
  </At>
);

/** The plant measures 48 by 76. */
export const Plant = ({ colors, ...place }: PieceProps) => (
  <At {...place}>
    <Path d="M24 54C8 46 0 32 4 16C18 24 24 38 24 54Z" fill={colors.leaf} />
    <Path d="M24 54C40 46 48 32 44 16C30 24 24 38 24 54Z" fill={colors.leaf} />
    <Path d="M24 54C16 36 17 14 24 0C31 14 32 36 24 54Z" fill={colors.leaf} />
    <Path d="M10 52H38L34 76H14Z" fill={colors.wood} />
  </At>
);

/** The air conditioner measures 90 by 30. */
export const AirConditioner = ({ colors, ...place }: PieceProps) => (
  <At {...place}>
    <Rect width={90} height={30} rx={8} fill={colors.paper} stroke={colors.soft} strokeWidth={1.5} />
    <Rect x={10} y={20} width={70} height={3.5} rx={1.75} fill={colors.soft} />
    <Circle cx={79} cy={9} r={2} fill={colors.aqua} />
  </At>
);

/** The television measures 104 by 74. */
export const Television = ({ colors, ...place }: PieceProps) => (
  <At {...place}>
    <Rect width={104} height={62} rx={5} fill={colors.ink} />
    <Rect x={5} y={5} width={94} height={52} rx={2} fill={colors.soft} />
    <Path d="M5 57L40 26L62 44L76 34L99 53V57Z" fill={colors.aqua} opacity={0.6} />
    <Rect x={32} y={68} width={40} height={5} rx={2.5} fill={colors.ink} />
    <Rect x={49} y={60} width={6} height={10} fill={colors.ink} />
  </At>
);

/** The window measures 80 by 90. */
export const Window = ({ colors, ...place }: PieceProps) => (
  <At {...place}>
    <Rect width={80} height={90} rx={6} fill={colors.paper} />
    <Rect x={6} y={6} width={68} height={78} rx={2} fill={colors.aqua} opacity={0.45} />
    <Circle cx={54} cy={28} r={10} fill={colors.sun} />
    <Path d="M6 84V66Q24 52 42 64T74 60V84Z" fill={colors.leaf} opacity={0.7} />
    <Path d="M40 6V84M6 45H74" stroke={colors.paper} strokeWidth={4} />
  </At>
);

/** The hub measures 40 by 40 and has its waves above it. */
export const Hub = ({ colors, ...place }: PieceProps) => (
  <At {...place}>
    <Path
      d="M10 -8A14 14 0 0 1 30 -8M3 -15A24 24 0 0 1 37 -15"
      fill="none"
      stroke={colors.aqua}
      strokeWidth={3.5}
      strokeLinecap="round"
    />
    <Rect width={40} height={40} rx={11} fill={colors.paper} stroke={colors.soft} strokeWidth={1.5} />
    <Circle cx={20} cy={20} r={4.5} fill={colors.ink} />
  </At>
);

/** The phone measures 70 by 130. Its children stand on the screen, which begins at 6, 10 and measures 58 by 110. */
export const Phone = ({ colors, children, ...place }: PieceProps & { children?: ReactNode }) => (
  <At {...place}>
    <Rect width={70} height={130} rx={13} fill={colors.ink} />
    <Rect x={6} y={10} width={58} height={110} rx={6} fill={colors.paper} />
    {children}
  </At>
);

/** The battery measures 56 by 84. */
export const StorageBattery = ({ colors, ...place }: PieceProps) => (
  <At {...place}>
    <Rect width={56} height={84} rx={9} fill={colors.paper} stroke={colors.soft} strokeWidth={2} />
    <Rect x={23} y={13} width={10} height={6} rx={2} fill={colors.ink} />
    <Rect x={15} y={18} width={26} height={50} rx={5} fill="none" stroke={colors.ink} strokeWidth={3} />
    <Rect x={20} y={34} width={16} height={29} rx={2} fill={colors.leaf} />
  </At>
);

/** The heat pump and its tank measure 96 by 92. */
export const WaterHeater = ({ colors, ...place }: PieceProps) => (
  <At {...place}>
    <Path d="M38 80H52" stroke={colors.soft} strokeWidth={4} />
    <Rect width={40} height={92} rx={8} fill={colors.paper} stroke={colors.soft} strokeWidth={2} />
    <Path d="M20 22C26 31 30 36 30 42A10 10 0 0 1 10 42C10 36 14 31 20 22Z" fill={colors.aqua} />
    <Rect
      x={48}
      y={54}
      width={48}
      height={38}
      rx={6}
      fill={colors.paper}
      stroke={colors.soft}
      strokeWidth={2}
    />
    <Circle cx={68} cy={73} r={12} fill={colors.shade} />
    {[0, 120, 240].map((angle) => (
      <Path
        key={angle}
        d="M68 73C62 72 60 65 65 63C70 61 73 67 68 73Z"
        fill={colors.ink}
        transform={`rotate(${angle} 68 73)`}
      />
    ))}
  </At>
);

/** The remote control measures 96 by 30. It lies on its side and points to the right. */
export const RemoteControl = ({ colors, ...place }: PieceProps) => (
  <At {...place}>
    <Rect width={96} height={30} rx={10} fill={colors.ink} />
    <Circle cx={79} cy={15} r={6} fill={colors.aqua} />
    {[16, 30, 44, 58].map((x) => (
      <Path
        key={x}
        d={`M${x} 10h0.1M${x} 20h0.1`}
        stroke={colors.paper}
        strokeWidth={5.5}
        strokeLinecap="round"
      />
    ))}
  </At>
);

/** The open box measures 84 by 50. */
export const OpenBox = ({ colors, ...place }: PieceProps) => (
  <At {...place}>
    <Path d="M12 12L0 2M72 12L84 2" stroke={colors.wood} strokeWidth={6} strokeLinecap="round" />
    <Rect x={12} y={10} width={60} height={40} rx={3} fill={colors.sand} />
    <Rect x={12} y={10} width={60} height={9} rx={3} fill={colors.wood} />
    <Path d="M34 32H50" stroke={colors.wood} strokeWidth={4} strokeLinecap="round" />
  </At>
);

/** Spread these props on a path to draw it as a line with round ends and corners. */
export const round = { fill: "none", strokeLinecap: "round", strokeLinejoin: "round" } as const;
