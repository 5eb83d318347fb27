import { useState } from "react";
import { FlatList, View } from "react-native";

import { toLocalDay } from "@/store/toLocalDay";
import { useLayout } from "@/ui/charts";

import { startOfDay } from "../state/graph/windows";
import { CalendarMonth, MONTH_HEIGHT } from "./CalendarMonth";

interface CalendarListProps {
  /** The list opens at this day and marks it. This and `availableFrom` are unix seconds. */
  initialDate: number;
  availableFrom?: number;
  today: string;
  disabled: boolean;
  /** The day is written "YYYY-MM-DD". */
  onDayPress: (day: string) => void;
}

const dayOf = (time: number) => toLocalDay(new Date(time * 1000));

/** Months are counted from the year 0. */
function monthOf(day: string): number {
  const date = startOfDay(day);
  return date.getFullYear() * 12 + date.getMonth();
}

/** The list holds every month from the first day with data until today, but renders only those in sight. */
function Months({
  initialDate,
  availableFrom = 0,
  height,
  ...marks
}: CalendarListProps & { height: number }) {
  const [selected, firstDay] = [dayOf(initialDate), dayOf(availableFrom)];
  const lastMonth = monthOf(marks.today);
  const firstMonth = Math.min(monthOf(firstDay), lastMonth);
  const months = Array.from({ length: lastMonth - firstMonth + 1 }, (_, index) => firstMonth + index);
  const [opensAt, setOpensAt] = useState<number | undefined>(Math.max(0, monthOf(selected) - firstMonth));
  return (
    <FlatList
      data={months}
      keyExtractor={String}
      renderItem={({ item }) => <CalendarMonth {...marks} {...{ selected, firstDay }} month={item} />}
      getItemLayout={(_, index) => ({ index, length: MONTH_HEIGHT, offset: MONTH_HEIGHT * index })}
      // Without this space the newest month could not reach the top.
      contentContainerStyle={{ paddingBottom: Math.max(0, height - MONTH_HEIGHT) }}
      initialScrollIndex={opensAt}
      // A FlatList that keeps its `initialScrollIndex` stays blank after a jump to its top.
      onScroll={() => setOpensAt(undefined)}
      initialNumToRender={2}
      maxToRenderPerBatch={2}
      windowSize={3}
    />
  );
}

export function CalendarList(props: CalendarListProps) {
  const [{ height }, onLayout] = useLayout();
  return (
    <View onLayout={onLayout} style={{ flex: 1 }}>
      {/* When the phone is turned, a list that is scrolled to its end would stop between two months. */}
      {height > 0 && <Months key={height} {...props} height={height} />}
    </View>
  );
}
