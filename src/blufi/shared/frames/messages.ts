/*
 * Turns the joined content of a message into a typed HubMessage. `decodeData` picks a reader by
 * type and subtype; the binary kinds are taken apart byte by byte, while custom data is decoded as
 * MessagePack. Readers return undefined for content that they cannot use, but custom data that
 * fails to decode becomes a message of its own, so that a caller can tell the two apart. The
 * content must already be decrypted and joined, without the length bytes of its fragments.
 */
import { decode } from "@msgpack/msgpack";

import { isObject, type JsonObject, toNumber, toText } from "@/model/json";
import type { BlufiDeviceStatus } from "@/store/slices/blufi";

import { BlufiControlSubType as Control, BlufiDataSubType as Data, BlufiType } from "./frame";

interface StateEntry {
  subtype: Data;
  length: number;
  value: number[] | string | number;
}

export type HubMessage =
  | { type: "AckData"; requestSequence: number }
  | { type: "SetTheOpmodeOfWiFiData"; opmodeOfWifi: number }
  | { type: "SendTheNegotiationData"; esp32PublicKey: Uint8Array }
  | { type: "SendTheSSIDForSTAmodeData"; ssid: string }
  | { type: "SendThePasswordForSTAModeData"; password: string }
  | {
      type: "WiFiConnectionStateReportData";
      opmodeOfWifi: number;
      connectionStateOfTheSTA: number;
      connectionStateOfTheSoftAP: number;
      info: StateEntry[];
    }
  | { type: "WiFiListData"; list: { ssid: string; rssi: number }[] }
  | { type: "device_code"; response: { result?: string; error?: number } }
  | { type: "status"; response: { result?: BlufiDeviceStatus } }
  /** This stands for custom data that is not valid MessagePack. */
  | { type: "unreadable" };

type Reader = (content: Uint8Array) => HubMessage | undefined;

/**
 * Malformed UTF-8 does not throw here; it turns into U+FFFD characters.
 */
const toUtf8 = (bytes: Uint8Array) => new TextDecoder().decode(bytes);

function invalidLength(length: number): undefined {
  console.log("invalid length: ", length);
}

/**
 * Tag 1 is an address of exactly six bytes, tags 2 to 5 are text that must not be empty, and the
 * remaining tags that the caller lets through, 6 to 8, are one-byte numbers. The address has to be
 * tested first, because the comparison for text would include it.
 */
function readStateValue(tag: Data, length: number, bytes: Uint8Array): StateEntry["value"] | undefined {
  if (tag === Data.SendTheBSSIDForSTAMode) return length === 6 && bytes.length === 6 ? [...bytes] : undefined;
  if (tag <= Data.SendThePasswordForSoftAPmode) return length > 0 ? toUtf8(bytes) : undefined;
  return length === 1 ? bytes[0] : undefined;
}

const decodeWiFiConnectionStateReportData: Reader = (content) => {
  const [opmodeOfWifi = 0, connectionStateOfTheSTA = 0, connectionStateOfTheSoftAP] = content;
  // If the third byte is there, so are the first two; their defaults only satisfy the type
  // checker.
  if (connectionStateOfTheSoftAP === undefined) return undefined;
  const info: StateEntry[] = [];
  // An entry is a tag, a length and a value, so the bytes 2, 1, 65 give the SSID "A" and the loop
  // moves on by three.
  for (let rest = content.subarray(3); rest.length > 0;) {
    const [tag = 0, length] = rest;
    if (length === undefined) return undefined;
    const subtype: Data = tag;
    // Other tags are stepped over by their length, so an unknown entry does not spoil the report.
    // A known tag with a bad value does refuse the whole report.
    if (subtype >= Data.SendTheBSSIDForSTAMode && subtype <= Data.SetTheChannelAmountForSoftAPMode) {
      const value = readStateValue(subtype, length, rest.subarray(2, 2 + length));
      if (value === undefined) return invalidLength(length);
      info.push({ subtype, length, value });
    }
    rest = rest.subarray(2 + length);
  }
  const states = { opmodeOfWifi, connectionStateOfTheSTA, connectionStateOfTheSoftAP };
  return { type: "WiFiConnectionStateReportData", ...states, info };
};

