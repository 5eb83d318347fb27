import type { MediumFont } from "./contract";

export const plainFont = undefined;

export const mediumFont: MediumFont = { fontWeight: "500" };
