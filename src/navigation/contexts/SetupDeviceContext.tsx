/*
 * Shares the state of setting up a device between screens: the home last used and whether the air
 * conditioner registration steps are shown.
 */
import { createContext, type ReactNode, useContext, useState } from "react";

interface SetupDevice {
  /** This is the home that a hub was last set up in. */
  homeId: string | undefined;
  isACRegistrationStepModalShown: boolean;
  setDeviceHome: (homeId: string) => void;
  setModalInitialize(shown: boolean): void;
}

const SetupDeviceContext = createContext<SetupDevice>({
  homeId: undefined,
  isACRegistrationStepModalShown: false,
  setDeviceHome: () => {},
  setModalInitialize: () => {},
});

export const useSetupDeviceContext = () => useContext(SetupDeviceContext);

export function SetupDeviceContextProvider({ children }: { children: ReactNode }) {
  const [state, setState] = useState<Pick<SetupDevice, "homeId" | "isACRegistrationStepModalShown">>({
    homeId: undefined,
    isACRegistrationStepModalShown: false,
  });
  // Keeping the setters in state gives them one identity across renders, so effects may list them
  // as dependencies.
  const [setters] = useState({
    // This replaces the whole state, so choosing a home also hides the modal. Call
    // setModalInitialize(true) after it, not before.
    setDeviceHome: (homeId: string) => setState({ homeId, isACRegistrationStepModalShown: false }),
    setModalInitialize: (shown: boolean) =>
      setState((now) => ({ ...now, isACRegistrationStepModalShown: shown })),
  });
  return <SetupDeviceContext value={{ ...state, ...setters }}>{children}</SetupDeviceContext>;
}
