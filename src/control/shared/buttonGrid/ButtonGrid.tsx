import { useRef, useState } from "react";
import { View } from "react-native";

import { i18n } from "@/i18n";
import { Alert } from "@/platform/alert";
import { useMeasuredWidth } from "@/ui/layout/useMeasuredWidth";
import { moveItem } from "@/ui/lists/places";
import { useActionSheet } from "@/ui/sheets";

import { type ButtonFace, GridButton } from "./GridButton";
import { getNearest, type Point, SLOT, slotPlaces } from "./slots";

export interface ButtonGridProps<Button> {
  buttons: Button[];
  faceOf: (button: Button) => ButtonFace;
  /** This is called for presses outside edit mode only. */
  onPressButton: (button: Button) => void;
  edit?: boolean;
  isDeletable?: boolean;
  onEditButton?: (button: Button) => void;
  /** This is called after the user has confirmed the deletion. */
  onDeleteButton?: (button: Button) => void;
  /** This reports all buttons in their new order; the parent passes them back as a prop. */
  onUpdateOrder?: (buttons: Button[]) => void;
}

/**
 * The buttons stand in centred rows. In edit mode they wobble, a press offers to edit one, and a long press lifts it.
 */
export function ButtonGrid<Button>({
  buttons,
  faceOf,
  onPressButton,
  edit = false,
  isDeletable = true,
  onEditButton,
  onDeleteButton,
  onUpdateOrder,
}: ButtonGridProps<Button>) {
  const { showActionSheetWithOptions } = useActionSheet();
  const { width, onLayout } = useMeasuredWidth();
  const [drag, setDrag] = useState<{ from: number; to: number }>();
  /** Touch events can arrive before the next render, so the handlers read the drag from this ref. */
  const latest = useRef(drag);

  const places = slotPlaces(buttons.length, width);
  const order = drag ? moveItem(buttons, drag.from, drag.to) : buttons;

  const follow = (from: number, corner: Point) => {
    const { slot: to, distance } = getNearest(corner, places);
    if (distance === 0 || latest.current?.to === to) return;
    latest.current = { from, to };
    setDrag(latest.current);
  };

  const drop = () => {
    const { from, to } = latest.current ?? { from: 0, to: 0 };
    latest.current = undefined;
    setDrag(undefined);
    if (from !== to) onUpdateOrder?.(moveItem(buttons, from, to));
  };

  // Whoever gets here has opened a menu and chosen from it, so this question needs no `askToConfirm`, which waits.
  const askDeletion = (button: Button) =>
    Alert.alert("", i18n.t("Delete {{name}}?", { name: faceOf(button).label ?? "" }), [
      { text: i18n.t("Cancel"), style: "cancel" },
      { text: i18n.t("Yes, delete"), style: "destructive", onPress: () => onDeleteButton?.(button) },
    ]);

  const onPress = (button: Button) => {
    if (!edit) return onPressButton(button);
    const choices = [
      { text: i18n.t("Edit"), run: () => onEditButton?.(button) },
      ...(isDeletable ? [{ text: i18n.t("Delete"), run: () => askDeletion(button) }] : []),
      { text: i18n.t("Cancel"), run: () => {} },
    ];
    showActionSheetWithOptions(
      {
        title: faceOf(button).label,
        options: choices.map(({ text }) => text),
        cancelButtonIndex: choices.length - 1,
        destructiveButtonIndex: isDeletable ? 1 : undefined,
      },
      (index = choices.length - 1) => choices[index]?.run(),
    );
  };

  const height = (places.at(-1)?.y ?? -SLOT.height) + SLOT.height;
  return (
    <View onLayout={onLayout} style={{ alignSelf: "stretch", height }}>
      {buttons.map((button, index) => (
        <GridButton
          edit={edit}
          gridWidth={width}
          face={faceOf(button)}
          key={faceOf(button).key}
          onMove={(corner) => follow(index, corner)}
          onMoveEnd={drop}
          onPress={() => onPress(button)}
          place={places[order.indexOf(button)] ?? { x: 0, y: 0 }}
        />
      ))}
    </View>
  );
}
