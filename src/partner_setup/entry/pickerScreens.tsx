/*
 * Offers the partner products of three categories: curtains, smart locks and smart switches. A
 * product's row first goes through the hub choice with the needs that fit it, and its setup screen
 * opens with the hub that passed. The needs must match the product, because the setup screens are
 * opened here without a further check.
 */
import { SelectApplianceUnderCategoryView } from "@/appliance_setup/shared/SelectApplianceUnderCategoryView";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";

import { FOR_CURTAINS, FOR_MACROS, FOR_QRIO, useHubChoice } from "./useHubChoice";

export function SelectCurtainScreen({ navigation }: ScreenProps<"SelectCurtain">) {
  const chooseHub = useHubChoice();
  const addOpener = () =>
    chooseHub("mornin' plus", FOR_CURTAINS, (device) =>
      navigation.navigate("ZarovuRoruSetup", { device, page: 1 }),
    );
  // Learning a curtain by infrared skips the hub choice, so it is open even to a home whose hubs
  // can't drive the partner's opener.
  const learn = () =>
    navigation.navigate("DetectAppliance", {
      detectionMode: "appliance",
      type: "IR",
      icon: "ico_curtain",
      name: i18n.t("Curtain"),
    });
  return (
    <SelectApplianceUnderCategoryView
      items={[{ label: "mornin' plus", onPress: addOpener }]}
      onPressManual={learn}
    />
  );
}

export function SelectSmartLockScreen({ navigation }: ScreenProps<"SelectSmartLock">) {
  const chooseHub = useHubChoice();
  const addQrio = () =>
    chooseHub("Qrio Lock", FOR_QRIO, (device) => navigation.navigate("QrioSetup", { device }));
  // The row names both models, but an alert about old firmware says just "SESAME5".
  const addSesame = () =>
    chooseHub("SESAME5", FOR_MACROS, (device) => navigation.navigate("Sesame5Setup", { device }));
  const items = [
    { label: "Qrio Lock", onPress: addQrio },
    { label: "SESAME5 / SESAME5Pro", onPress: addSesame },
  ];
  return <SelectApplianceUnderCategoryView items={items} />;
}

export function SelectSmartSwitchScreen({ navigation }: ScreenProps<"SelectSmartSwitch">) {
  const chooseHub = useHubChoice();
  const addBot = () =>
    chooseHub("SESAME bot", FOR_MACROS, (device) => navigation.navigate("SesameBotSetup", { device }));
  return <SelectApplianceUnderCategoryView items={[{ label: "SESAME bot", onPress: addBot }]} />;
}
