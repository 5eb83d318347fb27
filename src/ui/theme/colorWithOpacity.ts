import { CommonColors } from "./commonColors";

const SIX_DIGITS = /^#[\da-f]{6}$/i;
/** Staff get this glaring pink for an invalid colour, so that they notice the mistake. */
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
