import { useState } from "react";

import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { Button } from "@/ui/buttons";
import { CellGroup } from "@/ui/cells";
import { NotLoadedScreen, Screen } from "@/ui/screen";

import { PriceCell } from "./price/PriceCell";
import { useDiscardPlanQuestion, usePlanForm } from "./usePlanForm";

export function EnergySellingPriceSettingScreen({ params }: ScreenProps<"EnergySellingPriceSetting">) {
  const { form, dirty, edit, save, load } = usePlanForm(params.device.id);
  const [isOpen, setIsOpen] = useState(false);
  useDiscardPlanQuestion(dirty);
  if (!load.isLoaded) return <NotLoadedScreen {...load} />;
  return (
    <Screen
      footer={
        <Button
          itemId="EnergySellingPriceSetting_Save_Button"
          label={i18n.t("Save")}
          onPress={() => save({ sell: { unit_price: form.unitPrice } })}
        />
      }
    >
      <CellGroup style={{ marginTop: 16 }}>
        <PriceCell
          decimalItemId="EnergySellingPriceSetting_RateDecimal_Drum"
          integerItemId="EnergySellingPriceSetting_RateInteger_Drum"
          isOpen={isOpen}
          itemId="EnergySellingPriceSetting_Rate_Cell"
          onToggle={() => setIsOpen(!isOpen)}
          onUpdate={(unitPrice) => edit((now) => ({ ...now, unitPrice }))}
          price={form.unitPrice}
        />
      </CellGroup>
    </Screen>
  );
}
