export type BarStyle = "default" | "light-content" | "dark-content";

export interface StatusBar {
  getHeight(): Promise<number>;
  setBarStyle(style: BarStyle, animated?: boolean): void;
  setBackgroundColor(color: string, animated?: boolean): void;
}
