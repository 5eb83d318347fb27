import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import {
  Animated,
  type GestureResponderHandlers,
  type LayoutChangeEvent,
  type ScrollView,
  type StyleProp,
  type ViewStyle,
} from "react-native";

import { clamp } from "@/model/values";
import { SteadyScrollView, useDrag } from "@/ui/press";
import { useTheme } from "@/ui/theme";

import { dropPlace, moveItem, type RowPlace, scrollStep, shiftOf } from "./places";

export interface ReorderableRow<Item> {
  item: Item;
  index: number;
  /** The row is being dragged. */
  isActive: boolean;
  /** Spread these on the view that the row is dragged by, or pass them to `DragHandle`. */
  dragHandlers: GestureResponderHandlers;
  /** Moves the row without a pointer, as if a drag had just ended. */
  moveBy: (places: number) => void;
}

interface ReorderableListProps<Item> {
  data: Item[];
  keyExtractor: (item: Item, index: number) => string;
  renderItem: (row: ReorderableRow<Item>) => ReactNode;
  onDragBegin?: (index: number) => void;
  /** This is called when the place where the row would drop changes. */
  onDropPlaceChange?: (index: number) => void;
  /** Every drag ends with this call, which gets all items in their new order. */
  onDragEnd: (data: Item[]) => void;
  scrollEnabled?: boolean;
  /** The list scrolls by this many points per frame while a row is dragged near an edge. */
  autoScrollSpeed?: number;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

interface Drag {
  from: number;
  to: number;
  /** The other rows make way by the dragged row's height. */
  height: number;
}

export function ReorderableList<Item>({
  data,
  keyExtractor,
  renderItem,
  onDragBegin,
  onDropPlaceChange,
  onDragEnd,
  scrollEnabled,
  autoScrollSpeed = 8,
  onLayout,
  style,
  contentContainerStyle,
}: ReorderableListProps<Item>) {
  // The user's order is kept until the parent passes new data.
  const [given, setGiven] = useState(data);
  const [items, setItems] = useState(data);
  if (given !== data) {
    setGiven(data);
    setItems(data);
  }

  const [drag, setDrag] = useState<Drag>();
  const [distance] = useState(() => new Animated.Value(0));
  const list = useRef<ScrollView>(null);
  const rows = useRef<RowPlace[]>([]);
  const view = useRef({ height: 0, contentHeight: 0, scrollY: 0 });
  const finger = useRef({ startY: 0, startScrollY: 0, y: 0, to: 0, frame: 0 });
  useEffect(() => {
    const { current } = finger;
    return () => cancelAnimationFrame(current.frame);
  }, []);

  const update = (from: number) => {
    const { startY, startScrollY, y, to } = finger.current;
    const moved = y - startY + view.current.scrollY - startScrollY;
    distance.setValue(moved);
    const place = dropPlace(rows.current, from, moved);
    if (place === to) return;
    finger.current.to = place;
    setDrag({ from, to: place, height: rows.current[from]?.height ?? 0 });
    onDropPlaceChange?.(place);
  };

  const scrollAtEdges = (from: number) => {
    const { height, contentHeight, scrollY } = view.current;
    const row = rows.current[from];
    if (row && contentHeight > height) {
      const top = row.y + finger.current.y - finger.current.startY - finger.current.startScrollY;
      const wanted = scrollY + scrollStep(top, top + row.height, height, autoScrollSpeed);
      view.current.scrollY = clamp(wanted, 0, contentHeight - height);
      if (view.current.scrollY !== scrollY) {
        list.current?.scrollTo({ y: view.current.scrollY, animated: false });
        update(from);
      }
    }
    finger.current.frame = requestAnimationFrame(() => scrollAtEdges(from));
  };

  const grab = (from: number, pageY: number) => {
    finger.current = { startY: pageY, startScrollY: view.current.scrollY, y: pageY, to: from, frame: 0 };
    distance.setValue(0);
    setDrag({ from, to: from, height: 0 });
    onDragBegin?.(from);
    scrollAtEdges(from);
  };

  const reorder = (from: number, to: number) => {
    const reordered = moveItem(items, from, to);
    setItems(reordered);
    onDragEnd(reordered);
  };

  const drop = (from: number) => {
    cancelAnimationFrame(finger.current.frame);
    setDrag(undefined);
    reorder(from, finger.current.to);
  };

  return (
    <SteadyScrollView
      contentContainerStyle={contentContainerStyle}
      onContentSizeChange={(_, height) => (view.current.contentHeight = height)}
      onLayout={(event) => {
        view.current.height = event.nativeEvent.layout.height;
        onLayout?.(event);
      }}
      onScroll={({ nativeEvent }) => {
        if (!drag) view.current.scrollY = nativeEvent.contentOffset.y;
      }}
      ref={list}
      scrollEnabled={scrollEnabled}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      style={[{ flexGrow: 0 }, style]}
    >
      {items.map((item, index) => {
        const isActive = drag?.from === index;
        return (
          <Row
            distance={isActive ? distance : undefined}
            index={index}
            isDragging={drag !== undefined}
            item={item}
            key={keyExtractor(item, index)}
            moveBy={(places) => {
              const to = clamp(index + places, 0, items.length - 1);
              if (to !== index) reorder(index, to);
            }}
            onDrag={(pageY) => {
              finger.current.y = pageY;
              update(index);
            }}
            onDrop={() => drop(index)}
            onGrab={(pageY) => grab(index, pageY)}
            onPlace={(place) => (rows.current[index] = place)}
            renderItem={renderItem}
            shift={drag && !isActive ? shiftOf(index, drag.from, drag.to, drag.height) : 0}
          />
        );
      })}
    </SteadyScrollView>
  );
}

interface RowProps<Item> {
  item: Item;
  index: number;
  renderItem: (row: ReorderableRow<Item>) => ReactNode;
  moveBy: (places: number) => void;
  onGrab: (pageY: number) => void;
  onDrag: (pageY: number) => void;
  onDrop: () => void;
  onPlace: (place: RowPlace) => void;
  /** The row itself is dragged this far. */
  distance?: Animated.Value;
  isDragging: boolean;
  /** The row moves this far to make way for the dragged one. */
  shift: number;
}

function Row<Item>({
  item,
  index,
  renderItem,
  moveBy,
  onGrab,
  onDrag,
  onDrop,
  onPlace,
  distance,
  isDragging,
  shift,
}: RowProps<Item>) {
  const { surface } = useTheme().themeColors;
  // The lifted row is opaque, so that the rows beneath don't show through.
  const lifted = {
    zIndex: 1,
    borderRadius: 16,
    backgroundColor: surface.default,
    boxShadow: "0px 2px 8px rgba(0,0,0,0.2)",
  };
  const [way] = useState(() => new Animated.Value(0));
  useLayoutEffect(() => {
    // After the drop the new order itself puts the rows in their places.
    if (!isDragging) way.setValue(0);
    else Animated.timing(way, { toValue: shift, duration: 150, useNativeDriver: false }).start();
  }, [way, isDragging, shift]);

  const dragHandlers = useDrag(
    ({ nativeEvent }) => onGrab(nativeEvent.pageY),
    ({ nativeEvent }) => onDrag(nativeEvent.pageY),
    onDrop,
  );
  return (
    <Animated.View
      onLayout={({ nativeEvent: { layout } }) => onPlace({ y: layout.y, height: layout.height })}
      style={[distance && lifted, { transform: [{ translateY: distance ?? way }] }]}
    >
      {renderItem({ item, index, isActive: distance !== undefined, dragHandlers, moveBy })}
    </Animated.View>
  );
}
