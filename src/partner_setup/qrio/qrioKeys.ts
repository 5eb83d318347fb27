import type { QrioLockType } from "@/api/client";
import type { ApplianceQrio } from "@/model/appliance";
import type { ControlItem } from "@/model/home";
import type { QrioLock } from "@/store/rootState";

type LockUnit = { id: string; serial_no: string; bd_address: string };

/** A key belongs to the user's Qrio Lock account. A door may have a second lock that turns with the first. */
export type QrioKey = {
  type: QrioLockType;
  lock: LockUnit & { lock_setting: { id: string; lock_name: string; sub_lock?: LockUnit } };
  master_key?: { id: string };
};

/** Finds the registered appliance that already drives one of the key's locks. */
export function findQrioAppliance(controls: ControlItem[], { lock }: QrioKey): ApplianceQrio | undefined {
  const addresses = [lock.bd_address, lock.lock_setting.sub_lock?.bd_address];
  return controls
    .flatMap((item) => (item.type === "appliance" && item.payload.type === "QRIO_LOCK" ? [item.payload] : []))
    .find(({ qrio_lock }) =>
      [qrio_lock.bd_address, qrio_lock.sub_bd_address].some(
        (address) => address && addresses.includes(address),
      ),
    );
}

const toUnit = ({ id, serial_no, bd_address }: LockUnit): LockUnit => ({ id, serial_no, bd_address });

export function toSelectedLock({ lock, master_key }: QrioKey): QrioLock {
  const { id, lock_name, sub_lock } = lock.lock_setting;
  return {
    nickname: lock_name,
    image: "ico_lock",
    lock: { ...toUnit(lock), lock_setting: { id, ...(sub_lock && { sub_lock: toUnit(sub_lock) }) } },
    master_key: { id: master_key?.id ?? "" },
  };
}
