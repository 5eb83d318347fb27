/*
 * Reads the condition from the store, describes it in the phone's own zone, and links to the
 * screen that edits it. It changes nothing itself: a newly saved condition comes back through the
 * selector and redraws the cell.
 */
import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { useScreenNavigation } from "@/navigation/go";
import { clock } from "@/platform/clock";
import { useAppSelector } from "@/store/hooks";

import { Group, LinkCell } from "../editorParts";
import { describePeriod, toPeriodChoice } from "./timeChoices";

/** The last cell of a trigger's editor shows the working copy's time-and-day condition. */
export function TimeAndDay() {
  const navigation = useScreenNavigation();
  // Without a condition the group has no note and the cell reads "Always".
  const filter = useAppSelector(({ automation }) => automation.filterDatetime);
  return (
    <Group note={filter && describePeriod(toPeriodChoice(filter, new Date(clock.now())))}>
      <LinkCell
        itemId={GAScreenItemID.TimeAndDay_Cell}
        label={i18n.t("Time & Day")}
        onPress={() => navigation.navigate("AutomationTimeAndDaySubTrigger")}
        value={i18n.t(filter ? "Custom" : "Always")}
      />
    </Group>
  );
}
