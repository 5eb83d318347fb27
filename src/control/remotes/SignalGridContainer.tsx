import { CommonActions, useNavigation } from "@react-navigation/native";
import { useState } from "react";

import { client } from "@/api/client";
import { type ApplianceWithSignals, SignalsGridView, SignalsPage } from "@/control/shared/remotes";
import { postCommand } from "@/control/state";
import type { Signal } from "@/model/appliance";
import { RouteName } from "@/navigation/routeNames";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { deleteSignal, updateSignalOrder } from "@/store/actions/editing";
import { useAppDispatch } from "@/store/hooks";
import { hapticFeedback } from "@/ui/utils";

import { useLoading } from "../tab/useLoading";
import { logFailure, useSend } from "./useSend";

interface SignalGridContainerProps {
  appliance: ApplianceWithSignals;
  edit: boolean;
}

/** The order that the user has made of a stored list, until another list is stored. */
interface MadeOrder {
  of: Signal[];
  signals: Signal[];
}

/** What an appliance has learned, to be sent, edited, deleted and put into another order. */
export function SignalGridContainer({ appliance, edit }: SignalGridContainerProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const send = useSend();
  const { overlay, during } = useLoading();
  const [isMoving, setIsMoving] = useState(false);
  const [made, setMade] = useState<MadeOrder>();
  const signals = made?.of === appliance.signals ? made.signals : appliance.signals;

  const onPushSignal = (signal: Signal) => {
    hapticFeedback("impactMedium");
    void send(
      postCommand(() => client.SendSignal(signal.id ?? "")),
      () => voiceShortcuts.donateIR(appliance, signal),
    );
  };

  const onSignalEdit = (signal: Signal) => {
    const screen = RouteName.EditSignalButton;
    const params = { appliance, editSignal: { signal, appliance }, isCloseButton: true };
    navigation.dispatch(CommonActions.navigate(RouteName.EditSignalButton, { screen, params }));
  };

  const onSignalDelete = (signal: Signal) =>
    during(async () => {
      await dispatch(deleteSignal(signal.id ?? ""));
      void logFailure(voiceShortcuts.deleteSignal(signal));
    });

  const onUpdateOrder = (order: Signal[]) => {
    setMade({ of: appliance.signals, signals: order });
    const withIds = order.map(({ id = "" }) => ({ id }));
    return during(() =>
      dispatch(updateSignalOrder(appliance.id, withIds)).catch((error: unknown) => {
        setMade(undefined);
        throw error;
      }),
    );
  };

  return (
    <>
      {overlay}
      <SignalsPage scrollEnabled={!isMoving}>
        <SignalsGridView
          appliance={appliance.with({ signals })}
          edit={edit}
          onDeleteSignal={(signal) => void onSignalDelete(signal)}
          onEditSignal={onSignalEdit}
          onMoveStateChanged={setIsMoving}
          onPressSignal={onPushSignal}
          onUpdateOrder={(order) => void onUpdateOrder(order)}
        />
      </SignalsPage>
    </>
  );
}
