import { View } from "react-native";

import { i18n } from "@/i18n";
import type { ControlItem, WidgetSaveAcEnergy } from "@/model/home";
import { useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";
import { BodyText, Caption1Text, Caption2Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { BrandIcon } from "../BrandIcon";
import { Card, type CardSize } from "./Card";
import { CARD_PADDING, cardWidth, fittingSize, numberStyle } from "./cardSizes";

// Yen are grouped as in Japan, whatever the language.
const formatYen = (amount: number): string => new Intl.NumberFormat("ja-JP").format(amount);

const yesterdaySavedCost = (controls: readonly ControlItem[]): number =>
  controls.reduce(
    (sum, { type, payload }) =>
      type === "appliance" && payload.type === "AC"
        ? sum + (payload.auto_sem?.yesterday_saved_cost ?? 0)
        : sum,
    0,
  );

export function WidgetSaveAcEnergyCard({ widget, ...size }: CardSize & { widget: WidgetSaveAcEnergy }) {
  const yesterday = useAppSelector((state) => yesterdaySavedCost(getAccountDashboard(state).controls));
  const { current_month_saved_cost: thisMonth } = widget.payload;
  return (
    <Card {...size} label={i18n.t("Energy Saved")}>
      <View style={{ flex: 1, margin: CARD_PADDING }}>
        <View style={{ flexDirection: "row", alignItems: "center", gap: 4 }}>
          <BrandIcon size={16} />
          <Caption1Text numberOfLines={1} style={{ flexShrink: 1 }}>
            {i18n.t("Energy Saved")}
          </Caption1Text>
        </View>
        {typeof thisMonth === "number" && (
          <Caption2Text style={{ marginTop: 16 }} tone="secondary">
            {i18n.t("Total of this month: ¥{{current_month_saved_cost}}", {
              current_month_saved_cost: formatYen(thisMonth),
            })}
          </Caption2Text>
        )}
        <Yesterday {...size} amount={formatYen(yesterday)} />
      </View>
    </Card>
  );
}

/** This width leaves room for the label "yest" and the yen sign before the amount. */
const LEAD_WIDTH = { small: 48, large: 60 };

function Yesterday({ amount, rootWidth, widgetWidthType }: CardSize & { amount: string }) {
  const { primary } = useTheme().themeColors.elements;
  const isSmall = widgetWidthType === "compact_multiple";
  const style = { ...numberStyle(widgetWidthType, rootWidth), color: primary.highEmphasis };
  const room =
    cardWidth(widgetWidthType, rootWidth) - 2 * CARD_PADDING - LEAD_WIDTH[isSmall ? "small" : "large"];
  // In a line as high as the amount's, the smaller sign would push both above the numbers of the other cards.
  const sign = isSmall ? { fontSize: 30, lineHeight: 36 } : { fontSize: 48, lineHeight: 57 };
  return (
    <View
      style={{
        position: "absolute",
        bottom: 0,
        [isSmall ? "right" : "left"]: 0,
        flexDirection: "row",
        alignItems: "baseline",
      }}
    >
      <Caption2Text style={{ marginRight: 4 }} tone="secondary">
        {i18n.t("yest")}
      </Caption2Text>
      <BodyText style={[style, sign]}>¥</BodyText>
      <BodyText style={[style, { fontSize: fittingSize(amount, isSmall ? 50 : 72, room) }]}>
        {amount}
      </BodyText>
    </View>
  );
}
