/*
 * Opens the steps for adding an air conditioner once navigation is ready, the screen is focused,
 * and the setup context names this home and hasn't marked the steps as shown. It draws nothing
 * itself.
 */
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";

import { openACRegistrationSteps } from "@/appliance_setup/shared/openers";
import { useSetupDeviceContext } from "@/navigation/contexts/SetupDeviceContext";
import { GlobalNav } from "@/navigation/globalNav";
import { useZeel } from "@/store/selectors";

/** After a hub has been set up in this home, the modal shows once how to add its air conditioner. */
export function ACRegistrationStepModal({ homeId }: { homeId: string }) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isReady, setIsReady] = useState(GlobalNav.isReady);
  const setup = useSetupDeviceContext();
  const { linked } = useZeel();

  // A focus event also proves that navigation is ready. The effect returns the unsubscribe
  // function of addListener, so the listener goes away on unmount.
  useEffect(() => navigation.addListener("focus", () => setIsReady(true)), [navigation]);

  const isDue = isReady && isFocused && setup.homeId === homeId && !setup.isACRegistrationStepModalShown;
  useEffect(() => {
    if (!isDue) return;
    setup.setModalInitialize(true);
    openACRegistrationSteps(linked);
  }, [isDue, linked, setup]);
  return null;
}
