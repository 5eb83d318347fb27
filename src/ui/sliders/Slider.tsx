import { type ReactNode, useEffect, useRef, useState } from "react";
import { Animated, type GestureResponderEvent, type StyleProp, View, type ViewStyle } from "react-native";

import { clamp } from "@/model/values";
import {
  adjustable,
  focusRing,
  keepsTouches,
  onKeys,
  type ReportedIds,
  useDrag,
  useInteractionReport,
} from "@/ui/press";

import { toWholeText, valueAt, valueToPositionX } from "./quantization";
import { SliderWithoutGesture, TRACK_INSET } from "./SliderWithoutGesture";

export interface SliderProps extends ReportedIds {
  currentValue: number;
  minValue: number;
  maxValue: number;
  step: number;
  /** This is called once for each release, even when the value has not changed. */
  onValueChanged: (value: number) => void;
  /** Adjusts the nearest stop before it is shown and reported. */
  correctValue?: (value: number) => number;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Slider({
  currentValue,
  minValue,
  maxValue,
  step,
  onValueChanged,
  correctValue,
  accessibilityLabel,
  itemId,
  applianceId,
  style,
  children,
}: SliderProps) {
  const report = useInteractionReport("slider", { itemId, applianceId });
  const [length, setLength] = useState(0);
  const [height, setHeight] = useState(0);
  const [positionX] = useState(() => new Animated.Value(0));
  const touch = useRef({ startX: 0, startPageX: 0 });

  const place = (value: number) =>
    positionX.setValue(length > 0 ? valueToPositionX(value, minValue, maxValue, length) : 0);
  const latestPlace = useRef(place);
  useEffect(() => {
    latestPlace.current = place;
  });
  useEffect(() => latestPlace.current(currentValue), [currentValue, minValue, maxValue, length]);

  const choose = (stop: number | undefined) => {
    if (stop === undefined) return;
    const value = correctValue ? correctValue(stop) : stop;
    place(value);
    report(toWholeText(value));
    onValueChanged(value);
  };

  const onGrant = ({ nativeEvent }: GestureResponderEvent) => {
    touch.current = { startX: nativeEvent.locationX - TRACK_INSET, startPageX: nativeEvent.pageX };
    positionX.setValue(touch.current.startX);
  };
  // The position is measured from where the touch began, because `locationX` may refer to another view once
  // the finger has left the slider.
  const placeOf = ({ nativeEvent }: GestureResponderEvent) =>
    touch.current.startX + nativeEvent.pageX - touch.current.startPageX;
  const onRelease = (event: GestureResponderEvent) =>
    choose(valueAt(placeOf(event), length, minValue, maxValue, step));
  const dragHandlers = useDrag(onGrant, (event) => positionX.setValue(placeOf(event)), onRelease);

  const stepBy = (stops: number) => () => {
    if (step > 0) choose(clamp(currentValue + stops * step, minValue, maxValue));
  };
  const up = stepBy(1);
  const down = stepBy(-1);

  return (
    <SliderWithoutGesture
      gestureHandler={
        <View
          {...onKeys({
            ArrowRight: up,
            ArrowUp: up,
            ArrowLeft: down,
            ArrowDown: down,
            Home: () => choose(minValue),
            End: () => choose(maxValue),
          })}
          {...dragHandlers}
          {...adjustable}
          aria-label={accessibilityLabel}
          aria-valuemax={maxValue}
          aria-valuemin={minValue}
          aria-valuenow={currentValue}
          aria-valuetext={String(currentValue)}
          onAccessibilityAction={({ nativeEvent }) =>
            nativeEvent.actionName === "increment" ? up() : down()
          }
          onMoveShouldSetResponder={() => true}
          style={[
            { position: "absolute", width: "100%", height, cursor: "pointer" },
            focusRing,
            keepsTouches,
          ]}
          tabIndex={0}
        />
      }
      positionX={positionX}
      setSliderHeight={setHeight}
      setSliderWidth={setLength}
      sliderWidth={length}
      style={style}
    >
      {children}
    </SliderWithoutGesture>
  );
}
