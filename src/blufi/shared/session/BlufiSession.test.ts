/*
 * Drives a BlufiSession with frames in hexadecimal and checks what it returns, decodes and writes.
 * The first group replays exchanges from the simulator, with the random draws pinned so that keys
 * and command ids come out the same on each run. The second group feeds in malformed, misplaced
 * and random frames, and checks that the session can carry on afterwards. Sessions are built by
 * `open`, whose `hear` passes frames in and whose `written` collects the frames sent out.
 */
import { encode } from "@msgpack/msgpack";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";

import { BlufiFrameDataDecoderUpdateResult as Result } from "@/blufi/shared/frames/decoder";
import { BlufiFrame } from "@/blufi/shared/frames/frame";
import type { HubMessage } from "@/blufi/shared/frames/messages";
import { random } from "@/platform/random";

import { bytes, contentOf, exchanges, hex, refusals } from "../../../../simulator/hub/blufi/exchanges";
import { BlufiSession } from "./BlufiSession";

/**
 * `inner` overwrites private fields of the session, such as the key or the sequence numbers, so
 * that a case can begin in the middle of a conversation.
 */
function open(mtu: number, inner: object = {}) {
  const written: string[] = [];
  const addFrames = (frames: BlufiFrame[]) =>
    written.push(...frames.map((frame) => hex(BlufiFrame.encode(frame)!)));
  const session: BlufiSession = Object.assign(new BlufiSession({ addFrames }, mtu), inner);
  // All the frames are fed in order, but only the result for the last one is returned.
  const hear = (...frames: string[]) => frames.map((frame) => session.update(bytes(frame))).at(-1);
  return { session, written, hear };
}

beforeEach(() => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  vi.spyOn(console, "debug").mockImplementation(() => {});
});
// This also takes back the spies that `replay` puts on `random`.
afterEach(() => vi.restoreAllMocks());

