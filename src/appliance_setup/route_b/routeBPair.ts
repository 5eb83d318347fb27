import type { TextKey } from "@/i18n";
import type { RouteBCredential } from "@/platform/routeBStore";

const VALID_ROUTE_B_ID_LENGTH = 32;
const VALID_ROUTE_B_PASSWORD_LENGTH = 12;
export const BOX_LENGTH = 4;

/** A text that fills its last piece exactly gets an empty piece after it, so that pasting clears the next box. */
function splitByLength(text: string, length: number, most: number): string[] {
  const count = Math.min(Math.floor(text.length / length) + 1, most);
  return Array.from({ length: count }, (_, index) => text.slice(index * length, (index + 1) * length));
}

/** The boxes beyond the text's end keep what they hold. */
export function fillBoxes(boxes: string[], text: string): string[] {
  const pieces = splitByLength(text, BOX_LENGTH, boxes.length);
  return boxes.map((held, index) => pieces[index] ?? held);
}

const emptyBoxes = (characters: number) => Array<string>(characters / BOX_LENGTH).fill("");

export const toBoxes = ({ id, password }: RouteBCredential) => ({
  ids: fillBoxes(emptyBoxes(VALID_ROUTE_B_ID_LENGTH), id),
  passwords: fillBoxes(emptyBoxes(VALID_ROUTE_B_PASSWORD_LENGTH), password),
});

export const withoutWhiteSpace = (text: string): string => text.replaceAll(/\s/g, "");

/** Brings the ID and password into the form that the hub expects. */
export const clean = ({ id, password }: RouteBCredential): RouteBCredential => ({
  id: withoutWhiteSpace(id).toUpperCase(),
  password: withoutWhiteSpace(password).toUpperCase(),
});

export interface Mistake {
  text: TextKey;
  /** The reason is sent to analytics. */
  reason: string;
}

export function findMistake(raw: RouteBCredential): Mistake | undefined {
  const { id, password } = clean(raw);
  if (id.length !== VALID_ROUTE_B_ID_LENGTH) {
    return { text: "The Route B Auth. ID must be 32 characters", reason: "invalid_length_id" };
  }
  if (/[^A-F0-9]/.test(id)) {
    return {
      text: "The Route B Auth. ID entered contains invalid character(s)",
      reason: "invalid_character_in_id",
    };
  }
  if (password.length !== VALID_ROUTE_B_PASSWORD_LENGTH) {
    return { text: "The Route B password must be 12 characters", reason: "invalid_length_password" };
  }
  if (/[^A-Z0-9]/.test(password)) {
    return {
      text: "The Route B password entered contains invalid character(s)",
      reason: "invalid_character_in_password",
    };
  }
  return undefined;
}
