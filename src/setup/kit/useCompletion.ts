import { useState } from "react";

import type { Device } from "@/model/device";
import type { Home } from "@/model/home";
import { useScreenNavigation } from "@/navigation/go";
import { useWhileFocused } from "@/ui/hooks";

/** The returned function ends a set-up with its last page. That waits while a tapped link's page covers this one. */
export function useCompletion(home: Home): (device: Device) => void {
  const navigation = useScreenNavigation();
  const [device, setDevice] = useState<Device>();
  useWhileFocused(() => {
    if (device) navigation.navigate("SetupComplete", { home, device });
  }, device);
  return setDevice;
}
