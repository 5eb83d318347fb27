import type { ReactNode } from "react";
import { View } from "react-native";

import { saveEnergyAutomation } from "@/energy_automation/state";
import { i18n, type TextKey } from "@/i18n";
import type { AutomationEnergyEcoCute } from "@/model/energyAutomation";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { TouchableCell } from "@/ui/cells";
import { Icon, IconName } from "@/ui/icons";
import { DescriptionText, SubheadlineBoldText } from "@/ui/text";
import { CommonColors, useTaveloGreen, useTheme } from "@/ui/theme";

import { EcoCuteBanner, JepxSemBanner, StorageBatteryBanner } from "./bannerPictures";

const BANDS = { blue: CommonColors.taveloBlue.taveloBlue50, sand: CommonColors.sand.sand50 };

interface EnergyBannerCardProps {
  picture: ReactNode;
  band: keyof typeof BANDS;
  title: TextKey;
  body: TextKey;
  onPress: () => void;
}

function EnergyBannerCard({ picture, band, title, body, onPress }: EnergyBannerCardProps) {
  const { themeCellStyle } = useTheme();
  const color = useTaveloGreen();
  return (
    <TouchableCell itemId="EnergyBanner_Card_Cell" onPress={onPress} style={themeCellStyle.roundRect}>
      <View style={{ height: 136, padding: 8, backgroundColor: BANDS[band] }}>{picture}</View>
      <View style={{ padding: 16, gap: 8 }}>
        <View style={{ flexDirection: "row", alignItems: "center", gap: 8 }}>
          <Icon color={color} name={IconName.TaveloGreen} size={16} />
          <SubheadlineBoldText style={{ flex: 1, color }}>{i18n.t(title)}</SubheadlineBoldText>
        </View>
        <DescriptionText>{i18n.t(body)}</DescriptionText>
      </View>
    </TouchableCell>
  );
}

export const JepxSemPromoCard = ({ onPress }: { onPress: () => void }) => (
  <EnergyBannerCard
    band="blue"
    body="Save electricity by adjusting AC when electricity price is high."
    onPress={onPress}
    picture={<JepxSemBanner />}
    title="Market Linked Automation for AC"
  />
);

/** This card opens no editor: a press saves the settings that the cloud proposes. */
export function EcoCutePromoCard({ automation }: { automation: AutomationEnergyEcoCute }) {
  const dispatch = useAppDispatch();
  const { run } = useRequest({ alertTitle: i18n.t("Failed to update EcoCute automation") });
  const edit = { opened: { ecocute: automation }, edited: { ecocute: automation.with({ isSaved: true }) } };
  const write = () => dispatch(saveEnergyAutomation(edit));
  return (
    <EnergyBannerCard
      band="sand"
      body="We automate the EcoCute system by predicting the amount of solar power generated."
      onPress={() => void run({ write })}
      picture={<EcoCuteBanner />}
      title="Ecocute Automation"
    />
  );
}

export const StorageBatteryPromoCard = ({ onPress }: { onPress: () => void }) => (
  <EnergyBannerCard
    band="sand"
    body="In flexible electricity pricing, we efficiently charge and discharge the batteries. Please turn off the reverse power flow."
    onPress={onPress}
    picture={<StorageBatteryBanner />}
    title="Market Linked Automation for battery"
  />
);
