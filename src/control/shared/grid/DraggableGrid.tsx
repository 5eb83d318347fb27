import { useRef, useState } from "react";
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from "react-native";

import { moveItem } from "@/ui/lists/places";

import { Block, type RenderItem } from "./Block";
import { type GridCells, nearestSlot, placeOf } from "./gridCells";
import type { ScrollWatch } from "./scrollWatch";
import { useSlotsNearWindow } from "./useSlotsNearWindow";

interface DraggableGridProps<Item> {
  /** An unchanged item stays the same object, so that its tile is not drawn again. */
  data: Item[];
  keyOf: (item: Item) => string;
  /** From `useGridCells`, as is `onLayout`. */
  cells: GridCells;
  onLayout: (event: LayoutChangeEvent) => void;
  /** `onPress` and `onLongPress` are for the tile's own button. */
  renderItem: RenderItem<Item>;
  onItemPress?: (item: Item) => void;
  /** A long press lifts a tile, and the same touch drags it. */
  draggable?: boolean;
  onDragStart?: (item: Item) => void;
  /** All items in their new order, at every end of a drag. The owner hands them back as `data`. */
  onDragRelease?: (items: Item[]) => void;
  /** Of the enclosing scroll view: only what is near its window is drawn. */
  scroll?: ScrollWatch;
  style?: StyleProp<ViewStyle>;
}

interface Drag {
  key: string;
  /** The slot that the dragged item takes so far. */
  to: number;
}

/** Equal tiles in rows, which can be put into another order by dragging. */
export function DraggableGrid<Item>({
  data,
  keyOf,
  cells,
  onLayout,
  renderItem,
  onItemPress,
  draggable = false,
  onDragStart,
  onDragRelease,
  scroll,
  style,
}: DraggableGridProps<Item>) {
  const [drag, setDrag] = useState<Drag>();
  /** The finger may be ahead of what has been drawn. */
  const latest = useRef<Drag>(undefined);
  const [first, last] = useSlotsNearWindow(cells, scroll);

  const reordered = (change: Drag | undefined): Item[] => {
    const from = change ? data.findIndex((item) => keyOf(item) === change.key) : -1;
    return change && from >= 0 ? moveItem(data, from, change.to) : data;
  };
  const slots = new Map(reordered(drag).map((item, slot) => [keyOf(item), slot]));

  const follow = (item: Item, corner: { x: number; y: number }) => {
    const key = keyOf(item);
    const own = latest.current?.to ?? slots.get(key) ?? 0;
    const to = nearestSlot(corner, own, data.length, cells);
    if (to === own) return;
    latest.current = { key, to };
    setDrag(latest.current);
  };

  const release = () => {
    const items = reordered(latest.current);
    latest.current = undefined;
    setDrag(undefined);
    onDragRelease?.(items);
  };

  const height = Math.ceil(data.length / cells.columns) * cells.height;
  return (
    <View onLayout={onLayout} style={[style, { height }]}>
      {/* In the order of `data` also during a drag: an element that is moved in the page loses its touch. */}
      {data.map((item) => {
        const key = keyOf(item);
        const slot = slots.get(key) ?? 0;
        if ((slot < first || slot > last) && key !== drag?.key) return null;
        return (
          <Block
            key={key}
            {...placeOf(slot, cells)}
            cells={cells}
            draggable={draggable}
            item={item}
            onDrag={follow}
            onDragRelease={release}
            onDragStart={onDragStart}
            onPress={onItemPress}
            renderItem={renderItem}
          />
        );
      })}
    </View>
  );
}
