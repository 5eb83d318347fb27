import { useEffect, useRef, useState } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";

import { useLiftedDrag } from "@/control/shared/drag/useLiftedDrag";
import { GridItemAnimatedContainer } from "@/control/shared/grid";
import { TOUCHABLE_BUTTON_OPACITY, TouchableButton } from "@/ui/buttons";
import { SignalIconView } from "@/ui/icons/signals";
import { nativeDriver } from "@/ui/press";
import { Caption2Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";
import { hapticFeedback } from "@/ui/utils";

import { type Point, SLOT } from "./slots";

export interface ButtonFace {
  key: string | undefined;
  label?: string;
  /** A screen reader says this text, or the label when there is none. */
  text?: string;
  image?: string;
}

interface GridButtonProps {
  face: ButtonFace;
  /** This is the corner of the button's slot. */
  place: Point;
  /** When the width changes, as on rotation, the button jumps to its new slot instead of gliding. */
  gridWidth: number;
  edit: boolean;
  onPress: () => void;
  /** This reports the position of the button's corner while it is dragged. */
  onMove: (corner: Point) => void;
  onMoveEnd: () => void;
}

const CIRCLE = 64;

const isSame = (one: Point, other: Point) => one.x === other.x && one.y === other.y;

/** The button glides to its slot when that changes, and follows the finger that has lifted it. */
export function GridButton({ face, place, gridWidth, edit, onPress, onMove, onMoveEnd }: GridButtonProps) {
  const { card } = useTheme().themeColors.surface;
  const [corner] = useState(() => new Animated.ValueXY(place));
  const [scale] = useState(() => new Animated.Value(1));
  const [active, setActive] = useState(false);
  /** This holds the place where the button stands or is gliding to. */
  const at = useRef(place);
  const lastWidth = useRef(gridWidth);
  const start = useRef(place);
  const wasDragged = useRef(false);

  const zoom = (toValue: number) =>
    Animated.timing(scale, { toValue, duration: 200, useNativeDriver: nativeDriver }).start();

  useEffect(() => {
    if (active || isSame(at.current, place)) return;
    at.current = place;
    const isTurned = lastWidth.current !== gridWidth;
    lastWidth.current = gridWidth;
    if (isTurned) return corner.setValue(place);
    const target = { toValue: place, useNativeDriver: nativeDriver };
    const move = wasDragged.current
      ? Animated.spring(corner, target)
      : Animated.timing(corner, { ...target, duration: 300, easing: Easing.inOut(Easing.ease) });
    wasDragged.current = false;
    move.start();
  }, [active, place, gridWidth, corner]);

  const { ref, dragHandlers, lift } = useLiftedDrag({
    isEnabled: edit,
    onDragStart: () => {
      start.current = place;
    },
    onDrag: (dx, dy) => {
      const next = { x: start.current.x + dx, y: start.current.y + dy };
      at.current = next;
      wasDragged.current = true;
      corner.setValue(next);
      onMove(next);
    },
    onDragEnd: () => {
      setActive(false);
      zoom(1);
      onMoveEnd();
    },
  });

  const pickUp = () => {
    if (!edit) return;
    hapticFeedback("impactMedium");
    lift();
    setActive(true);
    zoom(1.1);
  };

  return (
    <Animated.View
      {...dragHandlers}
      ref={ref}
      style={[
        styles.slot,
        active && styles.onTop,
        { transform: [...corner.getTranslateTransform(), { scale }] },
      ]}
    >
      <GridItemAnimatedContainer animated={edit}>
        <TouchableButton
          aria-label={face.text || face.label}
          onLongPress={pickUp}
          onPress={onPress}
          pressedOpacity={edit ? 1 : TOUCHABLE_BUTTON_OPACITY}
          style={styles.button}
        >
          <View style={[styles.circle, { backgroundColor: card.default }]}>
            <SignalIconView name={face.image} />
          </View>
          <Caption2Text numberOfLines={1} style={styles.name} tone="secondary">
            {face.label}
          </Caption2Text>
        </TouchableButton>
      </GridItemAnimatedContainer>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  slot: { position: "absolute", top: 0, left: 0, ...SLOT, paddingHorizontal: 10, userSelect: "none" },
  onTop: { zIndex: 100 },
  button: { alignItems: "center" },
  name: {
    width: SLOT.width - 4,
    maxWidth: SLOT.width - 4,
    marginTop: 5,
    fontSize: 12,
    lineHeight: 15,
    textAlign: "center",
  },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
});
