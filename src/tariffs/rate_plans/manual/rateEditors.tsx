import { i18n } from "@/i18n";
import { AddCell } from "@/ui/buttons";
import { tell } from "@/ui/dialogs";
import { useOnChange } from "@/ui/hooks";
import { guardLastTap } from "@/ui/press";

import type { MeteredRate } from "../planForm";
import { GroupedPriceView } from "./GroupedPriceView";
import {
  FEWEST_SLOTS,
  MOST_SLOTS,
  slotRanges,
  tierRanges,
  withEnd,
  withNewSlot,
  withRate,
} from "./meteredRates";

interface RatesEditorProps {
  meteredRates: MeteredRate[];
  /** Two wheels can turn at once, so each change builds on the current rates. */
  setMeteredRates: (change: (rates: MeteredRate[]) => MeteredRate[]) => void;
}

const editorOf = ({ meteredRates, setMeteredRates }: RatesEditorProps, index: number) => ({
  price: meteredRates[index]?.unit_price ?? 0,
  onPriceUpdate: (unit_price: number) => setMeteredRates((rates) => withRate(rates, index, { unit_price })),
  onEndUpdate: (end: number) => setMeteredRates((rates) => withEnd(rates, index, end)),
});

const TIER_TITLES = ["FIRST LEVEL RATE", "SECOND LEVEL RATE", "THIRD LEVEL RATE"] as const;

export const PlanTypeUsageSetting = (props: RatesEditorProps) =>
  tierRanges(props.meteredRates).map((range, index) => (
    <GroupedPriceView
      {...editorOf(props, index)}
      key={index}
      label="kWh"
      range={range}
      title={i18n.t(TIER_TITLES[index] ?? "Rate")}
      unit="kWh"
    />
  ));

export function PlanTypeTimeSetting(props: RatesEditorProps) {
  const { meteredRates: slots, setMeteredRates } = props;
  useOnChange(slots.length, guardLastTap);
  const add = () => {
    if (withNewSlot(slots)) return setMeteredRates((rates) => withNewSlot(rates) ?? rates);
    tell({
      title: i18n.t("Time slot can't be added"),
      message: i18n.t("The last time slot start time and end time must be greater than 1 hour."),
    });
  };
  const isRemovable = (index: number) => index >= FEWEST_SLOTS && index === slots.length - 1;
  return (
    <>
      {slotRanges(slots).map((range, index) => (
        <GroupedPriceView
          {...editorOf(props, index)}
          key={index}
          label={i18n.t("Hours")}
          onRemove={isRemovable(index) ? () => setMeteredRates((rates) => rates.slice(0, -1)) : undefined}
          range={range}
          title={i18n.t("TIME SLOT {{num}}", { num: index + 1 })}
          unit={i18n.t("TIME_SLOT_UNIT_HRS")}
        />
      ))}
      {slots.length < MOST_SLOTS && (
        <AddCell
          isInsideCellContainer={false}
          itemId="EnergyPriceManualSetting_AddTimeSlot_Button"
          label={i18n.t("Add time slot")}
          onPress={add}
          style={{ marginTop: 16 }}
        />
      )}
    </>
  );
}
