import { StyleSheet } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { useIsOwner } from "@/store/selectors";
import { Button } from "@/ui/buttons";
import { Screen, ScreenPicture } from "@/ui/screen";
import { Caption1Text, Caption2Text, DescriptionText, Title1BoldText } from "@/ui/text";

import { regionOf } from "./prefectures";
import { TownPicture } from "./TownPicture";

export function HomeLocationSettingGuideScreen({
  params: { home },
  navigation,
}: ScreenProps<"HomeTownGuide">) {
  const isOwner = useIsOwner(home.id);
  const changeButton = (
    <Button
      itemId={GAScreenItemID.HomeLocationSettingGuide_ChangeRegion_Button}
      label={i18n.t("Change region")}
      onPress={() => navigation.navigate("SelectHomeTownPrefecture", { home })}
    />
  );
  return (
    <Screen background="sand" contentStyle={styles.page} footer={isOwner && changeButton} margin={32}>
      <ScreenPicture height={200} style={{ marginBottom: 24 }} width={260}>
        <TownPicture />
      </ScreenPicture>
      <Caption1Text tone="secondary">{i18n.t("Weather display region")}</Caption1Text>
      <Title1BoldText role="heading" style={styles.centred}>
        {regionOf(home)}
      </Title1BoldText>
      {home.town?.origin === "nearest_point" && (
        <DescriptionText style={styles.centred} tone="secondary">
          {i18n.t("Region is estimated from the home location")}
        </DescriptionText>
      )}
      {!isOwner && (
        <Caption2Text style={[styles.centred, { marginTop: 8 }]} tone="secondary">
          {i18n.t("Make sure the home owner sets up the weather display region for accurate weather.")}
        </Caption2Text>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: "center", justifyContent: "center", gap: 8 },
  centred: { textAlign: "center" },
});
