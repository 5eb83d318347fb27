import { CommonColors } from "./commonColors";

const SIX_DIGITS = /^#[\da-f]{6}$/i;
/** Staff shall see at once that a colour is wrong. */
const MISTAKE = "#FF007F";

export function colorWithOpacity(color: string, opacity: number, isStaff = false): string {
  const isInRange = opacity > 0 && opacity < 1;
  if (isInRange && SIX_DIGITS.test(color)) {
    return (
      color +
      Math.round(opacity * 255)
        .toString(16)
        .toUpperCase()
        .padStart(2, "0")
    );
  }
  if (isStaff) return MISTAKE;
  return isInRange ? color : CommonColors.monochrome.grey500;
}
