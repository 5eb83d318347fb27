/*
 * Tells the navigation how to fetch the partner setup screens. One stack joins the root routes as
 * a modal, while the other screens stand in a table from which other stacks take them. An entry of
 * that table awaits one of the import functions below and picks a named export from the module, so
 * one module can serve several entries. The keys are the names that the screens pass to navigate,
 * for example SesameBotSetupScan.
 */
import { modals, type RootRoute } from "@/navigation/rootRoutes";
import type { HostedScreens } from "@/navigation/screens";
import { lazyScreen, lazyStack } from "@/ui/stack/lazyStack";

/**
 * The stack hands over the import itself and names no export, unlike the entries of the screen
 * table, which pick their component by name.
 */
export const partnerSetupRoutes: RootRoute[] = modals({
  RootSelectBleUnpairingAppliance: lazyStack(
    () => import("./pairing/SelectBleUnpairingApplianceStackScreen"),
  ),
});

/**
 * Wrapping the import in a function puts off the fetch until the function is called; an import
 * statement at the top would load the module together with the routes. A loaded module is kept, so
 * a later call gets the same instance.
 */
const pickers = () => import("./entry/pickerScreens");
const curtainGuide = () => import("./mornin_plus/ZarovuRoruSetupScreen");
/**
 * The curtain's scan and confirm screens share this module, so the confirm screen's code has
 * already come with the scan.
 */
const curtainScan = () => import("./mornin_plus/scanScreens");
const qrioLink = () => import("./qrio/QrioSetupScreen");
const qrioLocks = () => import("./qrio/lockScreens");
/**
 * The five Sesame modules stand in the order of the setup: introduction, guidance, QR reader, scan
 * and confirm. Each exports one screen for the bot and one for SESAME5.
 */
const sesameIntro = () => import("./sesame/introScreens");
const sesameGuide = () => import("./sesame/guidanceScreens");
const sesameReader = () => import("./sesame/readQRScreens");
const sesameScan = () => import("./sesame/scanScreens");
const sesameConfirm = () => import("./sesame/confirmScreens");
const bleIntro = () => import("./ble_device/BleDeviceSetupScreen");
const bleScan = () => import("./ble_device/scanScreens");
const pairingChoice = () => import("./pairing/choiceScreens");
/**
 * Pairing and unpairing come from the same module, which serves three entries of the table.
 */
const pairing = () => import("./pairing/pairingScreens");

/**
 * The stacks of other subsystems host these screens. The guides and the QR reader are fetched only when their
 * screen opens.
 */
export const partnerSetupScreens: HostedScreens = {
  SelectCurtain: lazyScreen(async () => (await pickers()).SelectCurtainScreen),
  SelectSmartLock: lazyScreen(async () => (await pickers()).SelectSmartLockScreen),
  SelectSmartSwitch: lazyScreen(async () => (await pickers()).SelectSmartSwitchScreen),
  ZarovuRoruSetup: lazyScreen(async () => (await curtainGuide()).ZarovuRoruSetupScreen),
  ZarovuRoruScan: lazyScreen(async () => (await curtainScan()).ZarovuRoruScanScreen),
  ConfirmApplianceZarovuRoru: lazyScreen(async () => (await curtainScan()).ConfirmApplianceZarovuRoruScreen),
  QrioSetup: lazyScreen(async () => (await qrioLink()).QrioSetupScreen),
  SelectQrio: lazyScreen(async () => (await qrioLocks()).SelectQrioScreen),
  ConfirmQrioList: lazyScreen(async () => (await qrioLocks()).ConfirmQrioListScreen),
  UpdateQrioApplianceIconAndName: lazyScreen(
    async () => (await qrioLocks()).UpdateQrioApplianceIconAndNameScreen,
  ),
  SesameBotSetup: lazyScreen(async () => (await sesameIntro()).SesameBotSetupScreen),
  Sesame5Setup: lazyScreen(async () => (await sesameIntro()).Sesame5SetupScreen),
  SesameBotSetupGetQRGuidance: lazyScreen(
    async () => (await sesameGuide()).SesameBotSetupGetQRGuidanceScreen,
  ),
  Sesame5SetupGetQRGuidance: lazyScreen(async () => (await sesameGuide()).Sesame5SetupGetQRGuidanceScreen),
  SesameBotSetupReadQR: lazyScreen(async () => (await sesameReader()).SesameBotSetupReadQRScreen),
  Sesame5SetupReadQR: lazyScreen(async () => (await sesameReader()).Sesame5SetupReadQRScreen),
  SesameBotSetupScan: lazyScreen(async () => (await sesameScan()).SesameBotSetupScanScreen),
  Sesame5SetupScan: lazyScreen(async () => (await sesameScan()).Sesame5SetupScanScreen),
  ConfirmApplianceSesameBot: lazyScreen(async () => (await sesameConfirm()).ConfirmApplianceSesameBotScreen),
  ConfirmApplianceSesame5: lazyScreen(async () => (await sesameConfirm()).ConfirmApplianceSesame5Screen),
  BleDeviceSetup: lazyScreen(async () => (await bleIntro()).BleDeviceSetupScreen),
  BleDeviceSetupScan: lazyScreen(async () => (await bleScan()).BleDeviceSetupScanScreen),
  ConfirmApplianceBleDevice: lazyScreen(async () => (await bleScan()).ConfirmApplianceBleDeviceScreen),
  SelectBlePairingApplianceScreen: lazyScreen(
    async () => (await pairingChoice()).SelectBlePairingApplianceScreen,
  ),
  BleDeviceSetupPairing: lazyScreen(async () => (await pairing()).BleDeviceSetupPairingScreen),
  BleAppliancePairing: lazyScreen(async () => (await pairing()).BleAppliancePairingScreen),
  BleApplianceUnpairing: lazyScreen(async () => (await pairing()).BleApplianceUnpairingScreen),
};
