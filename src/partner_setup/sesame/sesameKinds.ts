import {
  execBleMacroSesame5Verify,
  execBleMacroSesameBotVerify,
  scanBleMacroSesame5,
  scanBleMacroSesameBot,
} from "@/appliance_control/state/bleMacroCommands";
import type { ControlItem } from "@/model/home";
import { IconName } from "@/model/iconNames";

export const SESAME_BOT = {
  name: "SESAME bot",
  applianceType: "BLE_SESAME_BOT",
  icon: "ico_sesame_bot",
  glyph: IconName.ApplianceSesameBot,
  scan: scanBleMacroSesameBot,
  verify: execBleMacroSesameBotVerify,
  answersAs: "exec",
} as const;

export const SESAME5 = {
  name: "SESAME5",
  applianceType: "BLE_SESAME5",
  icon: "ico_lock",
  glyph: IconName.ApplianceLock,
  scan: scanBleMacroSesame5,
  verify: execBleMacroSesame5Verify,
  answersAs: "sesame5",
} as const;

export type SesameKind = typeof SESAME_BOT | typeof SESAME5;

/** The cloud's record of an appliance keeps the device's UUID in one of these places. */
type KeyRecord = { sesame?: { uuid?: string }; sesame5?: { shared_key?: { uuid?: string } } };

export const isRegistered = (controls: ControlItem[], kind: SesameKind, productUuid: string): boolean =>
  controls.some(({ payload }) => {
    if (!("ble" in payload) || payload.type !== kind.applianceType) return false;
    const { sesame, sesame5 } = payload.ble as KeyRecord;
    return (sesame ?? sesame5?.shared_key)?.uuid?.toUpperCase() === productUuid;
  });
