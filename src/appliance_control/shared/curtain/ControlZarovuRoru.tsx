import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

import type { ZarovuRoruControlParams, ZarovuRoruState } from "@/model/appliance";
import { toggled } from "@/model/values";
import { isSmallHeightScreen } from "@/ui/layout";
import { useTheme } from "@/ui/theme";
import { withHaptic } from "@/ui/utils";

import { CAPTION, commandArea } from "./commandArea";
import { Command, HiSpeedModeButton, UnitToggle } from "./curtainButtons";

interface ControlZarovuRoruProps {
  zarovuRoru: Partial<ZarovuRoruState>;
  /** When these are given, the view starts from them and ignores the values in `zarovuRoru`. */
  initialParams?: ZarovuRoruControlParams;
  /** This reports the units and the mode on mount and at each change, and whether they are the stored ones. */
  onUpdate?: (params: ZarovuRoruControlParams, isFromStore: boolean) => void;
  /** This reports the units, the mode and the command when a command is tapped. */
  onCommand?: (params: ZarovuRoruControlParams) => void;
  /** When this is given, a tapped command stays selected. It is called at the start and after every change. */
  onParamsUpdate?: (params: ZarovuRoruControlParams) => void;
}

const storedSettings = ({ devices = [], hi_speed_mode }: Partial<ZarovuRoruState>) =>
  ({
    hi_speed_mode: hi_speed_mode ? "on" : "off",
    mornin_plus_ids: devices
      .filter(({ active }) => active)
      .map(({ id }) => id)
      .join(),
  }) satisfies ZarovuRoruControlParams;

const idsOf = ({ mornin_plus_ids }: ZarovuRoruControlParams): string[] =>
  mornin_plus_ids ? mornin_plus_ids.split(",") : [];

/** The user chooses which curtain openers take part, how fast they run and what they do. The parent sends it. */
export function ControlZarovuRoru({
  zarovuRoru,
  initialParams,
  onUpdate,
  onCommand,
  onParamsUpdate,
}: ControlZarovuRoruProps) {
  const [params, setParams] = useState<ZarovuRoruControlParams>({
    ...storedSettings(zarovuRoru),
    ...initialParams,
  });
  const [stored, setStored] = useState(zarovuRoru);
  const [isFromStore, setFromStore] = useState(true);
  if (!initialParams && stored !== zarovuRoru) {
    setStored(zarovuRoru);
    setFromStore(true);
    setParams({ ...params, ...storedSettings(zarovuRoru) });
  }

  const { hi_speed_mode, mornin_plus_ids, command } = params;
  const reportUpdate = useEffectEvent(() => {
    onUpdate?.({ hi_speed_mode, mornin_plus_ids }, isFromStore);
  });
  const reportParams = useEffectEvent(() => {
    onParamsUpdate?.(params);
  });
  useEffect(() => reportUpdate(), [hi_speed_mode, mornin_plus_ids]);
  useEffect(() => reportParams(), [hi_speed_mode, mornin_plus_ids, command]);

  const change = (settings: ZarovuRoruControlParams) => {
    setFromStore(false);
    setParams({ ...params, ...settings });
  };
  const chosen = idsOf(params);
  const toggleUnit = (id: string) => {
    const ids = toggled(chosen, id);
    change({ mornin_plus_ids: ids.join() });
  };
  const run = (tapped: ZarovuRoruControlParams["command"]) => {
    const next = { ...params, command: tapped };
    onCommand?.(next);
    if (onParamsUpdate) setParams(next);
  };

  return (
    <Layout
      commands={(["open", "close", "stop"] as const).map((name) => (
        <Command isChosen={name === command} key={name} name={name} onPress={withHaptic(() => run(name))} />
      ))}
      speed={
        <HiSpeedModeButton
          isOn={hi_speed_mode === "on"}
          onPress={withHaptic(() => change({ hi_speed_mode: hi_speed_mode === "on" ? "off" : "on" }))}
        />
      }
      units={zarovuRoru.devices?.map((unit) => (
        <UnitToggle
          isChosen={chosen.includes(unit.id)}
          key={unit.id}
          onPress={withHaptic(() => toggleUnit(unit.id))}
          unit={unit}
        />
      ))}
    />
  );
}

type LayoutProps = Record<"units" | "speed" | "commands", ReactNode>;

function Layout({ units, speed, commands }: LayoutProps) {
  const window = useWindowDimensions();
  const { divider } = useTheme().themeColors.elements;
  const [height, setHeight] = useState(0);
  // On a phone that lies on its side the commands stand beside the rest.
  const isLow = isSmallHeightScreen(window.height) && window.width > window.height;
  const controlHeight = isLow ? height : 0.75 * height;
  const half = Math.max(window.width, window.height) / 2;
  const lineWidth = half + 48 > window.width ? window.width - 48 : half;
  const line = { width: lineWidth, height: StyleSheet.hairlineWidth, backgroundColor: divider };
  const marginBottom = isLow ? CAPTION : 0.15 * window.height;
  const commandBox = <View style={commandArea(controlHeight, marginBottom)}>{commands}</View>;
  const content = isLow ? (
    <>
      <View style={styles.side}>
        <View style={styles.units}>{units}</View>
        <View style={styles.speed}>{speed}</View>
      </View>
      <View style={[styles.side, styles.speed]}>{commandBox}</View>
    </>
  ) : (
    <>
      <View style={styles.units}>{units}</View>
      <View style={line} />
      <View style={{ height: controlHeight, alignItems: "center" }}>
        <View style={styles.speed}>{speed}</View>
        {commandBox}
      </View>
    </>
  );
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.view, isLow && styles.sideBySide]}
    >
      {height > 0 && content}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: "center" },
  sideBySide: { flexDirection: "row", alignItems: "stretch" },
  side: { flex: 1, alignItems: "center" },
  units: {
    flex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    gap: 24,
    alignItems: "center",
    alignContent: "center",
    justifyContent: "center",
  },
  speed: { flex: 1, justifyContent: "center" },
});
