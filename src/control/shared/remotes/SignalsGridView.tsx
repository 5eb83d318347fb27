import { useRef, useState } from "react";
import { View } from "react-native";

import { i18n } from "@/i18n";
import type { ApplianceIr, ApplianceLight, ApplianceTV, Signal } from "@/model/appliance";
import { Alert } from "@/platform/alert";
import { moveItem } from "@/ui/lists/places";
import { useActionSheet } from "@/ui/sheets";

import { SignalsGridItem } from "./SignalsGridItem";
import { getNearest, type Point, SLOT, slotPlaces } from "./signalSlots";
import { useMeasuredWidth } from "./useMeasuredWidth";

export type ApplianceWithSignals = ApplianceIr | ApplianceTV | ApplianceLight;

interface SignalsGridViewProps {
  appliance: ApplianceWithSignals;
  /** A press outside edit mode. */
  onPressSignal: (signal: Signal) => void;
  edit?: boolean;
  onEditSignal?: (signal: Signal) => void;
  /** The user has confirmed it. */
  onDeleteSignal?: (signal: Signal) => void;
  /** All signals in their new order. The owner hands them back with the appliance. */
  onUpdateOrder?: (signals: Signal[]) => void;
  /** Whether a button is lifted. */
  onMoveStateChanged?: (isMoving: boolean) => void;
}

/** A generic appliance without any signal could no longer be operated. */
const canDeleteAllLearningButtons = ({ type }: ApplianceWithSignals): boolean => type !== "IR";

/** The learned signals of an appliance. It sends nothing itself. */
export function SignalsGridView({
  appliance,
  onPressSignal,
  edit = false,
  onEditSignal,
  onDeleteSignal,
  onUpdateOrder,
  onMoveStateChanged,
}: SignalsGridViewProps) {
  const { showActionSheetWithOptions } = useActionSheet();
  const { width, onLayout } = useMeasuredWidth();
  const [drag, setDrag] = useState<{ from: number; to: number }>();
  /** The finger may be ahead of what has been drawn. */
  const latest = useRef(drag);

  const { signals } = appliance;
  const places = slotPlaces(signals.length, width);
  const order = drag ? moveItem(signals, drag.from, drag.to) : signals;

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
    onMoveStateChanged?.(false);
    if (from !== to) onUpdateOrder?.(moveItem(signals, from, to));
  };

  const askDeletion = (signal: Signal) =>
    Alert.alert("", i18n.t("Delete {{name}}?", { name: signal.name ?? "" }), [
      { text: i18n.t("Cancel"), style: "cancel" },
      { text: i18n.t("Yes, delete"), style: "destructive", onPress: () => onDeleteSignal?.(signal) },
    ]);

  const onPress = (signal: Signal) => {
    if (!edit) return onPressSignal(signal);
    const isDeletable = canDeleteAllLearningButtons(appliance) || signals.length > 1;
    const choices = [
      { text: i18n.t("Edit"), run: () => onEditSignal?.(signal) },
      ...(isDeletable ? [{ text: i18n.t("Delete"), run: () => askDeletion(signal) }] : []),
      { text: i18n.t("Cancel"), run: () => {} },
    ];
    showActionSheetWithOptions(
      {
        title: signal.name,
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
      {signals.map((signal, index) => (
        <SignalsGridItem
          edit={edit}
          gridWidth={width}
          key={signal.id}
          onMove={(corner) => follow(index, corner)}
          onMoveEnd={drop}
          onMoveStart={() => onMoveStateChanged?.(true)}
          onPress={onPress}
          place={places[order.indexOf(signal)] ?? { x: 0, y: 0 }}
          signal={signal}
        />
      ))}
    </View>
  );
}
