import recorded from "./exchanges.json";

// The chip maker's own BluFi code has made and judged these exchanges. Bytes are hexadecimal.

interface Message {
  from: string;
  what: string;
  /** The joined and decrypted content is given either as bytes or as a text. */
  plain?: string;
  text?: string;
  frames: string[];
}

interface Exchange {
  name: string;
  phone_frame_limit: number;
  hub_frame_limit: number;
  /** An exchange without private keys begins in the middle of a session. */
  phone_private_key?: string;
  hub_private_key?: string;
  aes_key: string;
  phone_first_sequence?: number;
  hub_first_sequence?: number;
  messages: Message[];
}

export const exchanges: Exchange[] = recorded.sessions;
export const refusals = recorded.refused;

export const bytes = (hex: string) => Buffer.from(hex, "hex");
export const hex = (data: Uint8Array) => Buffer.from(data).toString("hex");
export const contentOf = ({ plain, text = "" }: Message) =>
  plain === undefined ? Buffer.from(text) : bytes(plain);
