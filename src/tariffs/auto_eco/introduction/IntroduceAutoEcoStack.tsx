import { useState } from "react";
import { View } from "react-native";

import { client } from "@/api/client";
import { i18n } from "@/i18n";
import type { AutoSemLevel } from "@/model/appliance";
import { closeFlow } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { fetchDashboard } from "@/store/actions/fetching";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { CellGroup } from "@/ui/cells";
import { Screen, ScreenPicture } from "@/ui/screen";
import { RestoreAnimation } from "@/ui/sheets";
import { createStack } from "@/ui/stack";
import { BodyBoldText, BodyText, Title1BoldText } from "@/ui/text";
import { CommonColors } from "@/ui/theme";

import { AutoEcoLevel } from "../AutoEcoLevel";
import { saving_energy } from "./savingEnergy";

const IntroduceAutoEcoScreen = ({ params, navigation }: ScreenProps<"IntroduceAutoEco">) => (
  <Screen
    background="sand"
    contentStyle={{ paddingTop: 16, gap: 24 }}
    footer={
      <Button
        itemId="IntroduceAutoEco_Next_Button"
        label={i18n.t("Next")}
        onPress={() => navigation.navigate("IntroduceAutoEcoSelectEnergySavingIntensity", params)}
      />
    }
    margin={24}
  >
    <Title1BoldText>{i18n.t("Save electricity with ease")}</Title1BoldText>
    <BodyText>
      {i18n.tt(
        "{{TheAutoEcoFunction}} optimizes your AC's operating time based on your preferred energy-saving settings, ensuring comfortable power savings. Enjoy living comfortably while minimizing unnecessary power consumption.",
        { TheAutoEcoFunction: <BodyBoldText>{i18n.t("The Auto Eco function")}</BodyBoldText> },
      )}
    </BodyText>
    <ScreenPicture height={220} style={{ marginTop: 24 }} width={220}>
      <RestoreAnimation autoPlay source={saving_energy} />
    </ScreenPicture>
  </Screen>
);

function SelectIntensityScreen({
  params: { appliance },
  navigation,
}: ScreenProps<"IntroduceAutoEcoSelectEnergySavingIntensity">) {
  const dispatch = useAppDispatch();
  const { run } = useRequest({ onRefreshFailure: "nothing" });
  const [level, setLevel] = useState<AutoSemLevel>(2);
  const turnOn = () =>
    void run({
      write: () => client.UpdateAirconAutoSem(appliance.id, true, level, "never"),
      refresh: () => dispatch(fetchDashboard()),
      leave: () => closeFlow(navigation),
    });
  return (
    <Screen
      background="sand"
      contentStyle={{ paddingTop: 16, gap: 24 }}
      footer={<Button itemId="IntroduceAutoEco_Set_Button" label={i18n.t("Set")} onPress={turnOn} />}
    >
      <View style={{ marginHorizontal: 8 }}>
        <Title1BoldText>{i18n.t("What energy saving intensity will you use?")}</Title1BoldText>
      </View>
      <CellGroup>
        <AutoEcoLevel
          accentColor={CommonColors.monochrome.grey200}
          applianceId={appliance.id}
          level={level}
          onUpdateLevel={setLevel}
        />
      </CellGroup>
    </Screen>
  );
}

export default createStack({
  IntroduceAutoEco: { screen: IntroduceAutoEcoScreen, header: "sand" },
  IntroduceAutoEcoSelectEnergySavingIntensity: { screen: SelectIntensityScreen, header: "sand" },
});
