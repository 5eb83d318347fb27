/*
 * Shared pieces for the screens that move hubs: the cell of a home, the pair of step buttons and a
 * radio mark.
 */
import { View } from "react-native";

import { i18n } from "@/i18n";
import type { HomeDashboard } from "@/model/home";
import { leaveOnce, useScreenNavigation } from "@/navigation/go";
import { Button, type ButtonProps } from "@/ui/buttons";
import { CircleIcon, IconName } from "@/ui/icons";
import { colors, useTheme } from "@/ui/theme";

import { CellIcon } from "../shared/cells";

/**
 * Returns props to spread into a cell, so each screen picks its own kind of cell. A home without
 * devices gets a text of its own instead of a zero.
 */
export const homeCellProps = ({ home, dashboard: { devices } }: HomeDashboard) => ({
  label: home.name,
  description:
    devices.length === 0
      ? i18n.t("Status: No Ovras")
      : i18n.t("Status: {{number}} Ovras", { number: devices.length }),
  leftElement: <CellIcon name={IconName.ControlHome} />,
});

/** Each step of the move has a button to go on and one to go back. */
export function StepButtons({ cancelItemId, ...next }: ButtonProps & { cancelItemId: string }) {
  const navigation = useScreenNavigation();
  return (
    <>
      <Button {...next} />
      <Button itemId={cancelItemId} label={i18n.t("Cancel")} onPress={() => leaveOnce(navigation)} outlined />
    </>
  );
}

export function Radio({ checked }: { checked: boolean }) {
  const { mediumEmphasis } = useTheme().themeColors.elements.primary;
  if (!checked) return <CircleIcon style={{ borderWidth: 1, borderColor: mediumEmphasis }} />;
  // Border and padding take 2 + 4 from each side of 24, which leaves a dot of 12; its corner
  // radius of 6 makes it round.
  return (
    <View
      style={{
        width: 24,
        height: 24,
        padding: 4,
        borderRadius: 12,
        borderWidth: 2,
        borderColor: colors.azure,
      }}
    >
      <View style={{ flex: 1, borderRadius: 6, backgroundColor: colors.azure }} />
    </View>
  );
}
