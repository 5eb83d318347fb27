import { CommonActions, useNavigation } from "@react-navigation/native";
import type { StackScreenProps } from "@react-navigation/stack";
import { useEffect, useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { ErrorBoundary } from "@/app/shared/ErrorBoundary";
import { SignalStatusContainer } from "@/control/shared/SignalStatusContainer";
import { runCommand, updateAirConSettings } from "@/control/state";
import { i18n } from "@/i18n";
import type { AirConParams } from "@/model/aircon";
import type { ApplianceAirCon } from "@/model/appliance";
import type { ScreenParams } from "@/navigation/params";
import { clock } from "@/platform/clock";
import { phone } from "@/platform/phone";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { updateItemViewed } from "@/store/actions/preferences";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";
import { AutoEcoModeButton, Tooltip } from "@/ui/bound";
import { CloseButton, HeaderTitle, SmartEcoModeButton } from "@/ui/header";
import { SafeAreaView } from "@/ui/layout";
import { LoadingOverlay } from "@/ui/sheets";
import { useTheme } from "@/ui/theme";

import { ControlACView } from "./ControlACView";
import { hasAutoEcoRegisterdAC, offersAutoEco, offersSmartEco } from "./ecoFunctions";

const AUTO_ECO_HINT = "controlAcScreenAutoEcoButton";
const OVERLAY_STAYS = 500;

export function ControlACScreen({ navigation, route }: StackScreenProps<Pick<ScreenParams, "ControlAC">>) {
  const { appliance } = route.params;
  const { background } = useTheme().themeColors.surface;
  const { isBusy, updateACSettings } = useSendSettings(appliance);
  const hasAutoEco = useAppSelector((state) => hasAutoEcoRegisterdAC(getAccountDashboard(state).controls));
  useSmartEcoTutorial(appliance);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => (
        <SignalStatusContainer
          defaultView={<HeaderTitle buttonPlacement="1Left2RightControl" title={appliance.nickname} />}
        />
      ),
      headerLeft: () => <CloseButton onPress={() => navigation.pop()} />,
      headerRight: () => <EcoButtons appliance={appliance} hasAutoEco={hasAutoEco} />,
    });
  }, [appliance, hasAutoEco, navigation]);

  return (
    <SafeAreaView edges={["bottom", "left", "right"]} style={{ flex: 1, backgroundColor: background }}>
      <LoadingOverlay visible={isBusy} />
      <ErrorBoundary name="air conditioner">
        <ControlACView airConditioner={appliance} isEcoModeVisible onUpdateSettings={updateACSettings} />
      </ErrorBoundary>
      {!appliance.aircon_smart_eco_mode && offersAutoEco(appliance) && !hasAutoEco && <AutoEcoTooltop />}
    </SafeAreaView>
  );
}

/** Sends the complete settings; the header tells how that went. */
function useSendSettings(appliance: ApplianceAirCon) {
  const dispatch = useAppDispatch();
  const [isBusy, setIsBusy] = useState(false);

  const updateACSettings = async (settings: AirConParams, withOverlay: boolean) => {
    if (withOverlay) setIsBusy(true);
    await dispatch(runCommand(updateAirConSettings(appliance.id, settings, settings.extra)));
    if (withOverlay) clock.after(OVERLAY_STAYS, () => setIsBusy(false));
    voiceShortcuts.donateAC(appliance, settings, settings.settingLabels(appliance)).catch(() => {});
  };
  return { isBusy, updateACSettings };
}

function useSmartEcoTutorial(appliance: ApplianceAirCon): void {
  const navigation = useNavigation();
  const isSeen = useAppSelector(({ account }) => Boolean(account.itemViewed?.smartEcoModeACStepScreen));
  const { aircon_smart_eco_mode: smartEcoMode } = appliance;
  const isWanted = offersSmartEco(appliance) && !isSeen;
  useEffect(() => {
    // Its screen joins the stack with the rest of the smart eco mode.
    if (!isWanted || !navigation.getState()?.routeNames.includes("ControlACSettingStep")) return;
    navigation.navigate("ControlACSettingStep", { smartEcoMode, previousScreen: "ControlAC" });
  }, [isWanted, navigation, smartEcoMode]);
}

function EcoButtons({ appliance, hasAutoEco }: { appliance: ApplianceAirCon; hasAutoEco: boolean }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const open = (root: string, screen: string, params: object) =>
    navigation.dispatch(CommonActions.navigate(root, { screen, params }));
  const openAutoEco = () => {
    if (hasAutoEco) return open("RootAutoEcoSetting", "AutoEcoSetting", { appliance, isRoot: true });
    dispatch(updateItemViewed(AUTO_ECO_HINT));
    open("RootIntroduceAutoEco", "IntroduceAutoEco", { appliance });
  };
  return (
    <View style={styles.buttons}>
      {offersSmartEco(appliance) && (
        <SmartEcoModeButton onPress={() => navigation.navigate("ControlACSetting", { appliance })} />
      )}
      {offersAutoEco(appliance) && <AutoEcoModeButton onPress={openAutoEco} />}
    </View>
  );
}

/** Width and the arrow's distance from the left, so that it points at the button in the header. */
const TOOLTIP = {
  ios: { ja: [120, 96], en: [112, 88] },
  android: { ja: [128, 110], en: [112, 92] },
} as const;

function AutoEcoTooltop() {
  const [width, arrowLeft] = TOOLTIP[phone.os][i18n.locale.startsWith("ja") ? "ja" : "en"];
  return (
    <Tooltip
      arrowPosition="top"
      id={AUTO_ECO_HINT}
      right={8}
      text={i18n.t("Here is Auto Eco function.")}
      top={8}
      triangleFromLeft={arrowLeft}
      width={width}
    />
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8, marginRight: 12 },
});
