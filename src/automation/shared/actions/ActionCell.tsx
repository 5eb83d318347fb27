import type { ReactNode } from "react";

import { i18n } from "@/i18n";
import { TwoLineCell, TwoLineTouchableCell } from "@/ui/cells";
import { ChevronIcon, IconName, TouchableIcon } from "@/ui/icons";
import { guardLastTap } from "@/ui/press";
import { useAlarmColor } from "@/ui/theme";

export interface ActionCellProps {
  isReadonly?: boolean;
  /** The list is in its removal mode: the row has a bin, and only that can be pressed. */
  isEdited?: boolean;
  /** A press opens an editor; the row can't be pressed otherwise. */
  isNextScreenHaveMoreThanOneAction?: boolean;
  /** This is called for a press on the row, or on its bin in the removal mode. */
  onPress?: () => void;
}

interface Content {
  label: string;
  description?: string;
  leftElement: ReactNode;
  itemId: string;
}

/** The row shows one action of a scene or an automation, or an automation's trigger. */
export function ActionCell({
  isReadonly,
  isEdited,
  isNextScreenHaveMoreThanOneAction: canOpen,
  onPress,
  itemId,
  ...content
}: ActionCellProps & Content) {
  if (isReadonly) return <TwoLineCell {...content} />;
  if (isEdited)
    return <TwoLineCell {...content} rightElement={<Bin name={content.label} onPress={onPress} />} />;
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

function Bin({ name, onPress }: { name: string; onPress?: () => void }) {
  const remove = () => {
    // The next row's bin moves up under the finger.
    guardLastTap();
    onPress?.();
  };
  return (
    <TouchableIcon
      accessibilityLabel={i18n.t("Delete {{name}}", { name })}
      color={useAlarmColor()}
      name={IconName.Trash}
      onPress={remove}
      size={24}
      viewStyle={{ padding: 10, margin: -10 }}
    />
  );
}
