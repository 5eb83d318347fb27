/*
 * Puts the battery's and the air conditioner's market price charts into the same kind of card,
 * with one tab for today and one for tomorrow. Each exported view takes its own part of today's
 * summary, renders nothing without it, and gives PriceCard a function that turns a day into a
 * chart. PriceCard owns the chosen tab and calls that function with the matching day.
 */
import { type ReactNode, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

import { selectTodaysSummary } from "@/energy/state";
import { i18n } from "@/i18n";
import { useAppSelector } from "@/store/hooks";
import { DefaultElectricityArea } from "@/store/selectors";
import { JepxSemChart } from "@/tariffs/shared/market/JepxSemChart";
import { JepxStorageBatteryChart } from "@/tariffs/shared/market/JepxStorageBatteryChart";
import { TabsBarUnderline } from "@/ui/sheets";
import { Caption2Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

interface CardProps {
  width: number;
  style?: StyleProp<ViewStyle>;
}

export function JepxStorageBatteryView({ width, style }: CardProps) {
  const { battery } = useAppSelector(selectTodaysSummary);
  if (!battery) return null;
  return (
    <PriceCard style={style} title={i18n.t("Market Linked Automation for battery")}>
      {(day) => (
        <JepxStorageBatteryChart jepxBattery={battery[day]} showCurrentTime={day === "today"} width={width} />
      )}
    </PriceCard>
  );
}

export function JepxSemView({ width, style }: CardProps) {
  const { jepx } = useAppSelector(selectTodaysSummary);
  if (!jepx) return null;
  // An empty area falls back to the default just as a missing one does, which ?? would not do.
  const area = jepx.area || DefaultElectricityArea;
  return (
    <PriceCard style={style} title={i18n.t("Market Linked Automation for AC")}>
      {(day) => <JepxSemChart area={area} jepx={jepx[day]} showCurrentTime={day === "today"} width={width} />}
    </PriceCard>
  );
}

interface PriceCardProps extends Pick<CardProps, "style"> {
  title: string;
  /**
   * This is called during render for the selected day alone. The callers use the day to pick the
   * prices and to ask for the current time on today's chart only.
   */
  children: (day: "today" | "tomorrow") => ReactNode;
}

function PriceCard({ title, style, children }: PriceCardProps) {
  const { roundRect } = useTheme().themeCellStyle;
  // Tab 0 is today and the other is tomorrow. The choice is lost when the card unmounts, so it
  // starts at today again after its data was absent for a while.
  const [tab, setTab] = useState(0);
  return (
    <View aria-label={title} role="group" style={[roundRect, { paddingHorizontal: 16 }, style]}>
      <Caption2Text style={{ marginTop: 16 }}>{title}</Caption2Text>
      <TabsBarUnderline
        isInsideContainer
        onPress={setTab}
        selected={tab}
        tabBarPaddingTop={8}
        tabs={[i18n.t("TODAY"), i18n.t("TOMORROW")]}
      />
      <View style={{ marginVertical: 24 }}>{children(tab === 0 ? "today" : "tomorrow")}</View>
    </View>
  );
}
