import { View } from "react-native";

import { i18n } from "@/i18n";
import { DeviceModel } from "@/model/device";
import { backTo } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { CloseButton } from "@/ui/header";
import { useSizeClasses } from "@/ui/layout";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";
import { FocusAwareStatusBar } from "@/ui/theme";

import { ModelImage } from "../shared/SetupCompleteImage";
import { SetupHeader } from "../shared/SetupPage";
import { Card } from "./cards";

export function SelectOvraSeriesScreen({ params, navigation }: ScreenProps<"SelectOvraSeries">) {
  const { home, onClose, isFromSettings } = params;
  const { isTablet } = useSizeClasses();
  const close = onClose ?? (() => backTo(navigation, "RootTab", { screen: "BottomTabControl" }));
  useHeader({ left: isFromSettings ? "back" : <CloseButton onPress={close} /> });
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
