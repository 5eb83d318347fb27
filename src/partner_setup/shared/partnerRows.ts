import { screenOf } from "@/navigation/screens";
import type { Rows } from "@/ui/stack";

const CONFIRM = "Confirm New Appliance";

/** The add-appliance stack includes these screens of the partners' flows. */
export const partnerRows = {
  SelectCurtain: { screen: screenOf("SelectCurtain"), title: "Select appliance" },
  SelectSmartLock: { screen: screenOf("SelectSmartLock"), title: "Select appliance" },
  SelectSmartSwitch: { screen: screenOf("SelectSmartSwitch"), title: "Select appliance" },

  ZarovuRoruSetup: { screen: screenOf("ZarovuRoruSetup"), title: "Setup mornin' plus" },
  ZarovuRoruScan: { screen: screenOf("ZarovuRoruScan"), title: () => "mornin' plus" },
  ConfirmApplianceZarovuRoru: { screen: screenOf("ConfirmApplianceZarovuRoru"), title: CONFIRM },

  QrioSetup: { screen: screenOf("QrioSetup"), title: "Set Up Qrio Lock" },
  SelectQrio: { screen: screenOf("SelectQrio"), title: "New Appliance" },
  ConfirmQrioList: { screen: screenOf("ConfirmQrioList"), title: "New Appliance" },
  UpdateQrioApplianceIconAndName: { screen: screenOf("UpdateQrioApplianceIconAndName"), title: CONFIRM },

  SesameBotSetup: { screen: screenOf("SesameBotSetup"), title: "Setup SESAME bot" },
  SesameBotSetupGetQRGuidance: { screen: screenOf("SesameBotSetupGetQRGuidance"), title: "Setup SESAME bot" },
  SesameBotSetupReadQR: { screen: screenOf("SesameBotSetupReadQR"), title: "Setup SESAME bot" },
  SesameBotSetupScan: { screen: screenOf("SesameBotSetupScan"), title: "SESAME bot" },
  ConfirmApplianceSesameBot: { screen: screenOf("ConfirmApplianceSesameBot"), title: CONFIRM },

  Sesame5Setup: { screen: screenOf("Sesame5Setup"), title: "Setup SESAME5" },
  Sesame5SetupGetQRGuidance: { screen: screenOf("Sesame5SetupGetQRGuidance"), title: "Setup SESAME5" },
  Sesame5SetupReadQR: { screen: screenOf("Sesame5SetupReadQR"), title: "Setup SESAME5" },
  Sesame5SetupScan: { screen: screenOf("Sesame5SetupScan"), title: () => "SESAME5" },
  ConfirmApplianceSesame5: { screen: screenOf("ConfirmApplianceSesame5"), title: CONFIRM },

  BleDeviceSetup: {
    screen: screenOf("BleDeviceSetup"),
    title: "Bluetooth® Low Energy Device Configuration",
    titleLines: 2,
  },
  BleDeviceSetupScan: { screen: screenOf("BleDeviceSetupScan"), title: "Scan Results" },
  ConfirmApplianceBleDevice: { screen: screenOf("ConfirmApplianceBleDevice"), title: CONFIRM },
  BleDeviceSetupPairing: {
    screen: screenOf("BleDeviceSetupPairing"),
    title: "BLE_Pairing",
    left: "none",
    options: { gestureEnabled: false },
  },
} satisfies Rows;
