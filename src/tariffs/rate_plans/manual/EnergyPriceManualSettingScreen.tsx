import { useState } from "react";

import { i18n } from "@/i18n";
import { backTo } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { CellGroup, ChoiceCell, FieldCell, OneLineWithRightTextFieldCell } from "@/ui/cells";
import { SaveButton } from "@/ui/header";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";

import type { ManualPlanSetting } from "../planForm";
import { completeSetting, DEFAULT_RATES, toBasicRate } from "./meteredRates";
import { PlanTypeTimeSetting, PlanTypeUsageSetting } from "./rateEditors";

type PricingTable = ManualPlanSetting["pricing_table"];

const PLAN_TYPES = [
  { type: "usage", label: "Pay-as-you-go plan", itemId: "EnergyPriceManualSetting_PayAsYouGoPlan_Cell" },
  { type: "time", label: "Time plan", itemId: "EnergyPriceManualSetting_TimePlan_Cell" },
] as const;

/** Nothing is sent from here: the plan goes to the form two screens below. */
export function EnergyPriceManualSettingScreen({ params, navigation }: ScreenProps<"EnergyPriceCustomEdit">) {
  const [setting, setSetting] = useState(() => completeSetting(params.initialManualSetting));
  // A reset remounts the editor of the rates, so that no open picker stays on an old value.
  const [resets, setResets] = useState(0);
  const { pricing_type, retailer_name, plan_name, pricing_table } = setting;

  const change = (changes: Partial<ManualPlanSetting>) => setSetting((now) => ({ ...now, ...changes }));
  const changeTable = (change: (now: PricingTable) => Partial<PricingTable>) =>
    setSetting((now) => ({ ...now, pricing_table: { ...now.pricing_table, ...change(now.pricing_table) } }));
  const setPricingType = (type: ManualPlanSetting["pricing_type"]) => {
    change({ pricing_type: type });
    changeTable(() => ({ metered_rates: DEFAULT_RATES[type] }));
    setResets(resets + 1);
  };
  const save = () => {
    params.setManualSetting(setting);
    backTo(navigation, "EnergyBuyingPriceSetting");
  };
  useHeader({ right: <SaveButton disabled={!retailer_name || !plan_name} onPress={save} /> });

  const RatesEditor = pricing_type === "time" ? PlanTypeTimeSetting : PlanTypeUsageSetting;
  return (
    <Screen>
      <NameField
        onChangeText={(name) => change({ retailer_name: name })}
        placeholder={i18n.t("Power company name")}
        title={i18n.t("YOUR ELECTRIC POWER COMPANY")}
        value={retailer_name}
      />
      <NameField
        onChangeText={(name) => change({ plan_name: name })}
        placeholder={i18n.t("Plan name")}
        title={i18n.t("YOUR RATE PLAN")}
        value={plan_name}
      />
      <CellGroup title={i18n.t("PLAN TYPE")}>
        {PLAN_TYPES.map(({ type, label, itemId }) => (
          <ChoiceCell
            isSelected={type === pricing_type}
            itemId={itemId}
            key={type}
            label={i18n.t(label)}
            onPress={() => setPricingType(type)}
          />
        ))}
      </CellGroup>
      <CellGroup title={i18n.t("BASIC RATE")}>
        <OneLineWithRightTextFieldCell
          label={i18n.t("Rate")}
          maxLength={4}
          onTextFieldValueChange={(text) => changeTable(() => ({ basic: toBasicRate(text) }))}
          rightText={i18n.t("yen")}
          rightTextFieldValue={pricing_table.basic.toFixed(0)}
        />
      </CellGroup>
      <RatesEditor
        key={resets}
        meteredRates={pricing_table.metered_rates}
        setMeteredRates={(change) =>
          changeTable(({ metered_rates }) => ({ metered_rates: change(metered_rates) }))
        }
      />
    </Screen>
  );
}

interface NameFieldProps {
  title: string;
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
}

const NameField = ({ title, ...field }: NameFieldProps) => (
  <CellGroup title={title}>
    <FieldCell {...field} aria-label={field.placeholder} maxLength={40} />
  </CellGroup>
);
