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
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { hapticFeedback } from "@/ui/utils";

import { useSend } from "./useSend";

interface SignalGridContainerProps {
  appliance: ApplianceWithSignals;
  edit: boolean;
}

/** The user's order of the signals holds until the stored one changes, so that nothing jumps back while it is saved. */
interface MadeOrder {
  over: string;
  ids: string[];
}

const idsOf = (signals: Signal[]): string[] => signals.map(({ id = "" }) => id);

/** Signals that another phone has added meanwhile come last. */
function inOrder<One extends { id?: string }>(signals: One[], ids: string[]): One[] {
  const placeOf = ({ id = "" }: One) => (ids.includes(id) ? ids.indexOf(id) : ids.length);
  return [...signals].sort((one, other) => placeOf(one) - placeOf(other));
}

/** Shows an appliance's learned signals, which can be sent, edited, deleted and reordered. */
export function SignalGridContainer({ appliance, edit }: SignalGridContainerProps) {
  const dispatch = useAppDispatch();
  const send = useSend();
  const { run } = useRequest();
  const [made, setMade] = useState<MadeOrder>();
  const given = idsOf(appliance.signals).join();
  if (made && made.over !== given) setMade(undefined);
  const signals = made ? inOrder(appliance.signals, made.ids) : appliance.signals;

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
    const ids = idsOf(order);
    setMade({ over: given, ids });
    const write = () =>
      dispatch(
        onNewest(fetchDashboard, (state) => {
          // The cloud wants every signal named.
          const stored = learnedButtonsIn(state).filter((button) => button.appliance === appliance.id);
          const ordered = inOrder(stored, ids).map(({ id = "" }) => ({ id }));
          return updateSignalOrder(appliance.id, ordered);
        }),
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
