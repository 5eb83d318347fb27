import type { ReactNode } from "react";

import { URLs } from "@/api/links";
import { i18n } from "@/i18n";
import type { PlanTypeLabel } from "@/model/values";
import type { ScreenProps } from "@/navigation/params";
import { HelpLink } from "@/tariffs/shared/HelpLink";
import { Button } from "@/ui/buttons";
import { CellGroup, OneLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { byValue, DrumCell, range, toNumberItems } from "@/ui/pickers";
import { NotLoadedScreen, Screen } from "@/ui/screen";

import {
  capacityChoices,
  type ManualPlanSetting,
  toPlanSetting,
  withArea,
  withManualSetting,
  withPlan,
  withRetailer,
} from "./planForm";
import { useCatalogue, useDiscardPlanQuestion, usePlanForm } from "./usePlanForm";

const byHand = (name: string) => `${name}(${i18n.t("Set up manually")})`;

export function EnergyBuyingPriceSettingScreen({
  params,
  navigation,
}: ScreenProps<"EnergyBuyingPriceSetting">) {
  const { device } = params;
  const { form, dirty, edit, saveBuying, load } = usePlanForm(device.id);
  const { area, retailer, plan, manualSetting } = form;
  const { data } = useCatalogue(area?.value);
  const choices = capacityChoices(plan);
  useDiscardPlanQuestion(dirty);

  const manual = {
    manualSetting,
    setManualSetting: (setting: ManualPlanSetting) => edit((now) => withManualSetting(now, setting)),
  };
  const openAreas = () =>
    navigation.navigate("EnergyPriceSettingAreaScreen", {
      initialArea: area?.value,
      setArea: (picked) => edit((now) => withArea(now, picked)),
    });
  const openRetailers = () =>
    navigation.navigate("EnergyPriceCompanyList", {
      ...manual,
      area: area?.value,
      data,
      retailer,
      setRetailer: (picked) => edit((now) => withRetailer(now, picked)),
    });
  const openPlans = () =>
    navigation.navigate("EnergyPriceCompanyPlanList", {
      ...manual,
      area: area?.value,
      data,
      retailer,
      plan,
      setPlan: (picked) => edit((now) => withPlan(now, picked)),
    });

  if (!load.isLoaded) return <NotLoadedScreen {...load} />;
  return (
    <Screen
      footer={
        <Button
          disabled={!toPlanSetting(form)?.buy}
          itemId="EnergyBuyingPriceSetting_Save_Button"
          label={i18n.t("Save")}
          onPress={saveBuying}
        />
      }
    >
      <Choice
        itemId="EnergyBuyingPriceSettings_Area_Cell"
        name={area?.name}
        note={i18n.t("Select the area where {{device}} is installed.", { device: device.modelName() })}
        onPress={openAreas}
        title={i18n.t("AREA")}
      />
      {area && (
        <Choice
          itemId="EnergyBuyingPriceSettings_ElectricPowerCompany_Cell"
          name={manualSetting ? byHand(manualSetting.retailer_name) : retailer?.name}
          note={i18n.t("If your power company is not displayed, please select it from the following screen.")}
          onPress={openRetailers}
          title={i18n.t("ELECTRIC POWER COMPANY")}
        />
      )}
      {(retailer || manualSetting) && (
        <Choice
          itemId="EnergyBuyingPriceSettings_RatePlan_Cell"
          name={manualSetting ? byHand(manualSetting.plan_name) : plan?.name}
          note={i18n.t(
            "If your rate plan is not displayed, please set it manually from the following screen.",
          )}
          onPress={openPlans}
          title={i18n.t("RATE PLAN")}
        />
      )}
      {choices && (
        <CapacityField
          capacity={form.capacity}
          choices={choices}
          key={plan?.slug}
          setCapacity={(capacity) => edit((now) => ({ ...now, capacity }))}
        />
      )}
      {(plan || manualSetting) && (
        <SimpleKenshinDayField
          kenshinDay={form.kenshinDay}
          setKenshinDay={(kenshinDay) => edit((now) => ({ ...now, kenshinDay }))}
        />
      )}
    </Screen>
  );
}

interface ChoiceProps {
  title: string;
  name: string | undefined;
  note: ReactNode;
  itemId: string;
  onPress: () => void;
}

const Choice = ({ title, name, note, ...cell }: ChoiceProps) => (
  <CellGroup note={note} title={title}>
    <OneLineTouchableCell {...cell} label={name || i18n.t("Unselected")} rightElement={<ChevronIcon />} />
  </CellGroup>
);

interface CapacityFieldProps {
  choices: PlanTypeLabel;
  capacity: number | undefined;
  setCapacity: (capacity: number) => void;
}

const CapacityField = ({ choices, capacity, setCapacity }: CapacityFieldProps) => (
  <CellGroup title={i18n.t(choices.section)}>
    <DrumCell
      {...byValue(choices.items, capacity, setCapacity)}
      drumItemId="EnergyBuyingPriceSetting_Capacity_Drum"
      itemId="EnergyBuyingPriceSetting_Capacity_Cell"
      label={i18n.t(choices.label)}
      unit={choices.unit}
      value={capacity?.toFixed(0)}
    />
  </CellGroup>
);

const DAYS = toNumberItems(range(1, 28, 1));

const SimpleKenshinDayField = (props: { kenshinDay: number; setKenshinDay: (day: number) => void }) => (
  <CellGroup
    note={i18n.tt(
      "The meter reading date is used as the starting date for the calculation of the metered plan, which changes the unit price based on the amount of electricity used.\nCurrently, the meter reading date is not used in the calculation of electricity rates starting from the meter reading date.\nIt vary for each residence. Click {{here}} for details.",
      { here: <HelpLink url={URLs.AboutElectricityChargeKenshinDay} /> },
    )}
    title={i18n.t("DAY OF INSPECTION（OPTIONAL）")}
  >
    <DrumCell
      {...byValue(DAYS, props.kenshinDay, props.setKenshinDay)}
      drumItemId="EnergyBuyingPriceSetting_SimpleKenshin_Drum"
      itemId="EnergyBuyingPriceSetting_EveryMonth_Cell"
      label={i18n.t("Every month")}
      unit={i18n.t("Day")}
      value={props.kenshinDay.toFixed(0)}
    />
  </CellGroup>
);
