/** These styles select the medium weight of the phone's own font. */
export interface MediumFont {
  fontFamily?: string;
  fontWeight: "normal" | "500";
}