const decodeWiFiListData: Reader = (content) => {
  const list: { ssid: string; rssi: number }[] = [];
  // The length of an entry counts the strength byte and the name, but not itself: 2, 0xd0, 65 is
  // the network "A" at -48. A length of 0 would leave no room for the strength, so the whole list
  // is refused.
  for (let rest = content; rest.length > 0;) {
    const [length = 0, strength] = rest;
    if (length === 0) return invalidLength(length);
    if (strength === undefined) return undefined;
    const ssid = toUtf8(rest.subarray(2, 1 + length));
    // The first entry of a name wins, even if a later one is stronger. The two shifts extend the
    // sign of the byte, which turns 0xd0 into -48.
    if (!list.some((listed) => listed.ssid === ssid)) list.push({ ssid, rssi: (strength << 24) >> 24 });
    rest = rest.subarray(1 + length);
  }
  // The first entry is preselected, so it is dropped if it has no name (a placeholder or a hidden network).
  return { type: "WiFiListData", list: list[0]?.ssid === "" ? list.slice(1) : list };
};

/** What a hub leaves out of its status counts as zero or as empty. */
function toStatus(result: JsonObject): BlufiDeviceStatus {
  const fota = isObject(result.fota) ? result.fota : {};
  const address: unknown = result.address;
  const number = (value: unknown) => toNumber(value) ?? 0;
  const text = (value: unknown) => toText(value) ?? "";
  return {
    network: number(result.network),
    fota: { status: number(fota.status), error: number(fota.error), progress: number(fota.progress) },
    running: text(result.running),
    version: text(result.version),
    model: text(result.model),
    sn: text(result.sn),
    address: address instanceof Uint8Array ? address : undefined,
  };
}

const decodeCustomData: Reader = (content) => {
  let reply: unknown;
  try {
    reply = decode(content);
  } catch {
    return { type: "unreadable" };
  }
  if (!isObject(reply)) return undefined;
  const { cmd, result, error } = reply;
  // The comparison narrows `cmd` to a literal, which lets it serve as the `type` of the message.
  if (cmd === "device_code")
    return { type: cmd, response: { result: toText(result), error: toNumber(error) } };
  if (cmd === "status")
    return { type: cmd, response: { result: isObject(result) ? toStatus(result) : undefined } };
  return undefined;
};

/**
 * Wraps a reader for content of exactly one byte; empty or longer content gives undefined.
 */
const oneByte =
  (read: (byte: number) => HubMessage): Reader =>
  (content) =>
    content.length === 1 ? read(content[0]!) : undefined;

/**
 * Every BlufiType needs an entry here, but a subtype may be absent and is then not read. A new
 * kind of message takes a reader here and a member in HubMessage.
 */
const READERS: Record<BlufiType, Record<number, Reader>> = {
  [BlufiType.Control]: {
    [Control.Ack]: oneByte((requestSequence) => ({ type: "AckData", requestSequence })),
    [Control.SetTheOpmodeOfWiFi]: oneByte((opmodeOfWifi) => ({
      type: "SetTheOpmodeOfWiFiData",
      opmodeOfWifi,
    })),
  },
  [BlufiType.Data]: {
    [Data.SendTheNegotiationData]: (esp32PublicKey) => ({ type: "SendTheNegotiationData", esp32PublicKey }),
    [Data.SendTheSSIDForSTAmode]: (content) => ({ type: "SendTheSSIDForSTAmodeData", ssid: toUtf8(content) }),
    [Data.SendThePasswordForSTAMode]: (content) => ({
      type: "SendThePasswordForSTAModeData",
      password: toUtf8(content),
    }),
    [Data.WiFiConnectionStateReport]: decodeWiFiConnectionStateReportData,
    [Data.WiFiList]: decodeWiFiListData,
    [Data.CustomData]: decodeCustomData,
  },
};

/** The result is undefined for a kind that the application doesn't read, and for malformed content. */
export function decodeData(type: BlufiType, subtype: number, content: Uint8Array): HubMessage | undefined {
  console.debug("decodeData: ", type, subtype);
  // `type` must be a defined BlufiType, which frame validation has checked by now; only the
  // subtype may be without a reader.
  return READERS[type][subtype]?.(content);
}
