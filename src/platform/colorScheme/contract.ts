export type ColorSchemeName = "light" | "dark";
/** The style 0 follows the phone, 1 is light and 2 is dark. */
export type InterfaceStyle = 0 | 1 | 2;

export interface ColorScheme {
  /** The page's address can ask for a theme at the start; a phone never does. */
  asked?: ColorSchemeName | "device_settings";
  current(): ColorSchemeName | undefined;
  subscribe(listener: (scheme: ColorSchemeName | undefined) => void): () => void;
  /** Sets the style of the system's own dialogs, keyboards and menus. */
  setStyle(style: InterfaceStyle): void;
}
