import { crc32, deflateSync } from "node:zlib";

import { encode } from "uqr";

import { type Sesame, SESAMES, uuidBytes } from "../world/registration";

/** The SESAME app shares a key as this text. The key's bytes are the product type, the secrets and the UUID. */
function keyText(sesame: Sesame, { level = 0, length = sesame.keyLength } = {}): string {
  const secrets = Array.from({ length: sesame.keyLength - 17 }, (_, index) => (index * 37 + 251) % 256);
  const bytes = Buffer.concat([Buffer.from([sesame.productType, ...secrets]), uuidBytes(sesame)]);
  const sk = bytes.subarray(0, length).toString("base64");
  return new URLSearchParams({ t: "sk", sk, l: String(level), n: sesame.name }).toString();
}

/** Each picture shows these codes side by side. */
const PICTURES = new Map([
  ["sesame5", [keyText(SESAMES.lock)]],
  ["sesame-bot", [keyText(SESAMES.bot, { level: 1 })]],
  ["guest-key", [keyText(SESAMES.lock, { level: 2 })]],
  ["cut-key", [keyText(SESAMES.lock, { length: 30 })]],
  ["broken-key", ["t=sk&l=0&n=Gate&sk=not*base64"]],
  ["foreign-code", ["https://tavelo.example/"]],
  ["two-codes", [keyText(SESAMES.lock), keyText(SESAMES.bot)]],
  ["no-code", []],
]);

const HEIGHT = 400;
const MODULE = 5;

/** Each line of a PNG has one leading byte and then one byte for each pixel. */
function draw(texts: string[]) {
  const width = HEIGHT * Math.max(texts.length, 1);
  const lines = Array.from({ length: HEIGHT }, () => Buffer.alloc(1 + width, 255).fill(0, 0, 1));
  for (const [place, text] of texts.entries()) {
    const { size, data } = encode(text);
    const margin = Math.floor((HEIGHT - size * MODULE) / 2);
    for (let y = 0; y < size * MODULE; y += 1) {
      for (const [column, isDark] of (data[Math.floor(y / MODULE)] ?? []).entries()) {
        const x = 1 + place * HEIGHT + margin + column * MODULE;
        if (isDark) lines[margin + y]?.fill(0, x, x + MODULE);
      }
    }
  }
  return { width, pixels: Buffer.concat(lines) };
}

const word = (value: number) => Buffer.from(value.toString(16).padStart(8, "0"), "hex");

function chunk(type: string, data: Buffer = Buffer.alloc(0)): Buffer {
  const named = Buffer.concat([Buffer.from(type), data]);
  return Buffer.concat([word(data.length), named, word(crc32(named))]);
}

const SIGNATURE = Buffer.from("89504e470d0a1a0a", "hex");
const EIGHT_BIT_GREY = Buffer.from([8, 0, 0, 0, 0]);

/** Draws a PNG such as a user would have in the photo library. */
export function drawKeyPicture(name: string): Buffer | undefined {
  const texts = PICTURES.get(name);
  if (!texts) return undefined;
  const { width, pixels } = draw(texts);
  const header = Buffer.concat([word(width), word(HEIGHT), EIGHT_BIT_GREY]);
  return Buffer.concat([SIGNATURE, chunk("IHDR", header), chunk("IDAT", deflateSync(pixels)), chunk("IEND")]);
}
