import { memo, type ReactNode, useEffect, useRef, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";

import { useLiftedDrag } from "@/control/shared/drag/useLiftedDrag";
import { clamp } from "@/model/values";
import { nativeDriver } from "@/ui/press";

import { type GridCells, placeOf } from "../gridCells";
import type { EdgeScroll, ScrollWatch } from "./scrollWatch";

interface Point {
  x: number;
  y: number;
}

export type RenderItem<Item> = (item: Item, onPress: () => void, onLongPress: () => void) => ReactNode;

export interface BlockProps<Item> {
  item: Item;
  slot: number;
  cells: GridCells;
  draggable: boolean;
  scroll?: ScrollWatch;
  renderItem: RenderItem<Item>;
  onPress?: (item: Item) => void;
  onDrag: (item: Item, slot: number, corner: Point) => void;
  onDragRelease: () => void;
}

/** A block glides to its slot when that changes, and follows the finger that has lifted it. */
function BlockView<Item>({
  item,
  slot,
  cells,
  draggable,
  scroll,
  renderItem,
  onPress,
  onDrag,
  onDragRelease,
}: BlockProps<Item>) {
  const { x, y } = placeOf(slot, cells);
  const [corner] = useState(() => new Animated.ValueXY({ x, y }));
  const [scale] = useState(() => new Animated.Value(1));
  const [isLifted, setLifted] = useState(false);
  const [isOnTop, setOnTop] = useState(false);
  /** This holds the place where the block stands or is gliding to. */
  const at = useRef({ x, y, cells });
  const drag = useRef<{ start: Point; moved: Point; edgeScroll?: EdgeScroll }>(undefined);

  useEffect(() => {
    if (isLifted) return;
    const last = at.current;
    at.current = { x, y, cells };
    if (last.x === x && last.y === y) return setOnTop(false);
    // When the cell size changes, as on rotation, the block jumps to its new place instead of gliding.
    if (last.cells !== cells) return corner.setValue({ x, y });
    Animated.timing(corner, { toValue: { x, y }, duration: 200, useNativeDriver: nativeDriver }).start(
      ({ finished }) => finished && setOnTop(false),
    );
  }, [x, y, cells, corner, isLifted]);

  const scaleTo = (toValue: number) =>
    Animated.timing(scale, { toValue, duration: 100, useNativeDriver: nativeDriver }).start();

  const followFinger = () => {
    if (!drag.current) return;
    const { start, moved, edgeScroll } = drag.current;
    const next = {
      x: clamp(start.x + moved.x, 0, (cells.columns - 1) * cells.width),
      y: start.y + moved.y + (edgeScroll?.scrolled() ?? 0),
    };
    corner.setValue(next);
    at.current = { ...next, cells };
    onDrag(item, slot, next);
  };

  const { ref, dragHandlers, lift } = useLiftedDrag({
    isEnabled: draggable,
    onDragStart: () => {
      drag.current = { start: { x, y }, moved: { x: 0, y: 0 }, edgeScroll: scroll?.beginDrag(followFinger) };
    },
    onDrag: (dx, dy, pageY) => {
      if (!drag.current) return;
      drag.current.moved = { x: dx, y: dy };
      drag.current.edgeScroll?.fingerAt(pageY);
      followFinger();
    },
    onDragEnd: (hasMoved) => {
      drag.current?.edgeScroll?.end();
      drag.current = undefined;
      setLifted(false);
      scaleTo(1);
      if (hasMoved) onDragRelease();
    },
  });

  const pickUp = () => {
    if (!draggable) return;
    lift();
    setLifted(true);
    setOnTop(true);
    scaleTo(1.1);
  };

  return (
    <Animated.View
      {...dragHandlers}
      ref={ref}
      style={[
        styles.block,
        { width: cells.width, height: cells.height },
        isOnTop && styles.onTop,
        { transform: [...corner.getTranslateTransform(), { scale }] },
      ]}
    >
      {isLifted && <View style={styles.shadow} />}
      {renderItem(item, () => onPress?.(item), pickUp)}
    </Animated.View>
  );
}

/** The React compiler caches a block's output but still calls it, and a hundred such calls slow scrolling down. */
export const Block = memo(BlockView) as typeof BlockView;

const styles = StyleSheet.create({
  block: { position: "absolute", top: 0, left: 0, userSelect: "none" },
  onTop: { zIndex: 3 },
  // The shadow follows the outline of the tile, which is smaller than its cell.
  shadow: {
    position: "absolute",
    top: 8,
    right: 4,
    bottom: 8,
    left: 4,
    borderRadius: 24,
    boxShadow: "1px 1px 6px rgba(0,0,0,0.2)",
  },
});
