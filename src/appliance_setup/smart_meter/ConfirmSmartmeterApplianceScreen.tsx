import { useEffect } from "react";

import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch } from "@/store/hooks";

import { storePair } from "../route_b/storedPairs";
import { ConfirmApplianceView } from "../shared/confirm/ConfirmApplianceView";
import { useCreation } from "../shared/confirm/useCreation";
import { createCandidate } from "../state/echonetLite";

export function ConfirmSmartmeterApplianceScreen({ params }: ScreenProps<"ConfirmSmartmeterAppliance">) {
  const { detectAndScan, ovrae, routeBAuth, needToSave } = params;
  const dispatch = useAppDispatch();
  const create = useCreation();

  // The meter has accepted the pair, so it is worth keeping whether or not the appliance is saved.
  useEffect(() => {
    if (needToSave) void dispatch(storePair(routeBAuth));
  }, [dispatch, needToSave, routeBAuth]);

  const save = (setupName: string, setupImage: string) =>
    create({
      write: () => dispatch(createCandidate({ ...detectAndScan, setupName, setupImage }, ovrae, "wisun")),
    });

  return (
    <ConfirmApplianceView applianceType="EL_SMART_METER" initialName={i18n.t("Smart meter")} onSave={save} />
  );
}
