/*
 * Shows the term of the current period between two step buttons and offers a calendar for picking
 * a day. The first and last points of the window give both the label and the limits for stepping.
 * Steps and picks are dispatched to the store, and the new window comes back through the
 * selectors. Only the open state of the calendar is kept here.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { TouchableText } from "@/ui/buttons";
import { Icon } from "@/ui/icons";
import { Caption1Text, Caption2Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { CalendarList } from "../calendar/CalendarList";
import { SlideModal } from "../calendar/SlideModal";
import { logFetchFailure } from "../parts/logFetchFailure";
import { DateStepper } from "../parts/periodControls";
import { useMini } from "../shared/UnitValueWithLabel";
import { energyGraphUIChangeDate, energyGraphUIUpdateDate } from "../state/graph/fetching";
import { selectWindow } from "../state/graph/selectors";
import { getPeriodicityFromMode, minMaxPointFromAllPoint, startOfDay } from "../state/graph/windows";
import { selectToday } from "../state/today";
import { chartTerm } from "./chartTerm";

function TermButton({ term, onPress }: { term: string; onPress: () => void }) {
  const color = useTheme().themeColors.elements.primary.highEmphasis;
  // The variable has a capital letter because JSX would read a lower-case name as a built-in
  // element.
  const Term = useMini() ? Caption2Text : Caption1Text;
  return (
    <TouchableText onPress={onPress} style={styles.term}>
      <Icon name={IconName.Calendar} size={12} color={color} />
      <Term style={styles.text}>{term}</Term>
      <Icon name={IconName.Pulldown} size={12} color={color} />
    </TouchableText>
  );
}

/** The header names the period on screen, steps to its neighbours and opens a calendar for longer jumps. */
export function GraphHeader({ deviceId }: { deviceId: string }) {
  const dispatch = useAppDispatch();
  const today = useAppSelector(selectToday);
  const mode = useAppSelector((state) => state.energyGraphUI.mode);
  const points = useAppSelector((state) => selectWindow(state, state.energyGraphUI.date));
  // Each hub has its own earliest data, which limits both the back button and the calendar.
  const availableFrom = useAppSelector((state) => state.energyGraphUI.availableFrom[deviceId]);
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  // The graph shows its own spinner when an answer is slow.
  const { run, busy } = useRequest({ overlay: "none" });

  // An empty window gives 0 for both ends, so the code below can count on numbers.
  const [first, last] = [points[0] ?? 0, points.at(-1) ?? 0];
  // These are the outermost periods of the current mode, from the hub's first data up to today.
  const bounds = minMaxPointFromAllPoint(availableFrom, getPeriodicityFromMode(mode), startOfDay(today));
  const term = chartTerm(mode, first, last);
  // Calling step during a render dispatches nothing: it returns the handler for that direction. A
  // failed fetch is logged, so the ignored promise can't end in an unhandled rejection.
  const step = (direction: "PREV" | "NEXT") => () =>
    void dispatch(energyGraphUIChangeDate(deviceId, direction)).catch(logFetchFailure);
  const close = () => setIsCalendarOpen(false);
  // The calendar closes after the request's promise resolves and not at the tap. While busy is
  // set, the days and the Today button are disabled, which prevents a second pick.
  const pick = (day: string) =>
    void run({ write: () => dispatch(energyGraphUIUpdateDate(deviceId, day)) }).then(close);

  // A missing handler marks the end of the range. Stepping back needs a period that starts before
  // the first point, and stepping on needs one that starts after the last. In YEAR mode the term
  // is plain text, so the calendar can't be opened from there.
  return (
    <View style={{ marginVertical: 4 }}>
      <DateStepper
        onBack={bounds.startOfMin < first ? step("PREV") : undefined}
        onNext={bounds.startOfMax > last ? step("NEXT") : undefined}
      >
        {mode === "YEAR" ? (
          <Caption1Text>{term}</Caption1Text>
        ) : (
          <TermButton term={term} onPress={() => setIsCalendarOpen(true)} />
        )}
      </DateStepper>
      <SlideModal
        label={term}
        isVisible={isCalendarOpen}
        onClose={close}
        action={{ label: i18n.t("Today"), onPress: () => pick(today), disabled: busy }}
      >
        <CalendarList
          initialDate={first}
          availableFrom={availableFrom}
          today={today}
          disabled={busy}
          onDayPress={pick}
        />
      </SlideModal>
    </View>
  );
}

/**
 * The minimum height of 44 gives the small caption a touch area that is easy to hit. Shrinking
 * lets a long term wrap between the two icons.
 */
const styles = StyleSheet.create({
  term: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 4, minHeight: 44 },
  text: { flexShrink: 1, textAlign: "center" },
});
