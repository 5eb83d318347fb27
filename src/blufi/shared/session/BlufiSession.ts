import { encode } from "@msgpack/msgpack";
import { hexToBytes, utf8ToBytes } from "@noble/hashes/utils.js";

import { MyError } from "@/api/errors";
import {
  createDiffieHellmanKeyPair,
  generateSecretKey,
  GENERATOR,
  PRIME,
  toBytes,
} from "@/blufi/shared/frames/crypto";
import { BlufiFrameDataDecoder, type BlufiFrameDataDecoderUpdateResult } from "@/blufi/shared/frames/decoder";
import { BlufiFrameDataEncoder } from "@/blufi/shared/frames/encoder";
import {
  BlufiControlSubType as Control,
  BlufiDataSubType as Data,
  BlufiFrame,
  BlufiFrameControl as Bit,
  BlufiType,
  following,
  has,
  OpmodeOfWiFi,
} from "@/blufi/shared/frames/frame";
import { type FragmentForm, unseal } from "@/blufi/shared/frames/sealing";
import { random } from "@/platform/random";

import type { SerialQueueWriter } from "./SerialQueueWriter";

/** The hub downloads its new firmware from here; the field names are the cloud's. */
export interface FirmwareSource {
  host: string;
  ssl: boolean;
  path: string;
  checksum: string;
  checksum_alg: string;
}

const PLAIN = 0;
const SEALED = Bit.FrameContainsAChecksum | Bit.FrameIsEncrypted;
/** Hubs in the field expect custom commands in the clear. */
const CUSTOM_COMMANDS = PLAIN;
/** The hub is to send its Data frames with checksum and encrypted, its Control frames with neither. */
const SECURITY_MODE = 0x03;

const toBigEndian = (value: number) => [value >> 8, value & 0xff];

function refuse(reason: string): undefined {
  console.log(reason);
}

/** A session is the application's end of a connection. A message counts as sent once the writer has it. */
export class BlufiSession {
  private appSequenceNumber = 0;
  private esp32SequenceNumber = 0;
  /** The hub continues at this sequence number if the last refused frame was its own and one before it got lost. */
  private afterGap?: number;
  private readonly awaitedAcks = new Map<number, { type: BlufiType; subType: number }>();
  private readonly frameDataDecoder = new BlufiFrameDataDecoder();
  private form: FragmentForm = "contentOnly";
  private privateKey?: bigint;
  private secretKey?: Uint8Array;

  constructor(
    private readonly writer: Pick<SerialQueueWriter, "addFrames">,
    private readonly mtu: number,
  ) {}

  /** Takes the bytes of one notification, and returns undefined for a frame that it refuses. */
  update(bytes: Uint8Array): BlufiFrameDataDecoderUpdateResult | undefined {
    const received = BlufiFrame.decode(bytes);
    if (!received) return refuse("invalid buffer");
    const unsealed = unseal(received, this.form, this.secretKey);
    if (!unsealed) return undefined;
    if (!has(received, Bit.RepresentsTheDataDirection)) return refuse("data direction is invalid");
    if (!this.takeTurn(received.sequenceNumber)) {
      return refuse(
        `sequenceNumber invalid. expect: ${this.esp32SequenceNumber}. actual: ${received.sequenceNumber}`,
      );
    }
    this.form = unsealed.form;
    return this.frameDataDecoder.update(unsealed.frame);
  }

  decode() {
    return this.frameDataDecoder.decode();
  }

  /** Tells once which kind of frame the hub has acknowledged. */
  checkAck({ requestSequence }: { requestSequence: number }) {
    const awaited = this.awaitedAcks.get(requestSequence);
    this.awaitedAcks.delete(requestSequence);
    return awaited;
  }

  setEsp32PublicKey(key: Uint8Array) {
    if (this.privateKey === undefined) throw new MyError("hexPrivateKey not set");
    this.secretKey = generateSecretKey(this.privateKey, key);
  }