describe("against the chip maker's bytes", () => {
  // A name without an entry calls nothing, so its frames must be left over from an earlier call:
  // `postSendTheNegotiationData`, for one, sends two messages at once.
  const SAYS: Record<string, (session: BlufiSession, text: string) => void> = {
    "key length": (session) => session.postSendTheNegotiationData(),
    "security mode": (session) => session.postSetESP32ToTheSecurityMode(),
    "station mode": (session) => session.postSetTheOpmodeOfWiFi(),
    "custom status request": (session) => session.postStatus(),
    "get wifi list": (session) => session.postGetTheWiFiList(),
    ssid: (session, text) => session.postSendTheSSIDForSTAmode(text),
    password: (session, text) => session.postSendThePasswordForSTAMode(text),
    connect: (session) => session.postConnectESP32ToTheAP(),
  };

  function replay(index: number) {
    const exchange = exchanges[index]!;
    // A draw above the prime is not used.
    vi.spyOn(random, "bytes")
      .mockReturnValueOnce(new Uint8Array(128).fill(0xff))
      .mockReturnValue(bytes(exchange.phone_private_key ?? ""));
    // The uuid becomes the id inside each custom command, so it has to be fixed for the frames to
    // be comparable.
    vi.spyOn(random, "uuid").mockReturnValue("26e7da6f-5d58-47f0-a7a0-d18f0965d342");
    // Without a private key the exchange starts after the negotiation, so the session is handed
    // the key, the fragment form and both counters.
    const halfWay = !exchange.phone_private_key && {
      secretKey: bytes(exchange.aes_key),
      form: "published",
      appSequenceNumber: exchange.phone_first_sequence,
      esp32SequenceNumber: exchange.hub_first_sequence,
    };
    const { session, written, hear } = open(exchange.phone_frame_limit, halfWay || {});
    const heard: HubMessage[] = [];
    for (const message of exchange.messages) {
      if (message.from === "phone") {
        SAYS[message.what]?.(session, contentOf(message).toString());
        // Takes out only as many frames as this message has, and leaves the others for the
        // messages that follow.
        expect(written.splice(0, message.frames.length), message.what).toEqual(message.frames);
        continue;
      }
      expect(hear(...message.frames), message.what).toBe(Result.ReadyToDecode);
      const decoded = session.decode()!;
      // The secret key must be in place before the next message, since encrypted frames can be
      // neither read nor sent without it.
      if (decoded.type === "SendTheNegotiationData") session.setEsp32PublicKey(decoded.esp32PublicKey);
      heard.push(decoded);
    }
    return { session, heard };
  }

  it("holds a whole conversation in large frames", () => {
    const { session, heard } = replay(0);
    const [, ack, status, networks, report] = heard;
    expect(ack).toEqual({ type: "AckData", requestSequence: 5 });
    // The first call removes the entry, so the second finds nothing. Type 0 with subtype 2 is the
    // Control frame that sets the operating mode.
    expect([session.checkAck({ requestSequence: 5 }), session.checkAck({ requestSequence: 5 })]).toEqual([
      { type: 0, subType: 2 },
      undefined,
    ]);
    expect(status).toMatchObject({ response: { result: { running: "factory", version: "hub/1.4.2" } } });
    // The nameless network stays because it isn't the first entry; only a leading one is dropped.
    expect(networks?.type === "WiFiListData" && networks.list.slice(0, 4)).toEqual([
      { ssid: "Maple House", rssi: -38 },
      { ssid: "会議室-2G", rssi: -52 },
      { ssid: "", rssi: -60 },
      { ssid: "a-network-name-of-32-bytes-total", rssi: -74 },
    ]);
    expect(report).toMatchObject({
      opmodeOfWifi: 1,
      info: [{ subtype: 1 }, { subtype: 2, value: "Maple House" }],
    });
  });

  // `toBytes` drops a leading zero byte, so a key can have 127 bytes, and its announced length has
  // to follow.
  it("takes up the published form of fragments once the hub has shown it, with keys of 127 bytes", () => {
    expect(replay(1).heard.at(-1)).toMatchObject({ list: [{ ssid: "Maple House" }, { ssid: "会議室-2G" }] });
  });

  it("counts across the wrap", () => {
    // `toEqual` ignores properties that are undefined, so the absent `error` needs no mention.
    expect(replay(2).heard).toEqual([{ type: "device_code", response: { result: "ok" } }]);
  });

  it("leaves a fragment's length bytes open for every other hub, and reads such fragments", () => {
    const { aes_key, phone_frames } = refusals[0]!;
    // The same frames are first heard and then sent, so both counters start at 9. No form is
    // given, which leaves the session at "contentOnly".
    const { session, written, hear } = open(20, {
      secretKey: bytes(aes_key),
      appSequenceNumber: 9,
      esp32SequenceNumber: 9,
    });
    const fromHub = phone_frames.map((frame) =>
      hex(bytes(frame).map((byte, at) => (at === 1 ? byte | 4 : byte))),
    );
    hear(...fromHub);
    const { password } = session.decode() as { password: string };
    // With an mtu of 20 a frame has room for 20 - 8 = 12 bytes of content, so these 19 characters
    // take two frames.
    expect(password).toMatch(/^[ -~]{12} of thi$/);
    session.postSendThePasswordForSTAMode(password);
    expect(written).toEqual(phone_frames);
  });
});

