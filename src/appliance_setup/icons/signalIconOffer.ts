import type { TextKey } from "@/i18n";
import { isServiceCorresponded, SignalIconService } from "@/ui/icons/signals/correspondence";
import { type SignalIcon, SignalIcons } from "@/ui/icons/signals/signalIcons";

/** These members decide which icons a button can have. */
interface IconBearer {
  applianceType: string;
  applianceIconName: string;
}

const SERVICES: { service: number; label: TextKey }[] = [
  { service: SignalIconService.GoogleAssistant, label: "Google Assistant compatible icons" },
  { service: SignalIconService.AmazonAlexa, label: "Amazon Alexa compatible icons" },
  { service: SignalIconService.Matter, label: "Apple Siri compatible icons" },
  { service: SignalIconService.OvraApp, label: "All icons" },
];

export const offeredIcons = (
  service: number,
  { applianceType, applianceIconName }: IconBearer,
  country: string,
): SignalIcon[] =>
  Object.values(SignalIcons).filter((icon) =>
    isServiceCorresponded(icon, service, applianceType, applianceIconName, country),
  );

/** Some icons share a label, so the later ones get a number by which a screen reader tells them apart. */
export const distinctLabels = (icons: SignalIcon[]): string[] =>
  icons.map(({ label }, index) => {
    const earlier = icons.slice(0, index).filter((other) => other.label === label).length;
    return earlier > 0 ? `${label} ${earlier + 1}` : label;
  });

/** A service is only offered if it has an icon for this appliance. */
export const offeredServices = (bearer: IconBearer, country: string) =>
  SERVICES.filter(({ service }) => offeredIcons(service, bearer, country).length > 0);
