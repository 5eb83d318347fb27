import { useState } from "react";

import { client } from "@/api/client";
import { i18n } from "@/i18n";
import type { JepxNotification } from "@/model/energyAutomation";
import { yenPerKWh } from "@/tariffs/shared/market/days";
import { useLoad } from "@/ui/bound";

/** The list is empty while it loads. A saved notification replaces the one with the same direction. */
export function useJepxNotifications(homeId: string) {
  const load = useLoad(() => client.GetJepxNotification(homeId), { key: homeId });
  const [saved, setSaved] = useState<JepxNotification[]>([]);
  return {
    load,
    jepxNotifications: (load.data ?? []).map(
      (held) => saved.find(({ direction }) => direction === held.direction) ?? held,
    ),
    setJepxNotification: (notification: JepxNotification) =>
      setSaved((earlier) => [notification, ...earlier]),
  };
}

export const notificationValue = ({ isActive, manual }: JepxNotification): string =>
  isActive && manual?.threshold !== undefined
    ? `${manual.threshold} ${yenPerKWh()}`
    : i18n.t("MarketLinkedNotification_Off");
