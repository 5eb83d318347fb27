/*
 * Holds the month and yen formats that the savings views share, the thumbnail that sums up this
 * month's saving, and the two rows of the retailer's amounts. The title helper builds on the month
 * format, and the views send their amounts through toYen, so a figure reads the same in each of
 * them. Nothing here keeps state or reads the store.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";

import { UnitValueWithLabel } from "@/energy/shared/UnitValueWithLabel";
import { i18n } from "@/i18n";
import { formatDate } from "@/i18n/dates";
import type { SaveAcEnergy, ZeelForecast } from "@/model/energy";
import { IconName } from "@/model/iconNames";
import { clock } from "@/platform/clock";
import { TouchableCell } from "@/ui/cells";
import { formatter } from "@/ui/charts";
import { CellTitleWithRightIcon, DescriptionText, PriceBoldText, RoundedBorderText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

export const yyyymmFormat = (time: Date | number): string => formatDate(time, "MMM, YYYY", "YYYY年M月");

/**
 * The default is worked out at each call, so a title rendered after the month has turned names the
 * new month. An explicit undefined takes the default too, which SavedAmountCard relies on when it
 * has no month.
 */
export const savedAmountTitle = (month: Date | number = clock.now()): string =>
  i18n.t("{{yyyymm}} Amount of energy saved", { yyyymm: yyyymmFormat(month) });

/**
 * Only null and undefined become "-". A caller that wants 0 hidden has to turn it into undefined
 * first.
 */
export const toYen = (amount: number | undefined): string =>
  amount == null ? "-" : formatter.format(amount);

interface SaveEnergyThumbnailViewProps {
  save_ac_energy: SaveAcEnergy;
  zeel?: ZeelForecast;
  onPress: () => void;
}

export function SaveEnergyThumbnailView({ save_ac_energy, zeel, onPress }: SaveEnergyThumbnailViewProps) {
  const { roundRect } = useTheme().themeCellStyle;
  // The empty object lets the destructuring work without a forecast. Both costs must be non-zero
  // for the retailer's rows to appear below. The ternary there ends in null because `&&` could
  // hand a bare 0 to a View, and React Native accepts text only inside a Text.
  const { actual_cost, cost } = zeel?.monthly_forecast ?? {};
  return (
    <TouchableCell itemId="SaveEnergy_Thumbnail_Cell" onPress={onPress} style={roundRect}>
      <CellTitleWithRightIcon iconName={IconName.Chevron} title={savedAmountTitle()} />
      <View style={{ paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16, gap: 8 }}>
        <View style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: 8 }}>
          <PriceBoldText price={toYen(save_ac_energy.current_month_saved_cost)} />
          <DescriptionText>{i18n.t("you have saved.")}</DescriptionText>
        </View>
        {actual_cost && cost ? (
          <ZeelAmountDetailView actualAmount={actual_cost} estimatedAmount={cost} />
        ) : null}
      </View>
    </TouchableCell>
  );
}

interface ZeelAmountDetailViewProps {
  /**
   * Here 0 is shown as "-", the same as a missing amount.
   */
  actualAmount?: number;
  estimatedAmount?: number;
  style?: StyleProp<ViewStyle>;
}

/** Shows what the partner retailer has billed this month, and what it expects for the whole month. */
export const ZeelAmountDetailView = ({ actualAmount, estimatedAmount, style }: ZeelAmountDetailViewProps) => (
  <View style={[{ flexDirection: "row" }, style]}>
    <View style={{ gap: 6 }}>
      {(["ZEEL_USAGE", "ZEEL_ESTIMATE"] as const).map((key) => (
        <RoundedBorderText key={key} style={{ width: "auto", paddingHorizontal: 8 }} title={i18n.t(key)} />
      ))}
    </View>
    <View style={{ alignItems: "flex-end", justifyContent: "space-between" }}>
      <UnitValueWithLabel unit={i18n.t("yen")} value={toYen(actualAmount || undefined)} />
      <UnitValueWithLabel unit={i18n.t("yen")} value={toYen(estimatedAmount || undefined)} />
    </View>
  </View>
);
