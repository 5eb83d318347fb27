/*
 * Composes the energy picture from back to front: garden, house, wires, pole, switchboard and
 * equipment. The enables mask decides what the home has. A measured kind gets its wire and its
 * picture, and an unmeasured one loses the wire and shows a dashed outline. Painting the
 * switchboard and the equipment after the wires hides the loose ends.
 */
import { G, Path } from "react-native-svg";

import { Canvas } from "@/assets/pictures";
import { type EnergyChartKey, EnergyGraphUIEnables } from "@/store/rootState";

import { Building, Switchboard } from "./Building";
import { EQUIPMENT } from "./equipment";
import { Garden, Pole } from "./Garden";
import { useHouseColors } from "./houseColors";
import { HOUSE_SIZE, WIRES } from "./wires";

interface Props {
  /** Equipment that the hub doesn't measure leaves only its outline. */
  enables: number;
  width: number;
  height: number;
}

export function HousePicture({ enables, width, height }: Props) {
  const colors = useHouseColors();
  // Home and Grid count as present whatever the mask says. The brackets around the & are needed,
  // because !== binds more tightly and would be evaluated first.
  const has = (kind: EnergyChartKey) =>
    kind === "Home" || kind === "Grid" || (enables & EnergyGraphUIEnables[kind]) !== 0;
  // The wires inherit these from their group, while each dashed outline takes them directly.
  const line = {
    fill: "none",
    stroke: colors.soft,
    strokeLinecap: "round",
    strokeLinejoin: "round",
  } as const;
  return (
    <Canvas size={HOUSE_SIZE} width={width} height={height}>
      <Garden colors={colors} />
      <Building colors={colors} />
      <G {...line} strokeWidth={2} opacity={0.7}>
        {(Object.keys(WIRES) as EnergyChartKey[]).filter(has).map((kind) => (
          <Path key={kind} d={WIRES[kind].d} />
        ))}
      </G>
      <Pole colors={colors} />
      <Switchboard colors={colors} />
      {EQUIPMENT.map(({ kind, Picture, outline }) =>
        has(kind) ? (
          <Picture key={kind} colors={colors} />
        ) : (
          <Path key={kind} d={outline} {...line} strokeWidth={1.5} strokeDasharray="2 4" />
        ),
      )}
    </Canvas>
  );
}
