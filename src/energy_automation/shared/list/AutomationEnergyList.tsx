import { useJepxNotifications } from "@/energy_automation/shared/jepxNotifications";
import { homeOf, keyOf, selectEnergyAutomations } from "@/energy_automation/state";
import type { AutomationEnergy } from "@/model/energyAutomation";
import type { Home } from "@/model/home";
import { openIn } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import { NotLoaded, Screen } from "@/ui/screen";

import {
  AutomationEnergyEcoCuteCell,
  AutomationEnergyEVCDCell,
  AutomationEnergyJepxSemCell,
  AutomationEnergyStorageBatteryCell,
  AutomationJepxNotificationCuteCell,
} from "./cells";
import { EcoCutePromoCard, JepxSemPromoCard, StorageBatteryPromoCard } from "./promoCards";

/** The list shows the current home's energy automations, and under them its price notifications. */
export function AutomationEnergyList() {
  const home = useAppSelector(({ account }) => account.home);
  const stored = useAppSelector(selectEnergyAutomations);
  if (!home) return null;
  const entries = stored.filter((entry) => homeOf(entry) === home.id);
  return (
    <Screen contentStyle={{ paddingTop: 12, gap: 12 }}>
      {entries.map((entry) => (
        <Entry entry={entry} home={home} key={keyOf(entry)} />
      ))}
      <Notifications homeId={home.id} isAlone={entries.length === 0} key={home.id} />
    </Screen>
  );
}

/** An automation that was never saved has a card that leads to its set-up, in place of its cell. */
function Entry({ entry, home }: { entry: AutomationEnergy; home: Home }) {
  const { jepx_sem, evcd, ecocute, storageBattery } = entry;
  if (jepx_sem) {
    const open = () =>
      openIn("AutomationJepx", "AutomationEnergyJepxSem", { home, automationJepxSem: jepx_sem });
    if (!jepx_sem.trigger.id) return <JepxSemPromoCard onPress={open} />;
    return <AutomationEnergyJepxSemCell automation={jepx_sem} onPress={open} />;
  }
  if (evcd) {
    const open = () => openIn("AutomationEVCD", "AutomationEnergyEVCD", { automationEVCD: evcd });
    return <AutomationEnergyEVCDCell automation={evcd} onPress={open} />;
  }
  if (ecocute) {
    const open = () => openIn("AutomationEcoCute", "AutomationEnergyEcoCute", { automationEcoCute: ecocute });
    if (!ecocute.isSaved) return <EcoCutePromoCard automation={ecocute} />;
    return <AutomationEnergyEcoCuteCell automation={ecocute} onPress={open} />;
  }
  if (!storageBattery) return null;
  const open = () =>
    openIn("AutomationStorageBattery", "AutomationEnergyStorageBattery", {
      automationStorageBattery: storageBattery,
    });
  if (!storageBattery.isSaved) return <StorageBatteryPromoCard onPress={open} />;
  return <AutomationEnergyStorageBatteryCell automation={storageBattery} onPress={open} />;
}

function Notifications({ homeId, isAlone }: { homeId: string; isAlone: boolean }) {
  const { load, jepxNotifications, setJepxNotification } = useJepxNotifications(homeId);
  if (jepxNotifications.length === 0) return isAlone && <NotLoaded {...load} />;
  const open = () =>
    openIn("AutomationJepxNotification", "SettingsMarketNotification", {
      selectedHomeId: homeId,
      setJepxNotification,
    });
  return <AutomationJepxNotificationCuteCell jepxNotifications={jepxNotifications} onPress={open} />;
}
