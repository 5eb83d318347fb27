import type { ApplianceBase, Signal } from "@/model/appliance";
import type { SignalIcon } from "@/ui/icons/signals";

import type { IconBearer } from "./signalIconOffer";

interface IconChoice extends IconBearer {
  selectedIcon?: SignalIcon;
  onSelectIcon?: (icon: SignalIcon) => void;
}

// A type, not an interface: navigators ask for an index signature.
export type SignalScreens = {
  EditSignalButton: { editSignal: { signal: Signal; appliance: ApplianceBase } };
  SelectSignalIconService: IconChoice;
  SelectSignalIcon: IconChoice & { service: number };
};
