import { type ReactNode, useRef } from "react";

import { HorizontalScrollView, type HorizontalScrollViewHandle } from "@/control/shared/HorizontalScrollView";
import { RemotePage } from "@/control/shared/remotes";
import type { ApplianceLight, ApplianceTV } from "@/model/appliance";
import { useOnChange } from "@/ui/hooks/useOnChange";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";

import { SignalGridContainer } from "./SignalGridContainer";
import { useSignalEditing } from "./useSignalEditing";

const SIGNALS_PAGE = 2;

interface RemoteWithSignalsProps {
  appliance: ApplianceTV | ApplianceLight;
  children: ReactNode;
}

/** The remote control is the first page, and the appliance's learned signals are the second. */
export function RemoteWithSignals({ appliance, children }: RemoteWithSignalsProps) {
  const pager = useRef<HorizontalScrollViewHandle>(null);
  const { edit, buttons } = useSignalEditing(appliance, () =>
    pager.current?.scrollPageTo(SIGNALS_PAGE, true),
  );
  useHeader({ right: buttons });
  useOnChange(JSON.stringify(appliance.signals), () => pager.current?.scrollPageTo(SIGNALS_PAGE, false));
  return (
    <Screen scroll={false}>
      <HorizontalScrollView ref={pager}>
        <RemotePage>{children}</RemotePage>
        <SignalGridContainer appliance={appliance} edit={edit} />
      </HorizontalScrollView>
    </Screen>
  );
}
