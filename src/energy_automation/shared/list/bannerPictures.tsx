import type { ReactNode } from "react";
import { Circle, Path, Rect } from "react-native-svg";

import { AirConditioner, pictureColors, StorageBattery, WaterHeater } from "@/assets/furniture";
import { Canvas } from "@/assets/pictures";

// The bands behind these pictures are light in either theme.
const colors = pictureColors("light");

const Banner = ({ children }: { children: ReactNode }) => (
  <Canvas height="100%" size={[280, 120]} width="100%">
    {children}
  </Canvas>
);

/** The chart measures 120 by 84 and shows a day's prices with the hours in which the automation acts. */
const Prices = ({ x }: { x: number }) => (
  <>
    <Rect fill={colors.paper} height={84} rx={10} width={120} x={x} y={18} />
    <Rect fill={colors.aqua} height={64} opacity={0.4} rx={4} width={30} x={x + 68} y={28} />
    <Path
      d={`M${x + 12} 74q12 -18 22 -6t24 8t25 -38q10 0 25 34`}
      fill="none"
      stroke={colors.ink}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={3}
    />
  </>
);

export const JepxSemBanner = () => (
  <Banner>
    <Prices x={10} />
    <AirConditioner colors={colors} scale={1.3} x={152} y={24} />
    <Path
      d="M184 76q-6 9 0 20M210 76q-6 9 0 20M236 76q-6 9 0 20"
      fill="none"
      stroke={colors.aqua}
      strokeLinecap="round"
      strokeWidth={4}
    />
  </Banner>
);

export const EcoCuteBanner = () => (
  <Banner>
    <Circle cx={42} cy={34} fill={colors.sun} r={18} />
    <Path d="M78 96V106M118 96V106" stroke={colors.wood} strokeLinecap="round" strokeWidth={4} />
    <Path d="M70 58H126L140 96H56Z" fill={colors.ink} />
    <Path d="M89 58L84 96M107 58L112 96M63 77H133" stroke={colors.soft} strokeWidth={2} />
    <WaterHeater colors={colors} x={164} y={14} />
  </Banner>
);

export const StorageBatteryBanner = () => (
  <Banner>
    <Prices x={36} />
    <StorageBattery colors={colors} x={186} y={18} />
  </Banner>
);
