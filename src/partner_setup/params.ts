/*
 * Declares the parameters that the routes of partner setup carry, by merging them into the
 * navigation module's `ScreenParams`. The screens read them through `ScreenProps` with the route's
 * name, so a key here must match the name used for navigation. These are types alone and check
 * nothing at run time.
 */
import type { FoundBleDevice } from "@/api/stream";
import type { ApplianceBlePrivate } from "@/model/appliance";
import type { Device } from "@/model/device";
import type { Home } from "@/model/home";
import type { JsonValue } from "@/model/json";
import type { QrioLock } from "@/store/rootState";

import type { QrioKey } from "./qrio/qrioKeys";
import type { Sesame5QRCode, SesameBotQRCode } from "./sesame/sesameKey";

/**
 * The hub through which the partner's device is reached; it is handed on from step to step.
 */
interface OnHub {
  device: Device;
}

/** The hub has found this device at its Bluetooth address and connected to it. */
interface VerifiedSesame<QRCode> extends OnHub {
  /**
   * The type parameter keeps the two kinds of Sesame code apart, so one can't be confirmed as the
   * other.
   */
  qrcode: QRCode;
  addr: string;
}

declare module "@/navigation/params" {
  interface ScreenParams {
    RootSelectBleUnpairingAppliance: ScreenTarget<"SelectBleUnpairingAppliance">;

    SelectCurtain: undefined;
    SelectSmartLock: undefined;
    SelectSmartSwitch: undefined;

    /**
     * Pages count from 1.
     */
    ZarovuRoruSetup: OnHub & { page: number };
    ZarovuRoruScan: OnHub & { integrationCode: string };
    /**
     * Carries nothing, because the screen reads the scan's outcome from the store.
     */
    ConfirmApplianceZarovuRoru: undefined;

    QrioSetup: OnHub;
    /**
     * `lock` holds the account's keys, master or not. `user` is passed through unread until the
     * locks are registered.
     */
    SelectQrio: OnHub & { lock: QrioKey[]; user: JsonValue | undefined };
    ConfirmQrioList: OnHub & { user: JsonValue | undefined };
    UpdateQrioApplianceIconAndName: { lock: QrioLock };

    SesameBotSetup: OnHub;
    SesameBotSetupGetQRGuidance: OnHub;
    SesameBotSetupReadQR: OnHub;
    SesameBotSetupScan: OnHub & { qrcode: SesameBotQRCode };
    ConfirmApplianceSesameBot: { sesameBot: VerifiedSesame<SesameBotQRCode> };

    Sesame5Setup: OnHub;
    Sesame5SetupGetQRGuidance: OnHub;
    Sesame5SetupReadQR: OnHub;
    Sesame5SetupScan: OnHub & { qrcode: Sesame5QRCode };
    ConfirmApplianceSesame5: { sesame5: VerifiedSesame<Sesame5QRCode> };

    BleDeviceSetup: undefined;
    BleDeviceSetupScan: OnHub;
    ConfirmApplianceBleDevice: OnHub & { bleDevice: FoundBleDevice };
    /**
     * Pairing needs the id and nothing else, so the whole appliance isn't asked for.
     */
    BleDeviceSetupPairing: OnHub & { appliance: { id: string } };

    SelectBlePairingApplianceScreen: OnHub & { home: Pick<Home, "id"> | undefined };
    BleAppliancePairing: { appliance: ApplianceBlePrivate };
    SelectBleUnpairingAppliance: OnHub & { home: Pick<Home, "id"> | undefined };
    /** Once the appliance is unpaired, the screen goes back one step unless it is to close its whole sheet. */
    BleApplianceUnpairing: OnHub & { appliance: ApplianceBlePrivate; closesFlow?: boolean };
  }
}
