import { createContext, type ReactNode } from "react";

export type ShownTheme = "light" | "dark";
export type SelectedTheme = ShownTheme | "device_settings";

export const ThemeContext = createContext<{ current: ShownTheme; selected: SelectedTheme }>({
  current: "light",
  selected: "light",
});

export const ToggleThemeContext = createContext<(selected: SelectedTheme) => void>(() => {});

interface ThemeProviderProps {
  current: ShownTheme;
  selected: SelectedTheme;
  toggleTheme: (selected: SelectedTheme) => void;
  children: ReactNode;
}

/** Provides what `useTheme` reads. Without a provider everything is rendered in the light theme. */
export const ThemeProvider = ({ current, selected, toggleTheme, children }: ThemeProviderProps) => (
  <ThemeContext value={{ current, selected }}>
    <ToggleThemeContext value={toggleTheme}>{children}</ToggleThemeContext>
  </ThemeContext>
);
