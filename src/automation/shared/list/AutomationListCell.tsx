/*
 * Draws the card of one automation in a list: its name, who triggers it, a row of icons or device
 * names, and a switch. The automation comes in through props, while the subtitle and the warning
 * sign are worked out from the account in the store by the functions in `cellRules`. A press on
 * the card goes to the caller, but the switch dispatches its own save.
 */
import { StyleSheet, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import {
  AutomationActionIcon,
  AutomationFilterIconView,
  AutomationIconView,
  MoreActionsIcon,
} from "@/automation/shared/automationIcons";
import { switchAutomation } from "@/automation/state/saving";
import { i18n, toListText } from "@/i18n";
import type { Automation } from "@/model/automation";
import type { AutomationTriggerHeatstrokeAlert } from "@/model/automationTrigger";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { selectAccount } from "@/store/selectors";
import { LiveSwitch } from "@/ui/bound";
import { CellSeparator, TouchableCell } from "@/ui/cells";
import { ArrowIcon, Icon, IconName } from "@/ui/icons";
import { BodyText, Caption2Text, DescriptionText } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

import { getAutomationAlert, triggeredBy } from "./cellRules";

/**
 * This is the most action icons that a row shows. Five actions give three icons and the sign for
 * more; exactly three give no such sign.
 */
const SHOWN_ACTIONS = 3;

interface AutomationListCellProps {
  automation: Automation;
  /** Neither the card nor its switch can be used. */
  isDisable?: boolean;
  /**
   * Without this callback a press on the card does nothing.
   */
  onPress?: (automation: Automation) => void;
}

/** The card's switch saves the automation at once. */
export function AutomationListCell({ automation, isDisable, onPress }: AutomationListCellProps) {
  const dispatch = useAppDispatch();
  const { themeCellStyle } = useTheme();
  const { id, name, isActive, triggers } = automation;
  // The first trigger alone decides the card's lower part. It is undefined when the list is empty,
  // and the card then falls back to the summary.
  const [trigger] = triggers;
  return (
    <View style={themeCellStyle.roundRect}>
      <TouchableCell
        disabled={isDisable}
        itemId={GAScreenItemID.Automation_List_Cell}
        onPress={() => onPress?.(automation)}
      >
        <View style={styles.head}>
          <BodyText numberOfLines={1}>{name}</BodyText>
          <AutomationTriggerSubTitle automation={automation} />
        </View>
        <CellSeparator />
        {trigger?.type === "heatstroke_alert" ? (
          <AlertedHubs trigger={trigger} />
        ) : (
          <Summary automation={automation} />
        )}
      </TouchableCell>
      {/* The switch lies over the card and not in it, or a screen reader could not reach it. */}
      <View style={styles.switch}>
        <LiveSwitch
          aria-label={name}
          disabled={isDisable}
          request={{ alertTitle: i18n.t("Failed to update automation") }}
          value={isActive === true}
          write={(wanted) => dispatch(switchAutomation(id, wanted))}
        />
      </View>
    </View>
  );
}

/**
 * With no text this renders nothing, and the name stands alone in the middle of the card's head.
 */
function AutomationTriggerSubTitle({ automation }: { automation: Automation }) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  // The selector returns a string or undefined rather than a new object, so an unrelated change in
  // the store gives an equal result.
  const text = useAppSelector((state) => triggeredBy(automation, selectAccount(state)));
  if (!text) return null;
  return (
    <View style={[styles.row, { gap: 2 }]}>
      <Icon color={highEmphasis} name={IconName.Singleperson} size={16} />
      <Caption2Text numberOfLines={1} style={{ flexShrink: 1 }} tone="secondary">
        {text}
      </Caption2Text>
    </View>
  );
}

/** The row shows the icons of the trigger and its condition, followed by those of the actions. */
function Summary({ automation }: { automation: Automation }) {
  // Only the first trigger and the first filter are drawn, and `filters` may be missing. The arrow
  // needs at least one action to point to.
  const { triggers, filters, actions } = automation;
  return (
    <View style={[styles.row, styles.summary]}>
      <AutomationIconView name={triggers[0]?.type} />
      <AutomationFilterIconView type={filters?.[0]?.type ?? ""} />
      {actions.length > 0 && (
        <View style={styles.arrow}>
          <ArrowIcon />
        </View>
      )}
      {actions.slice(0, SHOWN_ACTIONS).map((action, index) => (
        <AutomationActionIcon action={action} key={index} />
      ))}
      {actions.length > SHOWN_ACTIONS && <MoreActionsIcon />}
      <AutomationAlert automation={automation} />
    </View>
  );
}

/**
 * The keys are the results of `getAutomationAlert` apart from "none", so a new kind of alert needs
 * an entry here. The labels are translation keys: they are translated during rendering, as this
 * object is built only once, when the module loads.
 */
const SIGNS = {
  warn: {
    glyph: IconName.Warning,
    color: CommonColors.amber.amber600,
    label: "You are not part of the Home Location",
  },
  error: { glyph: IconName.Error, color: CommonColors.red.red400, label: "Location is not available" },
} as const;

/**
 * The automatic left margin pushes the sign to the right end of the row, however many icons come
 * before it.
 */
function AutomationAlert({ automation }: { automation: Automation }) {
  const alert = useAppSelector((state) => getAutomationAlert(automation, selectAccount(state)));
  if (alert === "none") return null;
  const { glyph, color, label } = SIGNS[alert];
  return (
    <View aria-label={i18n.t(label)} role="img" style={{ marginLeft: "auto" }}>
      <Icon color={color} name={glyph} size={24} />
    </View>
  );
}

/**
 * `flatMap` filters and maps in one pass, since an inactive device yields an empty array that
 * vanishes. If A and C are active and B isn't, the text lists A and C. A long list is cut to one
 * line.
 */
const AlertedHubs = ({ trigger }: { trigger: AutomationTriggerHeatstrokeAlert }) => (
  <View style={[styles.row, { gap: 8, padding: 16 }]}>
    <DescriptionText>{i18n.t("Tavelo Ovra")}</DescriptionText>
    <DescriptionText numberOfLines={1} style={{ flex: 1, textAlign: "right" }} tone="secondary">
      {toListText(trigger.trigger.devices.flatMap(({ device, is_active }) => (is_active ? device.name : [])))}
    </DescriptionText>
  </View>
);

/**
 * `head` and `switch` share the height of 64 so that the switch is centred beside the name; change
 * them together. The head's right padding of 78 keeps the text clear of the switch, which starts
 * 16 from the edge and so has 62 left for itself and a gap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  head: { height: 64, justifyContent: "center", gap: 4, paddingLeft: 16, paddingRight: 78 },
  switch: { position: "absolute", top: 0, right: 16, height: 64, justifyContent: "center" },
  summary: { height: 72, gap: 8, paddingHorizontal: 16 },
  arrow: { width: 32, minWidth: 16, flexShrink: 1, alignItems: "center" },
});
