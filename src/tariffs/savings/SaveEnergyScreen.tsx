/*
 * Shows what air conditioner energy saving has brought in this month, and lists the air
 * conditioners whose saving mode can be set. Today's summary and the appliance list both come from
 * the store, so the screen keeps no state of its own and redraws when either changes. A tap on the
 * summary leads to the detail screen, and a tap on a row carries that appliance along to its
 * setting screen.
 */
import { View } from "react-native";

import { selectTodaysSummary } from "@/energy/state";
import { i18n } from "@/i18n";
import type { ApplianceAirCon } from "@/model/appliance";
import { DeviceCapability } from "@/model/device";
import type { SaveAcEnergy } from "@/model/energy";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { selectAirConAppliances, useZeel } from "@/store/selectors";
import { savedAmountTitle, toYen } from "@/tariffs/shared/cards/savedAmounts";
import { CellGroup, TouchableCell, TwoLineTouchableCell } from "@/ui/cells";
import { ApplianceIconView, ChevronIcon, Icon, IconName } from "@/ui/icons";
import { Screen } from "@/ui/screen";
import { Caption1Text, CellTitleWithRightIcon, DescriptionText, PriceBoldText } from "@/ui/text";
import { CommonColors, useTaveloGreen, useTheme } from "@/ui/theme";

import { LEVELS } from "../auto_eco/AutoEcoLevel";
import { ZeelAmountView } from "./ZeelAmountView";

export function SaveEnergyScreen({ navigation }: ScreenProps<"SaveEnergy">) {
  const { save_ac_energy: saved, zeel } = useAppSelector(selectTodaysSummary);
  // This is undefined when the summary has no zeel part or that part has no forecast, and the
  // retailer's card is then left out.
  const forecast = zeel?.monthly_forecast;
  // Devices that don't report the energy saving capability get no row, and so no way from this
  // screen to the setting. When none qualifies, the group below has a title and no rows.
  const airConditioners = useAppSelector(selectAirConAppliances).appliances.filter(({ device }) =>
    device.capabilityIncludes(DeviceCapability.CanUseAirConEnergySaving),
  );
  return (
    <Screen contentStyle={{ paddingTop: 12, gap: 12 }}>
      <SaveEnergySummaryView onPress={() => navigation.navigate("SaveEnergyDetail")} saved={saved} />
      {forecast && <ZeelAmountView forecast={forecast} />}
      <CellGroup style={{ marginTop: -12 }} title={i18n.t("Usage of energy saving feature")}>
        {airConditioners.map((appliance) => (
          <SaveEnergyAirConCell
            appliance={appliance}
            key={appliance.id}
            onPress={() => navigation.navigate("AutoEcoSetting", { appliance })}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}

function SaveEnergySummaryView({ saved, onPress }: { saved?: SaveAcEnergy; onPress: () => void }) {
  const { roundRect } = useTheme().themeCellStyle;
  // A missing total becomes "-", so the sentence below doesn't claim a saving of 0 yen.
  const total_saved_cost = toYen(saved?.total_saved_cost);
  return (
    <TouchableCell itemId="SaveEnergy_Summary_Cell" onPress={onPress} style={roundRect}>
      <CellTitleWithRightIcon iconName={IconName.Chevron} title={savedAmountTitle()} />
      <View style={{ padding: 16, paddingTop: 4, gap: 4 }}>
        <PriceBoldText price={toYen(saved?.current_month_saved_cost)} />
        <DescriptionText>{i18n.t("you have saved.")}</DescriptionText>
        <Caption1Text tone="secondary">
          {i18n.t("Cumulative total: about {{total_saved_cost}} yen", { total_saved_cost })}
        </Caption1Text>
      </View>
    </TouchableCell>
  );
}

function SaveEnergyAirConCell({ appliance, onPress }: { appliance: ApplianceAirCon; onPress: () => void }) {
  // The colour hook runs on every render, because React forbids calling a hook only inside the
  // condition on the next line.
  const own = { name: IconName.TaveloGreen, color: useTaveloGreen() };
  const brand = useZeel().linked ? { name: IconName.Voltiq, color: CommonColors.voltiq } : own;
  // A level that is stored while the mode is off counts as no level. This one value decides the
  // description, the item id and the icon, so the three can't disagree.
  const level = appliance.auto_sem?.enable ? appliance.auto_sem.level : undefined;
  return (
    <TwoLineTouchableCell
      description={level && i18n.t(LEVELS[level].label)}
      itemId={level ? "SaveEnergy_AirConAutoSem_Cell" : "SaveEnergy_AirCon_Cell"}
      label={appliance.nickname}
      leftElement={<ApplianceIconView name={appliance.image} size={32} />}
      onPress={onPress}
      rightElement={
        <View style={{ flexDirection: "row", alignItems: "center", gap: 8 }}>
          {level && <Icon {...brand} size={32} />}
          <ChevronIcon />
        </View>
      }
    />
  );
}
