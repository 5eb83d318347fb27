/**
 * Defines the layout of a BluFi frame and converts between its bytes and a BlufiFrame. Four header
 * bytes (type with subtype, control bits, sequence number, data length) are followed by two bytes
 * of total length in a fragment, then by the content and, if its control bit is set, by a two-byte
 * checksum. Decoding compares the byte count with the header and then applies the same rules that
 * encoding applies before it writes. The checksum is only carried here, not compared with the
 * content, and encrypted content is passed on as it is.
 */
export enum BlufiType {
  Control = 0,
  Data = 1,
}

/**
 * A subtype fills the upper six bits of a frame's first byte. The same number means something else
 * in BlufiDataSubType, so it can only be read together with the type.
 */
export enum BlufiControlSubType {
  Ack = 0,
  SetESP32ToTheSecurityMode = 1,
  SetTheOpmodeOfWiFi = 2,
  ConnectESP32ToTheAP = 3,
  DisconnectESP32FromTheAP = 4,
  ToGetTheInformationOfESP32sWiFiModeAndItsStatus = 5,
  DisconnectTheSTADeviceFromTheSoftAP = 6,
  GetTheVersionInformation = 7,
  DisconnectTheBLEGATTLink = 8,
  GetTheWiFiList = 9,
}

export enum BlufiDataSubType {
  SendTheNegotiationData = 0,
  SendTheBSSIDForSTAMode = 1,
  SendTheSSIDForSTAmode = 2,
  SendThePasswordForSTAMode = 3,
  SendTheSSIDForSoftAPMode = 4,
  SendThePasswordForSoftAPmode = 5,
  SetTheMaximumConnectionNumberForSoftAPMode = 6,
  SetTheAuthenticationModeForTheSoftAP = 7,
  SetTheChannelAmountForSoftAPMode = 8,
  Username = 9,
  CACertification = 10,
  ClientCertification = 11,
  ServerCertification = 12,
  ClientPrivateKey = 13,
  ServerPrivateKey = 14,
  WiFiConnectionStateReport = 15,
  Version = 16,
  WiFiList = 17,
  ReportError = 18,
  CustomData = 19,
}

/**
 * The values are single bits that are combined in `frameControl`. All five together make 31, the
 * highest value that the rules below accept.
 */
export enum BlufiFrameControl {
  FrameIsEncrypted = 0x01,
  FrameContainsAChecksum = 0x02,
  /** This bit is set in frames that come from the hub. */
  RepresentsTheDataDirection = 0x04,
  OtherPersonIsRequiredToReplyToAnACK = 0x08,
  ThereAreSubsequentDataFragments = 0x10,
}

export enum OpmodeOfWiFi {
  NULL = 0,
  STA = 1,
  SoftAP = 2,
  SoftAPAndSTA = 3,
}

export interface BlufiFrame {
  type: BlufiType;
  subtype: number;
  frameControl: number;
  sequenceNumber: number;
  /** In a fragment this counts the two bytes of `totalContentLength`, too. */
  dataLength: number;
  /** In a fragment this is the length of the content of this frame and of all that follow. */
  totalContentLength?: number;
  data: Uint8Array;
  checkSum?: number;
}

export const has = ({ frameControl }: Pick<BlufiFrame, "frameControl">, bit: BlufiFrameControl) =>
  (frameControl & bit) !== 0;

export const isFragment = (frame: Pick<BlufiFrame, "frameControl">) =>
  has(frame, BlufiFrameControl.ThereAreSubsequentDataFragments);

export const hasChecksum = (frame: Pick<BlufiFrame, "frameControl">) =>
  has(frame, BlufiFrameControl.FrameContainsAChecksum);

/**
 * Sequence numbers are one byte and wrap after 255: `following(254, 3)` is 1.
 */
export const following = (sequenceNumber: number, steps = 1) => (sequenceNumber + steps) % 256;