describe("bad input", () => {
  const frame = (kind: number, control: number, number: number, ...data: number[]) =>
    hex(Uint8Array.of(kind, control, number, data.length, ...data));
  // Control byte 4 marks the hub's direction, and the content 7 is the `requestSequence` expected
  // below.
  const ack = (number: number) => frame(0, 4, number % 256, 7);
  // 0x45 is Data with subtype 17, the WiFi list, and 0x14 combines the fragment and direction
  // bits. The content is the last three bytes; `total` is announced ahead of it.
  const fragment = (number: number, total: number) => frame(0x45, 0x14, number, total, 0, 2, 0xd0, 65);

  // The last column is the number with which the hub gets through again. Frames refused before or
  // at the turn check leave the count alone, while those that fail in the decoder have used up
  // their numbers. Where 1 is due and 2 arrives, the 3 after it shows that 1 was lost, so 3 is
  // accepted.
  it.each<[string, string[], Result | undefined, number]>([
    ["nothing", [""], undefined, 0],
    ["a byte too many", [`${ack(0)}00`], undefined, 0],
    ["an unknown type", [frame(2, 4, 0)], undefined, 0],
    ["an unknown subtype", [frame(10 << 2, 4, 0)], undefined, 0],
    ["a fragment without its length", [frame(0x45, 0x14, 0, 9)], undefined, 0],
    ["the phone's own direction", [frame(0, 0, 0, 7)], undefined, 0],
    ["a cipher before the key", [frame(0x45, 5, 0, 1)], undefined, 0],
    ["a frame ahead of its turn", [ack(1)], undefined, 0],
    ["a repeated frame", [ack(0), ack(0)], undefined, 1],
    ["a frame after a lost one", [fragment(0, 9), ack(2)], undefined, 3],
    ["another type within a message", [fragment(0, 9), ack(1)], Result.TypeMismatch, 2],
    ["another subtype within a message", [fragment(0, 9), frame(0x4d, 4, 1)], Result.SubtypeMismatch, 2],
    ["lengths that do not add up", [fragment(0, 9), frame(0x45, 4, 1, 1, 1)], Result.InvalidContentLength, 2],
    ["a fragment that leaves no rest", [fragment(0, 3), frame(0x45, 4, 1)], Result.InvalidContentLength, 2],
  ])("refuses %s, and reads the hub's next message", (_, frames, result, next) => {
    const { session, hear } = open(128);
    expect(hear(...frames)).toBe(result);
    // The acknowledgement can be decoded only if nothing of the refused message is still held.
    expect([hear(ack(next)), session.decode()]).toEqual([
      Result.ReadyToDecode,
      { type: "AckData", requestSequence: 7 },
    ]);
  });

  // The columns are a name, the first byte of the frame, its content and the expected message.
  // 0x3d is the connection report, 0x45 the network list and 0x4d custom data.
  it.each<[string, number, number[], object | undefined]>([
    ["an acknowledgement of two bytes", 0, [1, 2], undefined],
    ["the hub's error report", 0x49, [1], undefined],
    ["a list with an entry of no length", 0x45, [2, 0xd0, 65, 0], undefined],
    [
      "a list that leads with a nameless entry",
      0x45,
      [1, 0, 9, 0xd0, 0xff],
      { list: [{ ssid: "\ufffd", rssi: -48 }] },
    ],
    ["a report with a short address", 0x3d, [1, 0, 0, 1, 5, 1, 2, 3, 4, 5], undefined],
    ["a report with an unknown tag", 0x3d, [1, 0, 0, 20, 2, 9, 9, 2, 1, 65], { info: [{ value: "A" }] }],
    ["a reply to a command that has none", 0x4d, [...encode({ cmd: "fota" })], undefined],
    ["custom data that is no MessagePack", 0x4d, [0xc1], { type: "unreadable" }],
    [
      "a bare status",
      0x4d,
      [...encode({ cmd: "status", result: {} })],
      { response: { result: { fota: { error: 0 } } } },
    ],
  ])("decodes %s", (_, kind, content, message) => {
    const { session, hear } = open(128);
    hear(frame(kind, 4, 0, ...content));
    // The wrapping object lets `toMatchObject` compare a message that is undefined, too.
    expect({ message: session.decode() }).toMatchObject({ message });
    expect(hear(ack(1))).toBe(Result.ReadyToDecode);
  });

  it("outlives a thousand random frames", () => {
    const { session, hear } = open(128, { secretKey: new Uint8Array(16) });
    let seed = 1;
    // The fixed seed yields the same thousand frames on every run, so a failure can be repeated.
    const draw = (below: number) => (seed = (seed * 48271) % 2147483647) % below;
    let number = 0;
    for (; number < 1000; number += 1) {
      const data = Array.from({ length: draw(12) }, () => draw(256));
      const control = draw(32);
      const whole =
        frame([0, 1, 0x3d, 0x45, 0x4d, draw(256)][draw(6)]!, control, number % 256, ...data) +
        (control & 2 ? "0000" : "");
      // About one frame in ten is cut short, at an even number of digits so that whole bytes
      // remain.
      hear(draw(10) ? whole : whole.slice(0, 2 * draw(whole.length / 2)));
      session.decode();
    }
    // The first acknowledgement may be refused as out of turn, or fail against a fragment that is
    // still held. The second follows it directly and is read in either case.
    expect(hear(ack(number), ack(number + 1))).toBe(Result.ReadyToDecode);
  });

  it("sends no secret before there is a key, and loses no number by that", () => {
    const { session, written } = open(128);
    // Sealing throws before `send` advances the counter, so the next message still goes out with
    // number 0.
    expect(() => session.postSendThePasswordForSTAMode("secret")).toThrow(
      "hexSecretKey is nesesarry but not set",
    );
    session.postGetTheWiFiList();
    // 0x24 is 9 << 2, a Control frame that asks for the WiFi list; control bits, number and length
    // are all 0.
    expect(written).toEqual(["24000000"]);
  });
});
