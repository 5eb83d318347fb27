import { createCipheriv, createDecipheriv, createHash, randomBytes } from "node:crypto";

// This is the hub's side of BluFi. It shares no code with the application, so they can't share a mistake.

/** In the published form, checksum and cipher cover a fragment's two length bytes. Hubs in the field omit them. */
export type Fragments = "published" | "field";

/** A frame's first byte holds its type in the two low bits, and its subtype above them. */
export const Kind = {
  ack: 0x00,
  negotiation: 0x01,
  securityMode: 0x04,
  ssid: 0x09,
  connect: 0x0c,
  password: 0x0d,
  getWifiList: 0x24,
  wifiList: 0x45,
  error: 0x49,
  custom: 0x4d,
} as const;

const ENCRYPTED = 0x01;
const CHECKSUM = 0x02;
const FROM_HUB = 0x04;
const WANTS_ACK = 0x08;
const FRAGMENT = 0x10;

const Fault = { sequence: 0, checksum: 1, decryption: 2, format: 9 } as const;

function checksum(sequence: number, data: Buffer): Buffer {
  let crc = 0xffff;
  for (const byte of [sequence, data.length, ...data]) {
    crc ^= byte << 8;
    for (let bit = 0; bit < 8; bit += 1) crc = (crc & 0x8000 ? (crc << 1) ^ 0x1021 : crc << 1) & 0xffff;
  }
  return littleEndian(crc ^ 0xffff);
}

const littleEndian = (value: number) => Buffer.from([value & 0xff, value >> 8]);
const toNumber = (bytes: Buffer) => BigInt(`0x0${bytes.toString("hex")}`);
const toPadded = (value: bigint) => Buffer.from(value.toString(16).padStart(256, "0"), "hex");

function modularPower(base: bigint, exponent: bigint, modulus: bigint): bigint {
  let result = 1n;
  for (let square = base, rest = exponent; rest > 0n; square = square ** 2n % modulus, rest >>= 1n)
    if (rest & 1n) result = (result * square) % modulus;
  return result;
}

/** Each number is preceded by its length in two bytes. */
function readNumbers(bytes: Buffer): bigint[] {
  if (bytes.length < 2) return [];
  const end = 2 + bytes.readUInt16BE();
  return [toNumber(bytes.subarray(2, end)), ...readNumbers(bytes.subarray(end))];
}

interface Options {
  fragments: Fragments;
  notify: (frame: Buffer) => void;
  /** This is called with each whole message that is not about keys and security. */
  onMessage: (kind: number, content: Buffer) => void;
  privateKey?: Buffer;
}

/** An instance serves one connection. Its members are public, so that a test can start in mid-session. */
export class BlufiEnd {
  received = 0;
  sent = 0;
  /** Bit 0 asks for checksums on data frames, bit 1 for their encryption. */
  securityMode = 0;
  key?: Buffer;
  /** A hub starts with the smallest frames that Bluetooth allows, until the phone writes a larger one. */
  frameLimit = 20;
  readonly #options: Options;
  #pieces: Buffer[] = [];

  constructor(options: Options) {
    this.#options = options;
  }

  receive(frame: Buffer) {
    const [kind = 0, control = 0, sequence = 0, length = 0] = frame;
    if (frame.length !== 4 + length + (control & CHECKSUM ? 2 : 0)) return this.#complain(Fault.format);
    if (sequence !== this.received) return this.#complain(Fault.sequence);
    this.received = (this.received + 1) % 256;
    if (frame.length > this.frameLimit) this.frameLimit = 125;

    const open = this.#openBytes(control);
    let data = frame.subarray(4 + open, 4 + length);
    if (control & ENCRYPTED) {
      if (!this.key) return this.#complain(Fault.decryption);
      data = createDecipheriv("aes-128-cfb", this.key, this.#iv(sequence)).update(data);
    }
    if (control & CHECKSUM && !checksum(sequence, data).equals(frame.subarray(-2)))
      return this.#complain(Fault.checksum);
    if (control & WANTS_ACK) this.send(Kind.ack, Buffer.from([sequence]));

    this.#pieces.push(control & FRAGMENT ? data.subarray(2 - open) : data);
    if (!(control & FRAGMENT)) this.#take(kind, Buffer.concat(this.#pieces.splice(0)));
  }

  send(kind: number, content: Buffer) {
    const isGuarded = (kind & 3) === 1 && kind !== Kind.negotiation && kind !== Kind.error;
    const mode = isGuarded ? this.securityMode : 0;
    const control = FROM_HUB | (mode & 1 ? CHECKSUM : 0) | (mode & 2 ? ENCRYPTED : 0);
    const room = this.frameLimit - 8;
    let rest = content;
    for (; rest.length > room; rest = rest.subarray(room))
      this.#sendFrame(
        kind,
        control | FRAGMENT,
        Buffer.concat([littleEndian(rest.length), rest.subarray(0, room)]),
      );
    this.#sendFrame(kind, control, rest);
  }

  /** This many bytes at the start of a frame's data stay outside checksum and cipher. */
  #openBytes = (control: number) => (control & FRAGMENT && this.#options.fragments === "field" ? 2 : 0);

  #iv = (sequence: number) => Buffer.alloc(16).fill(sequence, 0, 1);

  #complain(fault: number) {
    this.send(Kind.error, Buffer.from([fault]));
  }

  #sendFrame(kind: number, control: number, data: Buffer) {
    const sequence = this.sent;
    this.sent = (this.sent + 1) % 256;
    const open = this.#openBytes(control);
    const guarded = data.subarray(open);
    const cipher =
      control & ENCRYPTED && this.key
        ? createCipheriv("aes-128-cfb", this.key, this.#iv(sequence))
        : undefined;
    this.#options.notify(
      Buffer.concat([
        Buffer.from([kind, control, sequence, data.length]),
        data.subarray(0, open),
        cipher?.update(guarded) ?? guarded,
        control & CHECKSUM ? checksum(sequence, guarded) : Buffer.alloc(0),
      ]),
    );
  }

  #take(kind: number, content: Buffer) {
    if (kind === Kind.securityMode) this.securityMode = content[0] ?? 0;
    else if (kind !== Kind.negotiation) this.#options.onMessage(kind, content);
    // The negotiation's first message only announces the length of its second.
    else if (content[0] === 1) this.#agree(readNumbers(content.subarray(1)));
  }

  #agree([prime, generator, phoneKey]: bigint[]) {
    if (!prime || !generator || !phoneKey) return this.#complain(Fault.format);
    const own = toNumber(this.#options.privateKey ?? randomBytes(127));
    const secret = toPadded(modularPower(phoneKey, own, prime));
    this.key = createHash("md5")
      .update(secret.subarray(secret.findIndex(Boolean)))
      .digest();
    this.send(Kind.negotiation, toPadded(modularPower(generator, own, prime)));
  }
}
