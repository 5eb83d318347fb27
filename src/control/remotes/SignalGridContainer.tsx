import { useState } from "react";

import { client } from "@/api/client";
import { learnedButtonsIn } from "@/appliance_setup/state/registrations";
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
import { fetchDashboard } from "@/store/actions/fetching";
import { onNewest } from "@/store/actions/onNewest";
import { type RootState, useAppDispatch } from "@/store/hooks";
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

/** The cloud wants every signal named. Those that another phone has added meanwhile come last. */
function newestInOrder(state: RootState, applianceId: string, order: Signal[]): { id: string }[] {
  const ids = order.map(({ id }) => id);
  const placeOf = ({ id }: { id: string }) => (ids.includes(id) ? ids.indexOf(id) : ids.length);
  return learnedButtonsIn(state)
    .flatMap(({ appliance, id = "" }) => (appliance === applianceId ? [{ id }] : []))
    .sort((one, other) => placeOf(one) - placeOf(other));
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
    const write = () =>
      dispatch(
        onNewest(fetchDashboard, (state) =>
          updateSignalOrder(appliance.id, newestInOrder(state, appliance.id, order)),
        ),
      );
    if (!(await run({ write }))) setMade(undefined);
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
