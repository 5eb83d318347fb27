import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, useEffect } from "react";

import { signalStatusUpdate } from "@/control/state";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { Status } from "@/store/rootState";

import { SignalStatus } from "./SignalStatus";

/** A control screen uses this as its title. Each visit starts without the outcome of an earlier command. */
export function SignalStatusContainer({ defaultView }: { defaultView: ReactNode }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const status = useAppSelector(({ signalStatus }) => signalStatus.status);

  useEffect(() => {
    const forget = () => void dispatch(signalStatusUpdate(Status.Initial));
    forget();
    return forget;
  }, [isFocused, dispatch]);

  return <SignalStatus defaultView={defaultView} status={status} />;
}