  postSendTheNegotiationData() {
    const { privateKey, publicKey } = createDiffieHellmanKeyPair();
    this.privateKey = privateKey;
    const numbers = [toBytes(PRIME), toBytes(GENERATOR), publicKey];
    const body = numbers.flatMap((bytes) => [...toBigEndian(bytes.length), ...bytes]);
    this.send(
      BlufiType.Data,
      Data.SendTheNegotiationData,
      PLAIN,
      Uint8Array.of(0, ...toBigEndian(body.length)),
    );
    this.send(BlufiType.Data, Data.SendTheNegotiationData, PLAIN, Uint8Array.of(1, ...body));
  }

  postSetESP32ToTheSecurityMode() {
    const mode = Uint8Array.of(SECURITY_MODE);
    this.send(BlufiType.Control, Control.SetESP32ToTheSecurityMode, Bit.FrameContainsAChecksum, mode);
  }

  postSetTheOpmodeOfWiFi() {
    const options = Bit.FrameContainsAChecksum | Bit.OtherPersonIsRequiredToReplyToAnACK;
    this.send(BlufiType.Control, Control.SetTheOpmodeOfWiFi, options, Uint8Array.of(OpmodeOfWiFi.STA));
  }

  postConnectESP32ToTheAP() {
    this.send(BlufiType.Control, Control.ConnectESP32ToTheAP, PLAIN);
  }

  postGetTheWiFiList() {
    this.send(BlufiType.Control, Control.GetTheWiFiList, PLAIN);
  }

  postSendTheSSIDForSTAmode(ssid: string) {
    this.send(BlufiType.Data, Data.SendTheSSIDForSTAmode, SEALED, utf8ToBytes(ssid));
  }

  postSendThePasswordForSTAMode(password = "") {
    this.send(BlufiType.Data, Data.SendThePasswordForSTAMode, SEALED, utf8ToBytes(password));
  }

  postBLEAuthToken(token: string) {
    this.command("auth", token);
  }

  postDeviceCode(code: string) {
    this.command("device_code", code);
  }

  postScanSmartmeter(username: string, password: string, trackingId: string) {
    this.command("scan_smartmeter", { username, password, tracking_id: trackingId });
  }

  postStatus() {
    this.command("status");
  }

  postFota({ host, ssl, path, checksum, checksum_alg }: FirmwareSource) {
    this.command("fota", { host, ssl, path, checksum, checksum_alg });
  }

  /** A frame out of turn is refused; if the next one follows it, a frame was lost and the count catches up. */
  private takeTurn(number: number): boolean {
    const isExpected = number === this.esp32SequenceNumber;
    const isAhead = (number - this.esp32SequenceNumber + 256) % 256 < 128;
    if (!isExpected && number !== this.afterGap) {
      if (isAhead) this.afterGap = following(number);
      return false;
    }
    if (!isExpected) this.frameDataDecoder.empty();
    this.esp32SequenceNumber = following(number);
    this.afterGap = undefined;
    return true;
  }

  private command(cmd: string, payload?: unknown) {
    const id = hexToBytes(random.uuid().replaceAll("-", ""));
    const content = encode({ id, cmd, payload }, { ignoreUndefined: true });
    this.send(BlufiType.Data, Data.CustomData, CUSTOM_COMMANDS, content);
  }

  private send(type: BlufiType, subtype: number, options: number, content: Uint8Array = new Uint8Array()) {
    const line = {
      firstSequenceNumber: this.appSequenceNumber,
      mtu: this.mtu,
      key: this.secretKey,
      form: this.form,
    };
    const frames = BlufiFrameDataEncoder.encode({ type, subtype, options, content }, line);
    this.appSequenceNumber = following(this.appSequenceNumber, frames.length);
    for (const frame of frames) {
      if (has(frame, Bit.OtherPersonIsRequiredToReplyToAnACK))
        this.awaitedAcks.set(frame.sequenceNumber, { type, subType: subtype });
    }
    this.writer.addFrames(frames);
  }
}
