import { Circle, G, Path, Svg } from "react-native-svg";

/** The logotype shows a roof with somebody at home, above the product's name. */
export const Logotype = () => (
  <Svg width={153} height={101} viewBox="0 0 153 101">
    <G fill="none" stroke="#E5D7C2" strokeWidth={5} strokeLinecap="round" strokeLinejoin="round">
      <Path strokeWidth={6} d="M52.5 33L76.5 9L100.5 33" />
      <Path d="M10 63V88Q10 94.5 16 94.5H18M4 73.5H18" />
      <Circle cx={37} cy={84} r={10.5} />
      <Path d="M47.5 73.5V94.5" />
      <Path d="M57 73.5L67.5 94.5L78 73.5" />
      <Path d="M87 84H108A10.5 10.5 0 1 0 104.9 91.4" />
      <Path d="M117.5 63V94.5" />
      <Circle cx={137.5} cy={84} r={10.5} />
    </G>
    <Circle cx={76.5} cy={38} r={7} fill="#E5D7C2" />
  </Svg>
);
