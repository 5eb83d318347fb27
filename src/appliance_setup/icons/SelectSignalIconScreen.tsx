/*
 * Shows the icons that a service has for the appliance, hands the picked one to the callback in
 * the params and returns to where the choice began. The icons and their spoken labels are parallel
 * lists joined by index. With the Matter service, a help link follows the grid.
 */
import { StyleSheet, View } from "react-native";

import { URLs } from "@/api/links";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { useCountry } from "@/store/selectors";
import { LinkTextWithIcon } from "@/ui/buttons";
import { type SignalIcon, SignalIconService, SignalIconView } from "@/ui/icons/signals";
import { Touchable } from "@/ui/press";
import { Screen } from "@/ui/screen";
import { BodyText } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

import { distinctLabels, offeredIcons } from "./signalIconOffer";

export function SelectSignalIconScreen({ params, navigation }: ScreenProps<"SelectSignalIcon">) {
  const country = useCountry();
  const icons = offeredIcons(params.service, params, country);
  // Worked out over the whole list, since a number depends on the icons before it: two icons
  // labelled "Power" are read as "Power" and "Power 2".
  const labels = distinctLabels(icons);

  // Once the screen has lost the focus, a second tap must neither call back nor pop again. If the
  // route just below is the service list, it is skipped on the way back: with three routes and
  // index 2, routes[1] is the list and two screens are popped. Where this screen was opened
  // directly, one is popped.
  const pick = (icon: SignalIcon) => {
    if (!navigation.isFocused()) return;
    params.onSelectIcon?.(icon);
    const { routes, index } = navigation.getState();
    navigation.pop(routes[index - 1]?.name === "SelectSignalIconService" ? 2 : 1);
  };

  return (
    <Screen contentStyle={{ paddingTop: 16 }}>
      <View style={styles.grid}>
        {icons.map((icon, index) => (
          <IconTile
            icon={icon}
            // The index is the key because two icons have the same name.
            key={index}
            label={labels[index]}
            onPress={() => pick(icon)}
            selected={icon.name === params.selectedIcon?.name}
          />
        ))}
      </View>
      {params.service === SignalIconService.Matter && (
        <View style={{ alignItems: "center", marginTop: 24 }}>
          <LinkTextWithIcon
            TextComponent={BodyText}
            jaURL={URLs.WhenTheFunctionCannotBeOperatedViaMatter}
            text={i18n.t("When the function can't be operated via Matter.")}
          />
        </View>
      )}
    </Screen>
  );
}

interface IconTileProps {
  icon: SignalIcon;
  /**
   * The tile shows no text, so this is what a screen reader has to go by.
   */
  label?: string;
  selected: boolean;
  onPress: () => void;
}

/**
 * The selection is given twice, as a border for the eye and as aria-pressed for a screen reader.
 */
function IconTile({ icon, label, selected, onPress }: IconTileProps) {
  const { card } = useTheme().themeColors.surface;
  return (
    <Touchable
      accessibilityLabel={label}
      aria-pressed={selected}
      onPress={onPress}
      style={[styles.tile, { backgroundColor: card.default }, selected && styles.selected]}
      underlayColor={card.pressed}
    >
      <SignalIconView name={icon.name} size={32} />
    </Touchable>
  );
}

/**
 * React Native counts a border into the width and height, so a selected tile stays 64 by 64 and
 * the grid does not shift.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 16 },
  tile: { width: 64, height: 64, borderRadius: 32, alignItems: "center", justifyContent: "center" },
  selected: { borderWidth: 4, borderColor: CommonColors.action },
});
