/*
 * Replays recorded exchanges against a BlufiEnd and compares the results as hex text. The first
 * test plays whole conversations and empties each list as it compares it, so that every message is
 * judged alone. The second feeds in all the frames of a refusal, then compares what the hub sent
 * and what it took in one go.
 */
import { expect, it } from "vitest";

import { BlufiEnd } from "./BlufiEnd";
import { bytes, contentOf, exchanges, hex, refusals } from "./exchanges";

function connect(privateKey?: string) {
  const sent: string[] = [];
  const taken: string[] = [];
  const hub = new BlufiEnd({
    fragments: "published",
    privateKey: privateKey ? bytes(privateKey) : undefined,
    notify: (frame) => sent.push(hex(frame)),
    onMessage: (_, content) => taken.push(hex(content)),
  });
  return { hub, sent, taken };
}

it.each(exchanges)("speaks byte for byte: $name", (exchange) => {
  const { hub, sent, taken } = connect(exchange.hub_private_key);
  if (!exchange.hub_private_key) {
    const { aes_key, phone_first_sequence: received, hub_first_sequence } = exchange;
    // Without a private key the recorded AES key can't be negotiated, so the state of a running
    // session is put in place directly. Mode 3 sets both bits, for checksums and for encryption.
    Object.assign(hub, { key: bytes(aes_key), securityMode: 3, received, sent: hub_first_sequence });
  }
  for (const message of exchange.messages) {
    if (message.from === "phone") {
      for (const frame of message.frames) hub.receive(bytes(frame));
      const isOwnBusiness = /^key|^security/.test(message.what);
      expect(taken.splice(0), message.what).toEqual(isOwnBusiness ? [] : [hex(contentOf(message))]);
    } else {
      // The public key and the acknowledgement have gone out by themselves.
      if (sent.length === 0) hub.send(bytes(message.frames[0]!)[0]!, contentOf(message));
      expect(sent.splice(0), message.what).toEqual(message.frames);
    }
  }
});

it.each(refusals)("refuses as the chip does: $name", (refusal) => {
  const { hub, sent, taken } = connect();
  const { aes_key, hub_expects_sequence: received, hub_first_sequence } = refusal;
  Object.assign(hub, { key: bytes(aes_key), securityMode: 3, received, sent: hub_first_sequence });
  for (const frame of refusal.phone_frames) hub.receive(bytes(frame));
  expect({ sent, taken }).toEqual({ sent: refusal.hub_frames, taken: refusal.hub_took });
});
