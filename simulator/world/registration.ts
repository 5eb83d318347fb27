/** Each step of adding an appliance can end in these ways. The first holds until the panel chooses another. */
export const ENDINGS = {
  echonetScan: ["found", "nothing", "silent"],
  bluetoothScan: ["found", "weak", "nothing", "error", "silent"],
  /** These endings apply to verifying a SESAME device, pairing and unpairing. */
  bluetoothLink: ["done", "error", "silent"],
  curtainScan: ["found", "oneMissing", "refused", "silent"],
  qrioAccount: ["keys", "otherAccount", "noMasterKey", "noKeys"],
} as const;

export type Endings = { -readonly [Step in keyof typeof ENDINGS]?: (typeof ENDINGS)[Step][number] };

/** These SESAME devices are within reach of every hub. Their keys are made up and open nothing. */
export const SESAMES = {
  lock: {
    name: "Garden gate",
    productType: 5,
    keyLength: 39,
    uuid: "11200416-0103-0701-8d00-5e5a3e000005",
    addr: "d0:2a:5e:31:08:c5",
  },
  bot: {
    name: "Kettle",
    productType: 2,
    keyLength: 99,
    uuid: "11200416-0103-0701-8d00-5e5a3e000002",
    addr: "d0:2a:5e:31:08:c2",
  },
};

export type Sesame = (typeof SESAMES)["lock"];

export const uuidBytes = ({ uuid }: Sesame) => Buffer.from(uuid.replaceAll("-", ""), "hex");
