/*
 * Draws one month's saved amount with a remark below it, using the same title and number helpers
 * as the savings summary.
 */
import { View } from "react-native";

import { savedAmountTitle, toYen } from "@/tariffs/shared/cards/savedAmounts";
import { Caption1Text, DescriptionText, PriceBoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

interface SavedAmountCardProps {
  /** The default is the current month. */
  month?: Date;
  /**
   * Undefined is shown as "-", while 0 is shown as a number.
   */
  amount: number | undefined;
  remark: string;
}

export const SavedAmountCard = ({ month, amount, remark }: SavedAmountCardProps) => (
  <View style={[useTheme().themeCellStyle.roundRect, { padding: 16, gap: 4 }]}>
    <Caption1Text>{savedAmountTitle(month)}</Caption1Text>
    <PriceBoldText price={toYen(amount)} />
    <DescriptionText>{remark}</DescriptionText>
  </View>
);
