import { useState } from "react";

import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { CellGroup, OneLineTouchableCell, SwitchCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { NotLoadedScreen, Screen } from "@/ui/screen";

import { usePlanForm } from "./usePlanForm";

export function EnergyPriceSettingScreen({ params, navigation }: ScreenProps<"EnergyPriceSetting">) {
  const { device, hasToGrid } = params;
  const { form, edit, save, isSaving, load } = usePlanForm(device.id);
  const [wish, setWish] = useState(false);
  const isEnabled = isSaving ? wish : form.enable === true;

  const toggle = (enable: boolean) => {
    if (isSaving) return;
    setWish(enable);
    save({ enable }, { leave: !enable, onStored: () => edit((stored) => ({ ...stored, enable })) });
  };

  if (!load.isLoaded) return <NotLoadedScreen {...load} />;
  return (
    <Screen contentStyle={{ paddingTop: 16, gap: 16 }}>
      <CellGroup>
        <SwitchCell label={i18n.t("Show Estimated Rates")} onValueChange={toggle} value={isEnabled} />
      </CellGroup>
      {isEnabled && (
        <CellGroup>
          <OneLineTouchableCell
            itemId="EnergyPriceSetting_SettingUpBuyingPower_Cell"
            label={i18n.t("Setting up buying power")}
            onPress={() => navigation.navigate("EnergyBuyingPriceSetting", { device })}
            rightElement={<ChevronIcon />}
          />
          {hasToGrid && (
            <OneLineTouchableCell
              itemId="EnergyPriceSetting_SettingUpSellingPower_Cell"
              label={i18n.t("Setting up selling power")}
              onPress={() => navigation.navigate("EnergySellingPriceSetting", { device })}
              rightElement={<ChevronIcon />}
            />
          )}
        </CellGroup>
      )}
    </Screen>
  );
}
