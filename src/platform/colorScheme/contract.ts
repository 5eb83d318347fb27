export type ColorSchemeName = "light" | "dark";
/** 0 follows the phone, 1 is light, 2 is dark. */
export type InterfaceStyle = 0 | 1 | 2;

export interface ColorScheme {
  /** What the address asked for at the start; a phone has none. */
  asked?: ColorSchemeName;
  current(): ColorSchemeName | undefined;
  subscribe(listener: (scheme: ColorSchemeName | undefined) => void): () => void;
  /** How the system draws its own parts: dialogs, keyboards, menus. */
  setStyle(style: InterfaceStyle): void;
}
