import { useEffect, useLayoutEffect, useRef, useState } from "react";
import {
  Animated,
  type NativePointerEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";

import { useLatest } from "@/ui/hooks/useLatest";
import { answerKey, focusRing, type KeyEvent, nativeDriver } from "@/ui/press";
import { useTheme } from "@/ui/theme";

import { DrumRow } from "./DrumRow";
import { followRow, rowsAround } from "./drumWindow";
import { listBoxRole } from "./listBoxRole";

interface DrumProps {
  labels: string[];
  index: number;
  /** This reports the row on which the drum came to rest. */
  onIndex: (index: number) => void;
  /** Without this the drum reads `index` only on its first render. */
  followsIndex?: boolean;
  /** The number is odd, because the selected row is the middle one. */
  visibleRows: 3 | 5;
  rowHeight: number;
  /** Marks the selected row with lines instead of a band. */
  isLined?: boolean;
  accessibilityLabel?: string;
}

type PointerMoved = NativeSyntheticEvent<NativePointerEvent>;

interface Motion {
  isTouched: boolean;
  offset: number;
  /** The drum is scrolling to this row and has not reached it yet. */
  target?: number;
  timer?: ReturnType<typeof setTimeout>;
}

/** The drum counts as resting this long after its last movement. */
const REST_MS = 90;

/** A drum is a picker wheel. Of a long list it renders only the rows near its middle. */
export function Drum({
  labels,
  index,
  onIndex,
  followsIndex,
  visibleRows,
  rowHeight,
  isLined,
  accessibilityLabel,
}: DrumProps) {
  const { elements, overlay } = useTheme().themeColors;
  const list = useRef<ScrollView>(null);
  const [start] = useState(index);
  const [scrollY] = useState(() => new Animated.Value(index * rowHeight));
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: nativeDriver }),
  );
  const [selected, setSelected] = useState(index);
  const [centre, setCentre] = useState(index);
  const motion = useRef<Motion>({ isTouched: false, offset: index * rowHeight });
  const grip = useRef<{ pageY: number; row: number }>(undefined);

  const scrollTo = (row: number, animated: boolean) =>
    list.current?.scrollTo({ y: row * rowHeight, animated });
  const clamp = (row: number) => Math.min(Math.max(row, 0), labels.length - 1);

  useLayoutEffect(
    () => list.current?.scrollTo({ y: start * rowHeight, animated: false }),
    [start, rowHeight],
  );
  useEffect(() => {
    const { current } = motion;
    return () => clearTimeout(current.timer);
  }, []);
  useEffect(() => {
    const isMoving = motion.current.isTouched || motion.current.timer !== undefined;
    if (!followsIndex || isMoving || index === selected) return;
    setSelected(index);
    list.current?.scrollTo({ y: index * rowHeight, animated: true });
  }, [followsIndex, index, selected, rowHeight]);

  const rest = () => {
    motion.current.timer = undefined;
    motion.current.target = undefined;
    const row = clamp(Math.round(motion.current.offset / rowHeight));
    // Phones have snapped to a row by now, browsers have not.
    if (Math.abs(motion.current.offset - row * rowHeight) >= 1) scrollTo(row, true);
    if (row === selected) return;
    setSelected(row);
    onIndex(row);
  };
  const restNow = useLatest(rest);
  const waitForRest = () => {
    clearTimeout(motion.current.timer);
    motion.current.timer = motion.current.isTouched ? undefined : setTimeout(restNow, REST_MS);
  };
  useEffect(() => {
    const id = scrollY.addListener(({ value }) => {
      motion.current.offset = value;
      setCentre((now) => followRow(now, Math.round(value / rowHeight)));
      waitForRest();
    });
    return () => scrollY.removeListener(id);
  });
  const touch = (isTouched: boolean) => {
    motion.current.isTouched = isTouched;
    waitForRest();
  };

  const turnTo = (row: number) => {
    motion.current.target = clamp(row);
    scrollTo(motion.current.target, true);
  };
  const pressRow = useLatest((row: number) => (row === selected ? onIndex(row) : turnTo(row)));
  const turn = (rows: number) => turnTo((motion.current.target ?? selected) + rows);

  // Browsers scroll by finger and wheel, but not by a dragged mouse.
  const mouse = {
    onPointerDown: ({ nativeEvent }: PointerMoved) => {
      grip.current =
        nativeEvent.pointerType === "mouse" ? { pageY: nativeEvent.pageY, row: selected } : undefined;
    },
    onPointerMove: ({ nativeEvent, currentTarget }: PointerMoved) => {
      if (!grip.current || nativeEvent.buttons === 0) return;
      const { pageY, row } = grip.current;
      const wanted = clamp(row - Math.round((nativeEvent.pageY - pageY) / rowHeight));
      if (wanted === (motion.current.target ?? selected)) return;
      // Once the pointer is captured, releasing it no longer clicks a row.
      (currentTarget as unknown as Element).setPointerCapture(nativeEvent.pointerId);
      turnTo(wanted);
    },
  };
  const keys: object = {
    onKeyDown: (event: KeyEvent) =>
      answerKey(event, {
        ArrowDown: () => turn(1),
        ArrowUp: () => turn(-1),
        PageDown: () => turn(5),
        PageUp: () => turn(-5),
      }),
  };

  const middle = ((visibleRows - 1) / 2) * rowHeight;
  const rows = rowsAround(centre, labels.length);

  return (
    <View style={{ width: "100%", height: visibleRows * rowHeight }}>
      <View
        style={[
          { position: "absolute", top: middle, right: 4, left: 4, height: rowHeight },
          isLined
            ? { borderTopWidth: 1, borderBottomWidth: 1, borderColor: elements.primary.highEmphasis }
            : { borderRadius: 8, backgroundColor: overlay.overlay50 },
        ]}
      />
      <Animated.ScrollView
        {...listBoxRole}
        {...keys}
        {...mouse}
        aria-label={accessibilityLabel}
        contentOffset={{ x: 0, y: start * rowHeight }}
        decelerationRate="fast"
        nestedScrollEnabled
        onScroll={onScroll}
        onTouchCancel={() => touch(false)}
        onTouchEnd={() => touch(false)}
        onTouchStart={() => touch(true)}
        ref={list}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        snapToInterval={rowHeight}
        style={[StyleSheet.absoluteFill, focusRing, ownScrolling]}
        tabIndex={0}
      >
        <View style={{ height: labels.length * rowHeight, marginVertical: middle }}>
          {rows.map((row) => (
            <DrumRow
              count={labels.length}
              height={rowHeight}
              isSelected={row === selected}
              key={row}
              label={labels[row]}
              onPress={pressRow}
              row={row}
              scrollY={scrollY}
            />
          ))}
        </View>
      </Animated.ScrollView>
    </View>
  );
}

// Without these a browser would scroll the page at the drum's ends, and select the labels during a mouse
// drag.
const ownScrolling = { overscrollBehavior: "contain", userSelect: "none" } as ViewStyle;
