/*
 * Pins down how QR texts become keys, which refusal wins when several apply, and how a UUID turns
 * into an advertised name. The keys are built from descending bytes, so a wrong offset shows up as
 * a wrong value.
 */
import { expect, it } from "vitest";

import {
  readSesame5QRCodeAndGetInformation as readLock,
  readSesameBotQRCodeAndGetInformation as readBot,
  uuidStringToBase64,
} from "./sesameKey";

/** Each byte after the product type holds 255 less its place, so that the base64 text has plus signs. */
const key = (type: number, length: number) =>
  btoa(String.fromCharCode(...Array.from({ length }, (_, place) => (place === 0 ? type : 255 - place))));

// The byte at place 17 is 255 - 17 = 238, or ee, where the server secret must begin. The level 001
// counts as 1, and the first of two names wins.
it("takes a lock's key apart, though its plus signs stand unescaped", () => {
  expect(key(7, 39)).toContain("+");
  expect(readLock(`?t=sk&n=Back+door&l=001&sk=${key(7, 39)}&n=Other`)).toEqual({
    result: "success",
    qrcode: {
      productName: "Back door",
      keyLevel: 1,
      sk: {
        productType: 7,
        secretKey: "fe3e845f2f73bf8c9ad071f7ab571837",
        serverSecret: "eeedeceb",
        keyIndex: "eae9",
        productUuid: "E8E7E6E5-E4E3-E2E1-E0DF-DEDDDCDBDAD9",
      },
    },
  });
});

// A bot's key needs 99 bytes, so the last 21 of these 120 must not shift the UUID, which starts at
// place 83 with ac.
it("takes a bot's key apart and ignores what follows it", () => {
  expect(readBot(`n=&l=0&sk=${key(2, 120)}`)).toMatchObject({
    qrcode: {
      productName: "",
      sk: {
        publicKey: expect.stringMatching(/^eeed[0-9a-f]{120}b0af$/),
        userIndex: "aead",
        productUuid: "ACABAAA9-A8A7-A6A5-A4A3-A2A1A09F9E9D",
      },
    },
  });
});

// The order of the checks matters: level 2 is refused before the missing key is noticed, and a
// single byte of type 5 fails on its type, not its length.
it.each([
  [`l=0&sk=${key(2, 99)}`, "value not exist"],
  [`n=A&sk=${key(2, 99)}`, "value not exist"],
  ["n=A&l=0", "value not exist"],
  [`x://y?n=A&l=0&sk=${key(2, 99)}`, "value not exist"],
  ["n=A&l=2", "key level not owner or manager"],
  [`n=A&l=&sk=${key(2, 99)}`, "key level not owner or manager"],
  [`n=A&l=1x&sk=${key(2, 99)}`, "success"],
  ["n=A&l=0&sk=", "sk data is not enough"],
  [`n=A&l=0&sk=${key(2, 98)}`, "sk data is not enough"],
  [`n=A&l=0&sk=${key(5, 1)}`, "product type not match"],
])("judges the bot's code %#", (text, result) => {
  expect(readBot(text).result).toBe(result);
});

// The asterisk lies outside the base64 alphabet, and the anchored pattern proves that nothing
// follows the fixed message.
it("fails on a key that is not base64, without quoting it", () => {
  expect(() => readLock("n=A&l=0&sk=top*secret")).toThrow(/^The key is not valid base64$/);
});

// Sixteen bytes make 24 base64 characters, of which two are padding, so 22 remain. The slash is
// kept.
it("makes the advertised name of a UUID", () => {
  expect(uuidStringToBase64("0A1B2C3D-4E5F-6A7B-8C9D-AEBFC0D1E2F3")).toBe("ChssPU5fanuMna6/wNHi8w");
});
