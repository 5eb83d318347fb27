import type { ReactNode } from "react";

import { i18n } from "@/i18n";
import { TwoLineCell, TwoLineTouchableCell } from "@/ui/cells";
import { ChevronIcon, IconName, TouchableIcon } from "@/ui/icons";
import { DescriptionText } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

export interface ActionCellProps {
  isReadonly?: boolean;
  /** The list is in its removal mode: the row has a bin, and only that can be pressed. */
  isEdited?: boolean;
  /** A press opens an editor; the row can't be pressed otherwise. */
  isNextScreenHaveMoreThanOneAction?: boolean;
  /** Of the row, or of its bin. */
  onPress?: () => void;
}

interface Content {
  label: string;
  description?: string;
  leftElement: ReactNode;
  itemId: string;
}

/** One action in the list of a scene or an automation. */
export function ActionCell({
  isReadonly,
  isEdited,
  isNextScreenHaveMoreThanOneAction: canOpen,
  onPress,
  itemId,
  description,
  ...rest
}: ActionCellProps & Content) {
  const content = { ...rest, description: description && <Description>{description}</Description> };
  if (isReadonly) return <TwoLineCell {...content} />;
  if (isEdited) return <TwoLineCell {...content} rightElement={<Bin onPress={onPress} />} />;
  return (
    <TwoLineTouchableCell
      {...content}
      isHighlightAndPressDisabled={!canOpen}
      itemId={itemId}
      onPress={onPress}
      rightElement={canOpen && <ChevronIcon />}
    />
  );
}

/** Some settings are longer than the cell is high. */
function Description({ children }: { children: string }) {
  const { mediumEmphasis } = useTheme().themeColors.elements.primary;
  return (
    <DescriptionText numberOfLines={2} style={{ textAlign: "left", color: mediumEmphasis }}>
      {children}
    </DescriptionText>
  );
}

function Bin({ onPress }: { onPress?: () => void }) {
  const { red400, red800 } = CommonColors.red;
  const color = useTheme().currentTheme === "light" ? red800 : red400;
  return (
    <TouchableIcon
      accessibilityLabel={i18n.t("Delete")}
      color={color}
      name={IconName.Trash}
      onPress={onPress}
      size={24}
      viewStyle={{ padding: 8, margin: -8 }}
    />
  );
}
