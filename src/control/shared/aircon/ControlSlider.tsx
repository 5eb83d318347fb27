import { useEffect, useEffectEvent, useRef, useState } from "react";
import {
  Animated,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { LinearGradient, Rect, Stop, Svg } from "react-native-svg";

import { i18n } from "@/i18n";
import type { AirConMode } from "@/model/aircon";
import { clamp } from "@/model/values";
import { adjustable, answerKey, focusRing, keepsTouches, type KeyEvent, useDrag } from "@/ui/press";
import { Caption1Text, LargeTitleText } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";
import { hapticFeedback } from "@/ui/utils";

import { indexAt, indexOfTemperature, levelAt, temperatureLabel } from "./temperatureScale";

interface ControlSliderProps {
  /** The mode's temperatures are listed in ascending order. */
  range: string[];
  mode: AirConMode;
  temperature: string;
  /** With a unit other than "c" or "f", the value reads as a difference in kelvin. */
  unit: string;
  /** This is called at every step while the finger moves. */
  onValueChange?: (temperature: string) => void;
  /** This is called when the finger lifts. */
  onRelease?: (temperature: string) => void;
  isSmallScreen: boolean;
  style?: StyleProp<ViewStyle>;
}

/** This much of the column always stays beneath the level, for the grabber and the temperature. */
const FOOT = 96;
const SIZES = { normal: { width: 153, height: 270 }, small: { width: 125, height: 180 } };

const { amber, blue, green, sand } = CommonColors;
const TINTS: Record<AirConMode, [upper: string, lower: string] | undefined> = {
  "": undefined,
  blow: undefined,
  auto: [sand.sand100, sand.sand50],
  cool: [blue.blue200, blue.blue100],
  dry: [green.green200, green.green100],
  warm: [amber.amber300, amber.amber200],
};

/** The user sets the target temperature by dragging the level of a tinted column. */
export function ControlSlider({ range, mode, isSmallScreen, style, ...props }: ControlSliderProps) {
  const { disabled } = useTheme().themeColors.surface;
  const size = isSmallScreen ? SIZES.small : SIZES.normal;
  // The fan-only mode has no temperature, and for other modes the cloud may list none.
  const isPlain = mode === "blow" || range.length === 0;
  return (
    <View style={[styles.frame, size, isPlain && { backgroundColor: disabled }, style]}>
      {!isPlain && <Tint mode={mode} />}
      {!isPlain && range.length > 1 && (
        <Column
          {...props}
          height={size.height}
          key={`${mode} ${size.height} ${range.join()}`}
          range={range}
        />
      )}
    </View>
  );
}

function Tint({ mode }: { mode: AirConMode }) {
  const tint = TINTS[mode];
  if (!tint) return null;
  return (
    <Svg height="100%" style={[StyleSheet.absoluteFill]} width="100%">
      <LinearGradient id={`tint-${mode}`} x1="0" x2="0" y1="0.5" y2="1">
        <Stop offset="0" stopColor={tint[0]} />
        <Stop offset="1" stopColor={tint[1]} />
      </LinearGradient>
      <Rect fill={`url(#tint-${mode})`} height="100%" width="100%" />
    </Svg>
  );
}

type ColumnProps = Omit<ControlSliderProps, "isSmallScreen" | "mode" | "style"> & { height: number };

/** The column is mounted anew for another mode, range or size. */
function Column({ range, temperature, unit, onValueChange, onRelease, height }: ColumnProps) {
  const { disabled } = useTheme().themeColors.surface;
  const length = height - FOOT;
  const count = range.length;
  const [index, setIndex] = useState(() => indexOfTemperature(temperature, range));
  const [level] = useState(() => new Animated.Value(levelAt(index, count, length)));
  const drag = useRef({ level: levelAt(index, count, length), startLevel: 0, startY: 0, index });
  const settled = useRef(temperature);
  const isMoving = useRef(false);
  const isStepping = useRef(false);

  const moveTo = (next: number) => {
    drag.current.level = next;
    level.setValue(next);
  };
  const place = useEffectEvent(() => {
    // A refresh doesn't take the level away from the finger.
    if (isMoving.current) return;
    // A value that the finger has just chosen stays where the finger left it, perhaps between two steps.
    const isKnown = settled.current === temperature;
    settled.current = "";
    if (isKnown) return;
    const next = indexOfTemperature(temperature, range);
    drag.current.index = next;
    setIndex(next);
    moveTo(levelAt(next, count, length));
    // A finger that rests on the column goes on from here.
    drag.current.startLevel = drag.current.level;
  });
  useEffect(() => place(), [temperature]);

  const follow = (next: number) => {
    isMoving.current = true;
    moveTo(next);
    const reached = indexAt(next, count, length);
    if (reached === drag.current.index) return;
    drag.current.index = reached;
    setIndex(reached);
    hapticFeedback("impactLight");
    const value = range[reached];
    if (value) onValueChange?.(value);
  };
  const release = () => {
    isMoving.current = false;
    const value = range[drag.current.index];
    if (!value) return;
    settled.current = value;
    onRelease?.(value);
  };

  const onGrant = ({ nativeEvent }: GestureResponderEvent) => {
    const held = clamp(drag.current.level, 0, length);
    drag.current = { ...drag.current, startLevel: held, startY: nativeEvent.pageY };
  };
  const onMove = ({ nativeEvent }: GestureResponderEvent) =>
    follow(drag.current.startLevel + nativeEvent.pageY - drag.current.startY);
  const dragHandlers = useDrag(onGrant, onMove, release);

  const stepBy = (steps: number) => {
    const next = clamp(drag.current.index + steps, 0, count - 1);
    follow(levelAt(next, count, length));
  };
  // A held arrow key repeats, so the temperature is only chosen when the key is released, as with a finger.
  const endSteps = () => {
    if (isStepping.current) release();
    isStepping.current = false;
  };
  const keys: object = {
    onKeyDown: (event: KeyEvent) => {
      const step = (steps: number) => () => {
        isStepping.current = true;
        stepBy(steps);
      };
      answerKey(event, { ArrowUp: step(1), ArrowRight: step(1), ArrowDown: step(-1), ArrowLeft: step(-1) });
    },
    onKeyUp: endSteps,
    onBlur: endSteps,
  };

  const top = level.interpolate({ inputRange: [0, length], outputRange: [0, length], extrapolate: "clamp" });
  const label = temperatureLabel(range[index] ?? "", range, unit);
  return (
    <View
      {...keys}
      {...dragHandlers}
      {...adjustable}
      aria-label={i18n.t("Target temp")}
      aria-valuemax={count - 1}
      aria-valuemin={0}
      aria-valuenow={index}
      aria-valuetext={label}
      onAccessibilityAction={({ nativeEvent }) => {
        stepBy(nativeEvent.actionName === "increment" ? 1 : -1);
        release();
      }}
      onMoveShouldSetResponder={() => true}
      style={[StyleSheet.absoluteFill, styles.column, focusRing, keepsTouches]}
      tabIndex={0}
    >
      <Animated.View
        pointerEvents="none"
        style={[styles.cover, { height, top: -height, transform: [{ translateY: top }] }]}
      >
        <View style={[StyleSheet.absoluteFill, { backgroundColor: disabled }]} />
        <View style={styles.grabber} />
      </Animated.View>
      <View pointerEvents="none" style={styles.reading}>
        <Caption1Text style={styles.ink}>{i18n.t("Target temp")}</Caption1Text>
        <LargeTitleText style={styles.ink}>{label}</LargeTitleText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: 18, overflow: "hidden" },
  column: { borderRadius: 18, justifyContent: "flex-end", cursor: "pointer" },
  /** The cover hides the column above the level and carries the grabber. It lies under the focus ring. */
  cover: { position: "absolute", right: 0, left: 0, zIndex: -1, alignItems: "center" },
  grabber: {
    position: "absolute",
    bottom: -12,
    width: 32,
    height: 4,
    borderRadius: 2,
    backgroundColor: CommonColors.transparent.white.white60,
  },
  reading: { height: 76, alignItems: "center", justifyContent: "flex-end", paddingBottom: 8 },
  ink: { color: CommonColors.transparent.black.black50 },
});
