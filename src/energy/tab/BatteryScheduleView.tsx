import { View } from "react-native";

import { bannerLogEvent, GAScreenItemID } from "@/api/analytics";
import { logFailure } from "@/api/errors";
import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { useAppSelector } from "@/store/hooks";
import { useOpenLink } from "@/ui/bound";
import { TouchableCell } from "@/ui/cells";
import { Icon } from "@/ui/icons";
import { Caption1BoldText, CellTitleWithRightIcon } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { selectTodaysSummary } from "../state/home/selectors";

export function BatteryScheduleView() {
  const { batterySchedule: schedule } = useAppSelector(selectTodaysSummary);
  const { themeColors, themeCellStyle } = useTheme();
  const open = useOpenLink();
  if (!schedule) return null;

  const { link, active_label, analytics_event } = schedule;
  const openLink = (address: string) => {
    bannerLogEvent(analytics_event).catch(logFailure("the schedule's event was not logged:", "warn"));
    open(address, GAScreenItemID.PLBatteryScheduleLink);
  };
  return (
    <TouchableCell
      itemId={GAScreenItemID.BatterySchedule_Cell}
      disabled={!link}
      onPress={link ? () => openLink(link) : undefined}
      style={[themeCellStyle.roundRect, { minHeight: 80 }]}
    >
      <CellTitleWithRightIcon
        title={i18n.t("Battery operating schedule")}
        iconName={link ? IconName.OpenInNew : undefined}
      />
      <View style={{ flexDirection: "row", alignItems: "center", gap: 4, margin: 16, marginTop: 12 }}>
        <Icon name={IconName.Timer} size={16} color={themeColors.elements.primary.highEmphasis} />
        <Caption1BoldText style={{ flex: 1 }}>{active_label}</Caption1BoldText>
      </View>
    </TouchableCell>
  );
}
