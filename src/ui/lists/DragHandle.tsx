import { type GestureResponderHandlers, View } from "react-native";

import { i18n } from "@/i18n";
import { Icon, IconName } from "@/ui/icons";
import { focusRing, keepsTouches, onKeys } from "@/ui/press";
import { useTheme } from "@/ui/theme";

interface DragHandleProps {
  dragHandlers: GestureResponderHandlers;
  moveBy: (places: number) => void;
  isActive: boolean;
  /** A screen reader calls the row by this name. */
  rowName?: string;
  /** The handle is disabled when the list has only one row. */
  disabled?: boolean;
}

/** Touching the handle starts the drag at once, and the arrow keys move the row by one place. */
export function DragHandle({ dragHandlers, moveBy, isActive, rowName, disabled }: DragHandleProps) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <View
      {...(!disabled && dragHandlers)}
      {...(!disabled && onKeys({ ArrowUp: () => moveBy(-1), ArrowDown: () => moveBy(1) }))}
      accessibilityActions={[
        { name: "up", label: i18n.t("Move up") },
        { name: "down", label: i18n.t("Move down") },
      ]}
      accessible
      aria-disabled={disabled}
      aria-label={[rowName, i18n.t("Re-order")].filter(Boolean).join(" ")}
      onAccessibilityAction={({ nativeEvent }) => moveBy(nativeEvent.actionName === "down" ? 1 : -1)}
      role="button"
      style={[{ padding: 12, margin: -12, cursor: "pointer" }, focusRing, keepsTouches]}
      tabIndex={disabled ? -1 : 0}
    >
      <Icon
        color={isActive ? primary.highEmphasis : primary.mediumEmphasis}
        name={IconName.Reorder4Lines}
        size={24}
      />
    </View>
  );
}
