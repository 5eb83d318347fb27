import { useRef, useState } from "react";
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from "react-native";

import { moveItem } from "@/ui/lists/places";

import { type GridCells, nearestSlot } from "../gridCells";
import { Block, type BlockProps, type RenderItem } from "./Block";
import type { ScrollWatch } from "./scrollWatch";
import { useSlotsNearWindow } from "./useSlotsNearWindow";

interface DraggableGridProps<Item> {
  /** An unchanged item must stay the same object, so that its tile doesn't render again. */
  data: Item[];
  keyOf: (item: Item) => string;
  /** The cells and `onLayout` both come from `useGridCells`. */
  cells: GridCells;
  onLayout: (event: LayoutChangeEvent) => void;
  /** `onPress` and `onLongPress` are for the tile's own button. */
  renderItem: RenderItem<Item>;
  onItemPress?: (item: Item) => void;
  /** A long press lifts a tile, and the same touch drags it. */
  draggable?: boolean;
  /**
   * Every drag ends with this call, which gets all items in their new order. The parent passes them back as
   * `data`.
   */
  onDragRelease?: (items: Item[]) => void;
  /**
   * Given the enclosing scroll view, the grid renders only what is near its window, and a tile held at the
   * edge scrolls it.
   */
  scroll?: ScrollWatch;
  style?: StyleProp<ViewStyle>;
}

interface Drag {
  key: string;
  /** The dragged item would take this slot if it were dropped now. */
  to: number;
}

interface Placed<Item> {
  item: Item;
  key: string;
  slot: number;
}

function withDrag<Item>(data: Item[], keyOf: (item: Item) => string, drag: Drag | undefined): Item[] {
  const from = drag ? data.findIndex((item) => keyOf(item) === drag.key) : -1;
  return drag && from >= 0 ? moveItem(data, from, drag.to) : data;
}

/** The items keep the order of `data` during a drag, since an element that is moved in the page loses its touch. */
function toPlaced<Item>(data: Item[], keyOf: (item: Item) => string, drag: Drag | undefined): Placed<Item>[] {
  const slots = new Map(withDrag(data, keyOf, drag).map((item, slot) => [keyOf(item), slot]));
  return data.map((item, index) => ({ item, key: keyOf(item), slot: slots.get(keyOf(item)) ?? index }));
}

/** The grid lays equal tiles out in rows and lets the user reorder them by dragging. */
export function DraggableGrid<Item>({
  data,
  keyOf,
  cells,
  onLayout,
  renderItem,
  onItemPress,
  draggable = false,
  onDragRelease,
  scroll,
  style,
}: DraggableGridProps<Item>) {
  const [drag, setDrag] = useState<Drag>();
  /** Touch events can arrive before the next render, so the handlers read the drag from this ref. */
  const latest = useRef<Drag>(undefined);
  const placed = toPlaced(data, keyOf, drag);
  const count = data.length;

  const follow = (item: Item, slot: number, corner: { x: number; y: number }) => {
    const own = latest.current?.to ?? slot;
    const to = nearestSlot(corner, own, count, cells);
    if (to === own) return;
    latest.current = { key: keyOf(item), to };
    setDrag(latest.current);
  };

  const release = () => {
    const items = withDrag(data, keyOf, latest.current);
    latest.current = undefined;
    setDrag(undefined);
    onDragRelease?.(items);
  };

  return (
    <View onLayout={onLayout} style={[style, { height: Math.ceil(count / cells.columns) * cells.height }]}>
      <BlocksNearWindow
        cells={cells}
        draggable={draggable}
        draggedKey={drag?.key}
        onDrag={follow}
        onDragRelease={release}
        onPress={onItemPress}
        placed={placed}
        renderItem={renderItem}
        scroll={scroll}
      />
    </View>
  );
}

interface BlocksProps<Item> extends Omit<BlockProps<Item>, "item" | "slot"> {
  placed: Placed<Item>[];
  draggedKey?: string;
}

/** This is a component of its own, so that scrolling does not lay the items out again. */
function BlocksNearWindow<Item>({ placed, draggedKey, ...block }: BlocksProps<Item>) {
  const [first, last] = useSlotsNearWindow(block.cells, block.scroll);
  return placed
    .filter(({ key, slot }) => (slot >= first && slot <= last) || key === draggedKey)
    .map(({ item, key, slot }) => <Block key={key} {...block} item={item} slot={slot} />);
}
