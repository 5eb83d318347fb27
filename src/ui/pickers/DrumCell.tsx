import { useState } from "react";
import { View } from "react-native";

import { CellSeparator, OneLineWithRightValueTextTouchableCell } from "@/ui/cells";

import { HEIGHT, SinglePicker, type SinglePickerProps } from "./SinglePicker";

interface DrumCellProps extends Pick<SinglePickerProps, "items" | "index" | "onIndex" | "applianceId"> {
  label: string;
  /** The cell shows this text, or else the label of the chosen row. */
  value?: string;
  unit?: string;
  /**
   * Screens on which opening one drum closes the others pass these. Without them the cell opens and closes by
   * itself.
   */
  isOpen?: boolean;
  onToggle?: () => void;
  itemId?: string;
  drumItemId?: string;
}

/** The cell shows a value, and a press opens the drum that changes it underneath. */
export function DrumCell({
  label,
  value,
  unit,
  isOpen,
  onToggle,
  itemId,
  drumItemId,
  ...drum
}: DrumCellProps) {
  const [isOpenByItself, setIsOpenByItself] = useState(false);
  const showsDrum = isOpen ?? isOpenByItself;
  return (
    <View>
      <OneLineWithRightValueTextTouchableCell
        applianceId={drum.applianceId}
        isRightValueEdited={showsDrum}
        itemId={itemId}
        label={label}
        onRightValuePress={onToggle ?? (() => setIsOpenByItself(!isOpenByItself))}
        rightText={unit}
        rightValue={value ?? drum.items[drum.index]?.label}
      />
      {showsDrum && (
        <>
          <CellSeparator />
          <View style={{ height: HEIGHT, marginHorizontal: 16 }}>
            <SinglePicker {...drum} accessibilityLabel={label} itemId={drumItemId} />
          </View>
        </>
      )}
    </View>
  );
}
