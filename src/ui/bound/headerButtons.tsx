import { View } from "react-native";

import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { useScreenNavigation } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import { selectAccount, useZeel } from "@/store/selectors";
import { IconButton, type IconButtonProps } from "@/ui/buttons/IconButton";
import { UpdateBadge } from "@/ui/buttons/UpdateBadge";
import { HeaderIconButton, IconTextButton } from "@/ui/header";
import type { TouchableProps } from "@/ui/press";
import { CommonColors, useTaveloGreen } from "@/ui/theme";

interface HomeIconButtonProps {
  onPress?: () => void;
  color?: string;
}

/** The button shows the current home's name and opens the home switcher. */
export function HomeIconButton({ onPress, color }: HomeIconButtonProps) {
  const name = useAppSelector((state) => selectAccount(state).home.name);
  return (
    <IconTextButton
      accessibilityLabel={i18n.t("Switch Home")}
      aria-valuetext={name}
      color={color}
      label={name}
      leftIconName={IconName.ControlHome}
      onPress={onPress}
      rightIconName={IconName.UnderArrow}
    />
  );
}

/** The settings gear of the tab screens gets a badge while a hub can be updated. */
export function SettingIconButton(props: Partial<IconButtonProps>) {
  const navigation = useScreenNavigation();
  const hasUpdates = useAppSelector((state) => state.fota.updatableDeviceCount > 0);
  return (
    <View style={{ marginRight: 6, paddingTop: 4, paddingLeft: 4, paddingRight: 6 }}>
      <IconButton
        accessibilityLabel={i18n.t("Settings")}
        iconName={IconName.Setting}
        onPress={() => navigation.navigate("RootSettings")}
        size={20}
        style={{ width: 20, height: 20 }}
        {...props}
      />
      {hasUpdates && <UpdateBadge />}
    </View>
  );
}

/**
 * This button opens the Auto Eco settings. It takes the retailer's logo and green while the home is linked
 * with it.
 */
export function AutoEcoModeButton(props: TouchableProps) {
  const { linked } = useZeel();
  const green = useTaveloGreen();
  return (
    <HeaderIconButton
      {...props}
      iconColor={linked ? CommonColors.voltiq : green}
      iconName={linked ? IconName.Voltiq : IconName.TaveloGreen}
      label="Auto Eco function"
    />
  );
}
