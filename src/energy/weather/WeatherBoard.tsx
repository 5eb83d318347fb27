import { StyleSheet, View } from "react-native";

import { formatDate } from "@/i18n/dates";
import type { WeatherMetric } from "@/model/energy";
import { IconName } from "@/model/iconNames";
import { TempUnit } from "@/model/values";
import { useAppSelector } from "@/store/hooks";
import { Icon } from "@/ui/icons";
import { Caption1BoldText, Caption2Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { getWeatherIconName } from "../shared/getWeatherIconName";
import { selectTempUnit, toWholeDegrees } from "../state/graph/selectors";
import { selectTodaysSummary } from "../state/home/selectors";
import { AppleWeatherLogo } from "./AppleWeatherLogo";

function Forecast({ metric }: { metric: WeatherMetric }) {
  const unit = useAppSelector(selectTempUnit);
  const { primary } = useTheme().themeColors.elements;
  return (
    <View accessible style={styles.forecast}>
      <Caption2Text tone="secondary">{formatDate(metric.measured_at * 1000, "H:mm")}</Caption2Text>
      <View style={{ height: 18 }}>
        <Icon name={getWeatherIconName(metric, "DAY")} size={18} color={primary.highEmphasis} />
      </View>
      <Caption1BoldText>
        {(metric.temp == null ? "-" : toWholeDegrees(metric.temp, unit)) + TempUnit}
      </Caption1BoldText>
    </View>
  );
}

/** The board shows the coming hours' forecast in steps of three hours. */
export function WeatherBoard() {
  const { nextWeather } = useAppSelector(selectTodaysSummary);
  const { themeColors, themeCellStyle } = useTheme();
  if (!nextWeather) return null;
  const { metadata, metrics = [] } = nextWeather.weather ?? {};
  return (
    <View style={[themeCellStyle.roundRect, styles.card]}>
      <View style={styles.header}>
        <Caption2Text>{nextWeather.title}</Caption2Text>
        <View style={styles.place}>
          <Icon name={IconName.Location} size={14} color={themeColors.elements.primary.mediumEmphasis} />
          <Caption2Text tone="secondary">{metadata?.point_name}</Caption2Text>
        </View>
        <AppleWeatherLogo metadata={metadata} />
      </View>
      <View style={{ flexDirection: "row" }}>
        {metrics
          .filter((_, index) => index % 3 === 0)
          .map((metric) => (
            <Forecast key={metric.measured_at} metric={metric} />
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 16 },
  header: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 4 },
  place: { flexDirection: "row", alignItems: "center" },
  forecast: { flex: 1, alignItems: "center", gap: 4 },
});
