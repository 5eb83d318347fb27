/*
 * Draws a button of a tile's size with a plus sign in the middle, on the same card background as
 * the tiles beside it. The sign has no text, so the translated label names the button.
 */
import { i18n } from "@/i18n";
import { cardStyles } from "@/ui/cards/cardStyles";
import { Icon, IconName } from "@/ui/icons";
import { Touchable } from "@/ui/press";
import { useTheme } from "@/ui/theme";

import type { GridItemProps } from "./GridCard";

/**
 * Only `onPress` is taken from the touch props, so a long press cannot be passed in.
 */
export function GridAddButton({
  width,
  height,
  onPress,
}: Pick<GridItemProps, "width" | "height" | "onPress">) {
  const { themeColors } = useTheme();
  return (
    <Touchable
      accessibilityLabel={i18n.t("Add")}
      onPress={onPress}
      style={[
        cardStyles(themeColors).itemBackground,
        { width, height, alignItems: "center", justifyContent: "center" },
      ]}
      underlayColor={themeColors.surface.card.pressed}
    >
      <Icon color={themeColors.elements.primary.highEmphasis} name={IconName.Plus} size={24} />
    </Touchable>
  );
}
