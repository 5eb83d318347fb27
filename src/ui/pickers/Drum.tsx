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

import { answerKey, focusRing, type KeyEvent, nativeDriver, Touchable } from "@/ui/press";
import { Title3Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

interface DrumProps {
  labels: string[];
  index: number;
  /** The row that the drum came to rest on. */
  onIndex: (index: number) => void;
  /** Without it the drum takes its place from `index` only once, when it is first drawn. */
  followsIndex?: boolean;
  /** An odd number; the selected row is the middle one. */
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
  /** The row that the drum was sent to and has not reached yet. */
  target?: number;
  timer?: ReturnType<typeof setTimeout>;
}

/** So long after the last movement the drum counts as resting. */
const REST_MS = 90;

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
    if (row === selected) return;
    setSelected(row);
    onIndex(row);
  };
  const latestRest = useRef(rest);
  useEffect(() => {
    latestRest.current = rest;
  });
  const waitForRest = () => {
    clearTimeout(motion.current.timer);
    motion.current.timer = motion.current.isTouched
      ? undefined
      : setTimeout(() => latestRest.current(), REST_MS);
  };
  useEffect(() => {
    const id = scrollY.addListener(({ value }) => {
      motion.current.offset = value;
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
      // From now on this is no click on a row.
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
  const emptyRows = (side: string) =>
    Array.from({ length: (visibleRows - 1) / 2 }, (_, row) => (
      <View key={`${side}${row}`} style={{ height: rowHeight }} />
    ));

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
        {...listbox}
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
        // Browsers snap by pages, which are the single rows here; phones by the interval.
        pagingEnabled
        ref={list}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        snapToInterval={rowHeight}
        style={[StyleSheet.absoluteFill, focusRing, ownScrolling]}
        tabIndex={0}
      >
        {emptyRows("above")}
        {labels.map((label, row) => (
          <Touchable
            aria-selected={row === selected}
            key={row}
            onPress={() => turnTo(row)}
            role="option"
            style={{ height: rowHeight }}
            tabIndex={-1}
          >
            <Animated.View style={[styles.row, rowLook(scrollY, row * rowHeight, rowHeight)]}>
              <Title3Text numberOfLines={1} style={{ color: elements.primary.highEmphasis }}>
                {label}
              </Title3Text>
            </Animated.View>
          </Touchable>
        ))}
        {emptyRows("below")}
      </Animated.ScrollView>
    </View>
  );
}

/** Rows turn away from the eye with their distance from the middle. */
function rowLook(scrollY: Animated.Value, place: number, rowHeight: number) {
  const by = (outputRange: number[]) =>
    scrollY.interpolate({
      inputRange: [-2, -1, 0, 1, 2].map((rows) => place + rows * rowHeight),
      outputRange,
      extrapolate: "clamp",
    });
  return { opacity: by([0.2, 0.45, 1, 0.45, 0.2]), transform: [{ scale: by([0.8, 0.92, 1, 0.92, 0.8]) }] };
}

// The toolkit's types know the options of a list box, but not the box.
const listbox: object = { role: "listbox" };

// A browser would hand what is left of a movement on to the page, and select the labels under a dragged mouse.
const ownScrolling = { overscrollBehavior: "contain", userSelect: "none" } as ViewStyle;

const styles = StyleSheet.create({
  row: { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 8 },
});
