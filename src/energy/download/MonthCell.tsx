import { useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n, isJapanese } from "@/i18n";
import { type Dayjs, formatDate } from "@/i18n/dates";
import { CellGroup, OneLineWithRightValueTextTouchableCell } from "@/ui/cells";
import { SinglePicker, useJointChange } from "@/ui/pickers";

interface MonthCellProps {
  /** The month is given by its first day. */
  month: Dayjs;
  years: number[];
  onChange: (month: Dayjs) => void;
  onPickersShown: () => void;
}

/** A press opens one picker for the month and one for the year, in the order of the phone's language. */
export function MonthCell({ month, years, onChange, onPickersShown }: MonthCellProps) {
  const [isOpen, setIsOpen] = useState(false);
  const change = useJointChange(month, onChange);
  const months = Array.from({ length: 12 }, (_, index) => ({
    value: index + 1,
    label: month.month(index).format(isJapanese() ? "M" : "MMMM"),
  }));

  const monthDrum = (
    <View key="month" style={{ flex: 1 }}>
      <SinglePicker
        accessibilityLabel={i18n.t("Month")}
        items={months}
        index={month.month()}
        itemId={GAScreenItemID.EnergyAll_DownloadMonth_Drum}
        onIndex={(index) => change((date) => date.month(index))}
      />
    </View>
  );
  const yearDrum = (
    <View key="year" style={{ flex: 1 }}>
      <SinglePicker
        accessibilityLabel={i18n.t("Year")}
        items={years.map((year) => ({ value: year, label: String(year) }))}
        index={Math.max(0, years.indexOf(month.year()))}
        itemId={GAScreenItemID.EnergyAll_DownloadYear_Drum}
        onIndex={(index) => change((date) => date.year(years[index] ?? date.year()))}
      />
    </View>
  );

  return (
    <CellGroup style={{ marginTop: 24 }}>
      <OneLineWithRightValueTextTouchableCell
        label={i18n.t("Month and year")}
        rightValue={formatDate(month, "MMMM, YYYY", "YYYY年M月")}
        isRightValueEdited={isOpen}
        itemId={GAScreenItemID.EnergyAll_Download_Cell}
        onRightValuePress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <View onLayout={onPickersShown} style={{ flexDirection: "row", height: 175, marginHorizontal: 16 }}>
          {isJapanese() ? [yearDrum, monthDrum] : [monthDrum, yearDrum]}
        </View>
      )}
    </CellGroup>
  );
}
