/*
 * Asks which of the two series is being set up, and passes the answer on as `isFromOvraE` together
 * with the home. The home comes from the params or, if that one has no id, from the store, and a
 * spinner stands in until an id is known. If the home from the store turns out to have devices
 * already, the screen closes itself.
 */
import { useEffect, useEffectEvent } from "react";
import { View } from "react-native";

import { i18n } from "@/i18n";
import { DeviceModel } from "@/model/device";
import { backTo } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { getHomeDashboard } from "@/store/selectors";
import { CloseButton } from "@/ui/header";
import { useSizeClasses } from "@/ui/layout";
import { Screen, Spinner } from "@/ui/screen";
import { useHeader } from "@/ui/stack";
import { FocusAwareStatusBar } from "@/ui/theme";

import { ModelImage } from "../shared/SetupCompleteImage";
import { SetupHeader } from "../shared/SetupPage";
import { Card } from "./cards";

export function SelectOvraSeriesScreen({ params, navigation }: ScreenProps<"SelectOvraSeries">) {
  const { onClose, isFromSettings } = params;
  const { isTablet } = useSizeClasses();
  // A handler given by the caller takes precedence over the way back to the tabs.
  const close = onClose ?? (() => backTo(navigation, "RootTab", { screen: "BottomTabControl" }));
  useHeader({ left: isFromSettings ? "back" : <CloseButton onPress={close} /> });

  // When the first requests after a login fail, this screen opens before any home is known. That may have hubs.
  const current = useAppSelector((state) => getHomeDashboard(state, state.account.home?.id));
  // The home in the params wins. Otherwise the value follows the store, so the spinner gives way
  // as soon as a home is loaded there.
  const home = params.home.id ? params.home : current.home;
  // As an effect event it reads the newest dashboard and `close`, while the effect below runs only
  // on mount and when the home's id changes. A home given in the params never closes the screen,
  // so a further hub can be added to a home that has some.
  const closeIfNeedless = useEffectEvent(() => {
    if (!params.home.id && current.dashboard.devices.length > 0) close();
  });
  useEffect(() => closeIfNeedless(), [home.id]);
  if (!home.id)
    return (
      <Screen>
        <Spinner />
      </Screen>
    );

  // The outer call fixes the series and returns the press handler, so `choose(true)` in the markup
  // does not navigate while rendering.
  const choose = (isFromOvraE: boolean) => () =>
    navigation.navigate("SetupPlugInPower", { home, isFromOvraE });
  return (
    <Screen contentStyle={isTablet && { maxWidth: 374 }}>
      <FocusAwareStatusBar />
      <SetupHeader title={i18n.t("Which device are you setting up?")} />
      <View style={{ marginTop: 24, gap: 16 }}>
        <Card onPress={choose(false)} title="Tavelo Ovra Series">
          <ModelImage model={DeviceModel.OvraNano1stGen} size={72} />
          <ModelImage model={DeviceModel.OvraTivan1stGen} size={116} />
          <ModelImage model={DeviceModel.Ovra3rdGen} size={84} />
        </Card>
        <Card onPress={choose(true)} title="Tavelo Ovra E Series">
          <ModelImage model={DeviceModel.OvraE} size={132} />
        </Card>
      </View>
    </Screen>
  );
}
