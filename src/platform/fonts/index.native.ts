import type { MediumFont } from "./contract";

/** Android has the medium weight as a family of its own. */
export const mediumFont: MediumFont = { fontFamily: "sans-serif-medium", fontWeight: "normal" };
