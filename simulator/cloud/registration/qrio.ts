import type { JsonObject } from "@/model/json";

import { prototypeOf } from "../../world/catalogue";
import { translate } from "../../world/languages/language";
import type { Appliance } from "../../world/records";
import { newId } from "../../world/world";
import { deviceOf } from "../access";
import { addAppliance } from "../appliances/appliances";
import { form, json, type Operations, plain, text } from "../operation";

const OWNER = { id: "qrio-haruka" };

const unit = (id: string, bd_address = `c4:be:84:0a:20:${id}`) => ({ id, serial_no: `Q${id}`, bd_address });

const key = (lock: ReturnType<typeof unit>, setting: JsonObject, user?: { id: string }) => ({
  lock: { ...lock, lock_setting: { id: `setting-${lock.id}`, ...setting } },
  ...(user && { master_key: { id: `key-${lock.id}`, user } }),
});

const OWN_KEYS = [
  key(unit("11"), { lock_name: "Side door", sub_lock: unit("13") }, OWNER),
  key(unit("15"), { lock_name: "Storeroom" }, OWNER),
  // The family has registered this one already.
  key(unit("16", "c4:be:84:0a:11:7e"), { lock_name: "Main entrance" }, OWNER),
];

const LENT_KEYS = [
  key(unit("12"), { lock_name: "Parents’ house" }, { id: "qrio-kenji" }),
  key(unit("14"), { lock_name: "Office" }),
];

export const qrio: Operations = {
  "GET /1/qrio_auth_code_url": plain(({ origin }) => {
    const back = `tavelo-ovra://app/1/qrio?code=${newId()}&state=${newId()}`;
    return {
      url: `${origin}/panel/partner?${new URLSearchParams({ partner: "Qrio Lock", back })}`,
      version: "2",
    };
  }),

  "POST /1/qrio/integration_code": form(["integration_code", "state", "version"], ({ world }) => {
    const ending = world.endings.qrioAccount ?? "keys";
    const all = [...OWN_KEYS, ...LENT_KEYS];
    const data = { keys: all, otherAccount: all, noMasterKey: LENT_KEYS, noKeys: [] }[ending];
    return {
      user: OWNER,
      has_other_account: ending === "otherAccount",
      data: translate(structuredClone(data), world.language),
    };
  }),

  "POST /1/qrio/appliance": json(["device", "user", "qrio_locks"], (call) => {
    const { home, device } = deviceOf(call, text(call, "device"));
    const locks = call.body.qrio_locks as (JsonObject & { lock: JsonObject })[];
    return locks.map(({ nickname, image, lock }) => {
      const sub = (lock.lock_setting as JsonObject).sub_lock as JsonObject | undefined;
      const qrio_lock = { bd_address: lock.bd_address, ...(sub && { sub_bd_address: sub.bd_address }) };
      return addAppliance(home, prototypeOf("QRIO_LOCK") as Appliance, {
        device,
        nickname,
        image,
        qrio_lock,
      });
    });
  }),
};
