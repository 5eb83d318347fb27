import { useEffect, useLayoutEffect, useRef, useState } from "react";
import {
  Animated,
  type NativePointerEvent,
  type NativeScrollEvent,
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
import { asOneControl, asRows } from "./forReaders";
import { setTurning } from "./turning";

interface DrumProps {
  labels: string[];
  index: number;
  /**
   * This reports a row as soon as it counts: the row that was asked for, or the one in the middle once the
   * finger has left. The drum may still be turning.
   */
  onIndex: (index: number) => void;
  /** This reports only the row on which the drum has come to rest, and a pressed row. */
  onRest?: (index: number) => void;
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
  finger: "none" | "holds" | "has left";
  offset: number;
  /** The row that was reported last. The state follows it only with the next render. */
  row: number;
  /** The drum rested on this row last. */
  rested: number;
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
  onRest,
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
  const motion = useRef<Motion>({ finger: "none", offset: index * rowHeight, row: index, rested: index });
  const grip = useRef<{ pageY: number; row: number }>(undefined);

  const scrollTo = (row: number, animated: boolean) =>
    list.current?.scrollTo({ y: row * rowHeight, animated });
  const clamp = (row: number) => Math.min(Math.max(row, 0), labels.length - 1);
  const rowAt = (offset: number) => clamp(Math.round(offset / rowHeight));

  useLayoutEffect(
    () => list.current?.scrollTo({ y: start * rowHeight, animated: false }),
    [start, rowHeight],
  );
  useEffect(() => {
    const isMoving = motion.current.finger === "holds" || motion.current.timer !== undefined;
    if (!followsIndex || isMoving || index === selected) return;
    Object.assign(motion.current, { row: index, rested: index });
    setSelected(index);
    list.current?.scrollTo({ y: index * rowHeight, animated: true });
  }, [followsIndex, index, selected, rowHeight]);

  const report = (row: number) => {
    if (row === motion.current.row) return;
    motion.current.row = row;
    setSelected(row);
    onIndex(row);
  };
  const rest = () => {
    const { offset, target } = motion.current;
    const row = target ?? rowAt(offset);
    const isThere = Math.abs(offset - row * rowHeight) < 1;
    Object.assign(motion.current, { finger: "none", timer: undefined, target: isThere ? undefined : target });
    // Browsers don't snap to a row, and on a busy phone a drum can stand still before it has reached its target.
    if (!isThere) scrollTo(row, true);
    report(row);
    if (row !== motion.current.rested) onRest?.(row);
    motion.current.rested = row;
    setTurning(motion, false);
  };
  const restNow = useLatest(rest);
  useEffect(() => {
    const { current } = motion;
    return () => {
      clearTimeout(current.timer);
      // A sheet can close while its drum is still turning.
      if (current.timer) restNow();
      setTurning(motion, false);
    };
  }, [restNow]);
  const waitForRest = () => {
    setTurning(motion, true);
    clearTimeout(motion.current.timer);
    motion.current.timer = motion.current.finger === "holds" ? undefined : setTimeout(restNow, REST_MS);
  };
  const reportWhileTurning = () => {
    const { finger, target, offset } = motion.current;
    if (finger === "has left") report(target ?? rowAt(offset));
  };
  useEffect(() => {
    const id = scrollY.addListener(({ value }) => {
      motion.current.offset = value;
      setCentre((now) => followRow(now, Math.round(value / rowHeight)));
      reportWhileTurning();
      waitForRest();
    });
    return () => scrollY.removeListener(id);
  });
  const hold = () => {
    Object.assign(motion.current, { finger: "holds", target: undefined });
    waitForRest();
  };
  const release = () => {
    motion.current.finger = "has left";
    reportWhileTurning();
    waitForRest();
  };
  const releaseTowards = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { targetContentOffset } = nativeEvent;
    // Only iOS tells where the drum will stop.
    if (targetContentOffset) motion.current.target = rowAt(targetContentOffset.y);
    release();
  };

  const turnTo = (row: number) => {
    motion.current.target = clamp(row);
    scrollTo(motion.current.target, true);
    report(motion.current.target);
    waitForRest();
  };
  const pressRow = useLatest((row: number) => {
    if (row !== selected) return turnTo(row);
    onIndex(row);
    onRest?.(row);
  });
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
    <View
      {...asOneControl(accessibilityLabel, labels[selected])}
      onAccessibilityAction={({ nativeEvent }) => turn(nativeEvent.actionName === "increment" ? 1 : -1)}
      style={{ width: "100%", height: visibleRows * rowHeight }}
    >
      <View
        style={[
          { position: "absolute", top: middle, right: 4, left: 4, height: rowHeight },
          isLined
            ? { borderTopWidth: 1, borderBottomWidth: 1, borderColor: elements.primary.highEmphasis }
            : { borderRadius: 8, backgroundColor: overlay.overlay50 },
        ]}
      />
      <Animated.ScrollView
        {...asRows(accessibilityLabel)}
        {...keys}
        {...mouse}
        contentOffset={{ x: 0, y: start * rowHeight }}
        decelerationRate="fast"
        nestedScrollEnabled
        onScroll={onScroll}
        // Android cancels the touch as soon as the drum follows the finger; from then on only the drag counts.
        onScrollBeginDrag={hold}
        onScrollEndDrag={releaseTowards}
        onTouchCancel={release}
        onTouchEnd={release}
        onTouchStart={hold}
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
