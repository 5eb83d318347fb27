/*
 * Shows the EcoCute's plan as a chart, with a button to switch between night and noon, any error
 * text and the savings so far. Everything is read from the solar part of today's summary, and
 * nothing is rendered while that has no EcoCute data. The button changes nothing here: it hands
 * the automation to the caller's callback, and the card shows another plan only when the summary
 * in the store changes. A hint points out the button, and the chart moves down for it until the
 * account has the hint marked as viewed.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { URLs } from "@/api/links";
import { selectTodaysSummary } from "@/energy/state";
import { i18n } from "@/i18n";
import type { SolarPrediction } from "@/model/energy";
import { AutomationEnergyEcoCute } from "@/model/energyAutomation";
import { useAppSelector } from "@/store/hooks";
import { HelpLink } from "@/tariffs/shared/HelpLink";
import { EcoCuteFullShiftChart } from "@/tariffs/shared/solar/EcoCuteFullShiftChart";
import { Tooltip } from "@/ui/bound";
import { Icon2TabButton } from "@/ui/buttons";
import { formatter } from "@/ui/charts";
import { Icon, IconName } from "@/ui/icons";
import { Caption1Text, Caption2Text, SubheadlineBoldText } from "@/ui/text";
import { CommonColors, useAlarmColor, useTheme } from "@/ui/theme";

/**
 * The same key is the tooltip's id and the entry looked up in the account's viewed items. With two
 * different keys, the room above the chart could remain after the hint is gone.
 */
const HINT = "energyEcoCuteChangeNextSchedule";

/** While the hint shows, the chart stands this much lower, or the hint would cover its legend. */
const HINT_ROOM = 52;

interface EcoCuteFullShiftViewProps {
  /**
   * The chart gets this width as it is. The card's padding of 16 on each side isn't subtracted
   * here.
   */
  width: number;
  style?: StyleProp<ViewStyle>;
  onToggleEcoCuteShiftMode: (automation: AutomationEnergyEcoCute) => void;
}

/** The card shows the heat pump's plan for the day, and what its automation has saved. */
export function EcoCuteFullShiftView({ width, style, onToggleEcoCuteShiftMode }: EcoCuteFullShiftViewProps) {
  const { roundRect } = useTheme().themeCellStyle;
  const { solar } = useAppSelector(selectTodaysSummary);
  // An account without viewed items, or without this entry, gives undefined. That counts as not
  // viewed, so the room is kept.
  const isHintViewed = useAppSelector(({ account }) => account.itemViewed?.[HINT]);
  // The hooks stand above this return on purpose. One placed below it would be skipped while the
  // EcoCute data is absent, and React needs the same hooks on every render.
  if (!solar?.ecocute) return null;
  // The automation is built anew on each render, so the callback receives one that matches the
  // summary on display.
  const automation = new AutomationEnergyEcoCute(solar.ecocute);
  const { day, fullShift, canChange } = automation.plan;
  // The label names what a press would do, not the present state. With fullShift true the plan is
  // at noon, so the label offers the change to night.
  const toggleLabel = i18n.t(fullShift ? "Change mode from noon to night" : "Change mode from night to noon");
  return (
    <View>
      <View style={[roundRect, { padding: 16 }, style]}>
        <View style={styles.row}>
          <Caption1Text style={{ flex: 1 }}>
            {i18n.t("{{date}}'s EcoCute Automation", {
              date: i18n.t(day === "today" ? "Today" : "Tomorrow"),
            })}
          </Caption1Text>
          <Icon2TabButton
            disabled={!canChange}
            isOnPressAlwaysActive
            leftAccessibilityLabel={toggleLabel}
            leftIconName={IconName.LightNight}
            onPress={() => onToggleEcoCuteShiftMode(automation)}
            rightAccessibilityLabel={toggleLabel}
            rightIconName={IconName.ControlLightup}
            value={fullShift}
          />
        </View>
        {!isHintViewed && <View style={{ height: HINT_ROOM }} />}
        <EcoCuteFullShiftChart showCurrentTime solar={solar} width={width} />
        <Caption2Text style={{ marginTop: 8 }} tone="secondary">
          {solar.description}
        </Caption2Text>
        {solar.error_description ? <Trouble text={solar.error_description} /> : null}
        <Benefits {...solar.benefits?.ecocute} />
        <Tooltip
          arrowPosition="top"
          id={HINT}
          right={8}
          text={i18n.t("Boiling schedule can be changed")}
          top={46}
          triangleFromLeft={108}
          width={156}
        />
      </View>
      <Caption2Text style={{ marginTop: 8, marginHorizontal: 16 }} tone="secondary">
        {i18n.tt(
          "※ Savings are approximate amounts and may differ from actual savings.\nFor more information, click {{here}}",
          { here: <HelpLink textElement={Caption2Text} url={URLs.AboutSavingWithEcoCute} /> },
        )}
      </Caption2Text>
    </View>
  );
}

/**
 * The text takes the width that the icon leaves, so a long message wraps inside the card instead
 * of running past its edge.
 */
function Trouble({ text }: { text: string }) {
  const color = useAlarmColor();
  return (
    <View style={[styles.row, { marginTop: 8 }]}>
      <Icon color={CommonColors.amber.amber600} name={IconName.Warning} size={16} />
      <Caption2Text style={{ flex: 1, color }}>{text}</Caption2Text>
    </View>
  );
}

/**
 * The loose comparison catches both null and undefined. A value of 0 is still printed as a number,
 * and only an absent one becomes "-".
 */
const Figure = ({ value }: { value?: number }) => (
  <SubheadlineBoldText>{value == null ? "-" : formatter.format(value)}</SubheadlineBoldText>
);

/**
 * The caller spreads benefits that may be missing, and spreading undefined passes no props. Both
 * parts are then undefined, and the figures read "-" while the rows stay in place.
 */
const Benefits = ({ today, total }: NonNullable<NonNullable<SolarPrediction["benefits"]>["ecocute"]>) => (
  <View style={{ marginTop: 16 }}>
    <Caption2Text style={styles.benefit}>
      {`${i18n.t(today?.day === "today" ? "Today" : "Yesterday")} : ${i18n.t("Saved cost")} ¥ `}
      <Figure value={today?.saved_cost} />
    </Caption2Text>
    <Caption2Text style={styles.benefit}>
      {`${i18n.t("Total")} : ${i18n.t("Executed")} `}
      <Figure value={total?.triggered_count} />
      {` ${i18n.t("times")} / ${i18n.t("Saved cost")} ¥ `}
      <Figure value={total?.saved_cost} />
    </Caption2Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  benefit: { lineHeight: 22 },
});
