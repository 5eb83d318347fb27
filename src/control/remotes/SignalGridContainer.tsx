import { useState } from "react";

import { client } from "@/api/client";
import { logShortcutFailure } from "@/control/shared/logShortcutFailure";
import {
  type ApplianceWithSignals,
  SignalEmptyView,
  SignalsGridView,
  SignalsPage,
} from "@/control/shared/remotes";
import { postCommand } from "@/control/state";
import type { Signal } from "@/model/appliance";
import { openIn } from "@/navigation/go";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { deleteSignal, updateSignalOrder } from "@/store/actions/editing";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { hapticFeedback } from "@/ui/utils";

import { useSend } from "./useSend";

interface SignalGridContainerProps {
  appliance: ApplianceWithSignals;
  edit: boolean;
}

/** The user's order of the signals holds only for the stored list that it was made from. */
interface MadeOrder {
  of: Signal[];
  signals: Signal[];
}

/** Shows an appliance's learned signals, which can be sent, edited, deleted and reordered. */
export function SignalGridContainer({ appliance, edit }: SignalGridContainerProps) {
  const dispatch = useAppDispatch();
  const send = useSend();
  const { run } = useRequest();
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
    const params = { appliance, editSignal: { signal, appliance }, isCloseButton: true };
    openIn("EditSignalButton", "EditSignalButton", params);
  };

  const onSignalDelete = (signal: Signal) =>
    run({
      write: () => dispatch(deleteSignal(signal.id ?? "")),
      refresh: () => logShortcutFailure(voiceShortcuts.deleteSignal(signal)),
    });

  const onUpdateOrder = async (order: Signal[]) => {
    setMade({ of: appliance.signals, signals: order });
    const withIds = order.map(({ id = "" }) => ({ id }));
    if (!(await run({ write: () => dispatch(updateSignalOrder(appliance.id, withIds)) }))) setMade(undefined);
  };

  if (signals.length === 0) return <SignalEmptyView />;
  return (
    <SignalsPage>
      <SignalsGridView
        appliance={appliance.with({ signals })}
        edit={edit}
        onDeleteSignal={(signal) => void onSignalDelete(signal)}
        onEditSignal={onSignalEdit}
        onPressSignal={onPushSignal}
        onUpdateOrder={(order) => void onUpdateOrder(order)}
      />
    </SignalsPage>
  );
}
