import { client } from "@/api/client";
import { learnedButtonsIn } from "@/appliance_setup/state/registrations";
import { inOrder, useDroppedOrder } from "@/control/shared/buttonGrid/droppedOrder";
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
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { hapticFeedback } from "@/ui/utils";

import { useSend } from "./useSend";

interface SignalGridContainerProps {
  appliance: ApplianceWithSignals;
  edit: boolean;
}

const idOf = ({ id }: { id?: string }) => id;

/** Shows an appliance's learned signals, which can be sent, edited, deleted and reordered. */
export function SignalGridContainer({ appliance, edit }: SignalGridContainerProps) {
  const dispatch = useAppDispatch();
  const send = useSend();
  const { run } = useRequest();
  const { ordered: signals, drop, takeBack } = useDroppedOrder(appliance.signals, idOf);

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
    drop(order);
    const write = () =>
      dispatch(
        onNewest(fetchDashboard, (state) => {
          // The cloud wants every signal named.
          const stored = learnedButtonsIn(state).filter((button) => button.appliance === appliance.id);
          const ordered = inOrder(stored, idOf, order.map(idOf));
          return updateSignalOrder(
            appliance.id,
            ordered.map(({ id = "" }) => ({ id })),
          );
        }),
      );
    if (!(await run({ write }))) takeBack();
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
