import { type ReactNode, useRef } from "react";

import { useOnChange } from "@/app/shared/useOnChange";
import { HorizontalScrollView, type HorizontalScrollViewHandle } from "@/control/shared/paged";
import { RemotePage, SignalEmptyView } from "@/control/shared/remotes";
import type { ApplianceLight, ApplianceTV } from "@/model/appliance";

import { SignalGridContainer } from "./SignalGridContainer";
import { useRemoteHeader, useSignalEditing } from "./useRemoteHeader";

const SIGNALS_PAGE = 2;

interface RemoteWithSignalsProps {
  appliance: ApplianceTV | ApplianceLight;
  /** The remote control. */
  children: ReactNode;
}

/** A remote control, and beside it what the appliance has learned. */
export function RemoteWithSignals({ appliance, children }: RemoteWithSignalsProps) {
  const pager = useRef<HorizontalScrollViewHandle>(null);
  const { edit, buttons } = useSignalEditing(appliance, () =>
    pager.current?.scrollPageTo(SIGNALS_PAGE, true),
  );
  useRemoteHeader({ buttons });
  useOnChange(JSON.stringify(appliance.signals), () => pager.current?.scrollPageTo(SIGNALS_PAGE, false));
  return (
    <HorizontalScrollView ref={pager}>
      <RemotePage>{children}</RemotePage>
      {appliance.signals.length > 0 ? (
        <SignalGridContainer appliance={appliance} edit={edit} />
      ) : (
        <SignalEmptyView />
      )}
    </HorizontalScrollView>
  );
}
