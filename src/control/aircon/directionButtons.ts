import type { TextKey } from "@/i18n";

interface FixedButton {
  id: string;
  /** The twin is the button that does the same for the other direction. */
  twin: string;
  label: TextKey;
  /** This longer label tells the button from its twin when the air conditioner has both. */
  labelBesideTwin: TextKey;
}

const FIXED: Record<"dir" | "dirh", FixedButton[]> = {
  dir: [
    { id: "airdir-swing", twin: "airdirh-swing", label: "Swing", labelBesideTwin: "Vertical Swing" },
    { id: "airdir-auto", twin: "airdirh-auto", label: "Auto", labelBesideTwin: "Vertical Auto" },
    { id: "airdir-tilt", twin: "airdirh-tilt", label: "Fix", labelBesideTwin: "Vertical Fix" },
  ],
  dirh: [
    { id: "airdirh-swing", twin: "airdir-swing", label: "Swing", labelBesideTwin: "Horizontal Swing" },
    { id: "airdirh-auto", twin: "airdir-auto", label: "Auto", labelBesideTwin: "Horizontal Auto" },
    { id: "airdirh-tilt", twin: "airdir-tilt", label: "Fix", labelBesideTwin: "Horizontal Fix" },
  ],
};

/** Some remote controls set a direction by one-shot keys. Their buttons keep the cloud's order. */
export function fixedDirectionButtons(direction: "dir" | "dirh", fixedButtons: string[]) {
  return fixedButtons.flatMap((id) => {
    const button = FIXED[direction].find((one) => one.id === id);
    if (!button) return [];
    return [{ id, label: fixedButtons.includes(button.twin) ? button.labelBesideTwin : button.label }];
  });
}