/**
 * An undefined value gives no bytes, so `encode` can spread a field that is absent. 0x1234 becomes
 * 0x34, 0x12. The second element is not masked, so the value must not exceed 0xffff.
 */
export const toLittleEndian = (value: number | undefined) =>
  value === undefined ? [] : [value & 0xff, value >> 8];

export const readLittleEndian = (bytes: Uint8Array, at: number) =>
  (bytes[at] ?? 0) | ((bytes[at + 1] ?? 0) << 8);

const upTo = (most: number, value: number | undefined) => value !== undefined && value >= 0 && value <= most;
/**
 * A field whose control bit is clear has to be undefined; a stray value breaks the rule just as a
 * missing one does.
 */
const optional = (isThere: boolean, value?: number) => (isThere ? upTo(0xffff, value) : value === undefined);

/**
 * The order matters, as the first broken rule names the field in the log. Numeric enums also have
 * their numbers as keys, which is why `in` can test whether a value is defined.
 */
const RULES: [field: string, holds: (frame: BlufiFrame) => boolean][] = [
  ["type", ({ type }) => type in BlufiType],
  [
    "subtype",
    ({ type, subtype }) => subtype in (type === BlufiType.Data ? BlufiDataSubType : BlufiControlSubType),
  ],
  ["frameControl", ({ frameControl }) => upTo(31, frameControl)],
  ["sequenceNumber", ({ sequenceNumber }) => upTo(255, sequenceNumber)],
  ["dataLength", ({ dataLength }) => upTo(255, dataLength)],
  ["totalContentLength", (frame) => optional(isFragment(frame), frame.totalContentLength)],
  ["dataLength", (frame) => !isFragment(frame) || frame.dataLength >= 2],
  ["data.length", (frame) => frame.data.length === frame.dataLength - (isFragment(frame) ? 2 : 0)],
  ["checkSum", (frame) => optional(hasChecksum(frame), frame.checkSum)],
];

function validateFrame(frame: BlufiFrame): boolean {
  const broken = RULES.find(([, holds]) => !holds(frame));
  const { type, subtype, frameControl, sequenceNumber, dataLength } = frame;
  if (broken)
    console.log(`invalid frame.${broken[0]}: `, type, subtype, frameControl, sequenceNumber, dataLength);
  return !broken;
}

function encode(frame: BlufiFrame): Uint8Array | undefined {
  if (!validateFrame(frame)) return undefined;
  // Data with subtype 19 gives the first byte 1 | 19 << 2 = 0x4d.
  const header = [
    frame.type | (frame.subtype << 2),
    frame.frameControl,
    frame.sequenceNumber,
    frame.dataLength,
  ];
  const total = toLittleEndian(frame.totalContentLength);
  return Uint8Array.of(...header, ...total, ...frame.data, ...toLittleEndian(frame.checkSum));
}

function decode(bytes: Uint8Array): BlufiFrame | undefined {
  // Missing header bytes count as 0. Input of fewer than four bytes then fails the length test
  // below, because `end` is at least 4.
  const [kind = 0, frameControl = 0, sequenceNumber = 0, dataLength = 0] = bytes;
  const header = { type: kind & 0b11, subtype: kind >> 2, frameControl, sequenceNumber, dataLength };
  const end = 4 + dataLength;
  if (bytes.length !== end + (hasChecksum(header) ? 2 : 0)) return undefined;
  // In a fragment `dataLength` includes the two length bytes: with 5, `end` is 9 and the content
  // is the three bytes from 6 to 8. A fragment with a `dataLength` below 2 is turned down by the
  // rules afterwards.
  const frame = {
    ...header,
    totalContentLength: isFragment(header) ? readLittleEndian(bytes, 4) : undefined,
    data: bytes.slice(isFragment(header) ? 6 : 4, end),
    checkSum: hasChecksum(header) ? readLittleEndian(bytes, end) : undefined,
  };
  return validateFrame(frame) ? frame : undefined;
}

/** Both functions return undefined for an invalid frame. */
export const BlufiFrame = { encode, decode };
