/*
 * Connects the air conditioner controls to the store, the header and the voice shortcuts.
 * ControlACView calls back with complete settings, which useSendSettings dispatches as a command,
 * with a loading overlay if the view asked for one. The header buttons lead to the energy
 * functions that this appliance offers. A tooltip points new users at the Auto Eco button.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { runCommand, updateAirConSettings } from "@/control/state";
import { i18n } from "@/i18n";
import type { AirConParams } from "@/model/aircon";
import type { ApplianceAirCon } from "@/model/appliance";
import { openIn, useScreenNavigation } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { clock } from "@/platform/clock";
import { phone } from "@/platform/phone";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { updateItemViewed } from "@/store/actions/preferences";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";
import { useSmartEcoTutorial } from "@/tariffs/shared/smartEco";
import { AutoEcoModeButton, Tooltip } from "@/ui/bound";
import { SmartEcoModeButton } from "@/ui/header";
import { Screen } from "@/ui/screen";
import { LoadingOverlay } from "@/ui/sheets";
import { useHeader } from "@/ui/stack";

import { ControlACView } from "./ControlACView";
import { hasAutoEcoRegisterdAC, offersAutoEco, offersSmartEco } from "./ecoFunctions";

/**
 * The tooltip and the action that marks it as viewed must share this id, or opening the
 * introduction wouldn't count for the tooltip.
 */
const AUTO_ECO_HINT = "controlAcScreenAutoEcoButton";
const OVERLAY_STAYS = 500;

export function ControlACScreen({ params: { appliance } }: ScreenProps<"ControlAC">) {
  const { isBusy, updateACSettings } = useSendSettings(appliance);
  // This looks at the controls of the whole account, so another air conditioner with Auto Eco also
  // counts.
  const hasAutoEco = useAppSelector((state) => hasAutoEcoRegisterdAC(getAccountDashboard(state).controls));
  useSmartEcoTutorial("ControlAC", appliance.aircon_smart_eco_mode);

  useHeader({ right: <EcoButtons appliance={appliance} hasAutoEco={hasAutoEco} /> });

  // The tooltip needs three things: no smart eco mode on this appliance, Auto Eco on offer, and no
  // air conditioner registered for it yet.
  return (
    <Screen scroll={false}>
      <LoadingOverlay visible={isBusy} />
      <ControlACView airConditioner={appliance} isEcoModeVisible onUpdateSettings={updateACSettings} />
      {!appliance.aircon_smart_eco_mode && offersAutoEco(appliance) && !hasAutoEco && <AutoEcoTooltop />}
    </Screen>
  );
}

/** Sends the complete settings; the header tells how that went. */
function useSendSettings(appliance: ApplianceAirCon) {
  const dispatch = useAppDispatch();
  const [isBusy, setIsBusy] = useState(false);

  // The view decides about the overlay, because only some changes can alter the buttons beneath
  // it.
  const updateACSettings = async (settings: AirConParams, withOverlay: boolean) => {
    if (withOverlay) setIsBusy(true);
    await dispatch(runCommand(updateAirConSettings(appliance.id, settings, settings.extra)));
    // The overlay outlasts the command by this delay, but the returned promise doesn't wait for
    // it.
    if (withOverlay) clock.after(OVERLAY_STAYS, () => setIsBusy(false));
    // The shortcut donation is a side job: it isn't awaited, and its failure is dropped so that it
    // can't disturb the control.
    voiceShortcuts.donateAC(appliance, settings, settings.settingLabels(appliance)).catch(() => {});
  };
  return { isBusy, updateACSettings };
}

function EcoButtons({ appliance, hasAutoEco }: { appliance: ApplianceAirCon; hasAutoEco: boolean }) {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const openAutoEco = () => {
    // Users with a registered air conditioner go straight to the settings. The others see the
    // introduction, and the hint is marked as viewed first.
    if (hasAutoEco) return openIn("RootAutoEcoSetting", "AutoEcoSetting", { appliance });
    dispatch(updateItemViewed(AUTO_ECO_HINT));
    openIn("RootIntroduceAutoEco", "IntroduceAutoEco", { appliance });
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

/** The tooltip's width and its arrow's distance from the left make it point at the button in the header. */
const TOOLTIP = {
  ios: { ja: [120, 96], en: [112, 88] },
  android: { ja: [128, 110], en: [112, 92] },
} as const;

function AutoEcoTooltop() {
  // The prefix test also accepts locales with a region, such as "ja-JP"; all other languages share
  // the English sizes. On iOS in Japanese this gives a width of 120 and an arrow 96 from the left.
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
