import type { ShownTheme } from "@/ui/theme";

export function ControlBackgroundImage(_props: { color: ShownTheme }) {
  return null;
}
