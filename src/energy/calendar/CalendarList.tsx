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
export function CalendarList({
  initialDate,
  availableFrom = 0,
  today,
  disabled,
  onDayPress,
}: CalendarListProps) {
  const [selected, firstDay] = [dayOf(initialDate), dayOf(availableFrom)];
  const firstMonth = Math.min(monthOf(firstDay), monthOf(today));
  const months = Array.from({ length: monthOf(today) - firstMonth + 1 }, (_, index) => firstMonth + index);
  const [opensAt, setOpensAt] = useState<number | undefined>(Math.max(0, monthOf(selected) - firstMonth));
  const [{ height }, onLayout] = useLayout();

  const list = (
    <FlatList
      data={months}
      keyExtractor={String}
      renderItem={({ item }) => (
        <CalendarMonth {...{ selected, firstDay, today, disabled, onDayPress }} month={item} />
      )}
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
  return (
    <View onLayout={onLayout} style={{ flex: 1 }}>
      {height > 0 && list}
    </View>
  );
}
