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

/** Fills what `useTheme` reads. Without it everything is drawn in the light theme. */
export const ThemeProvider = ({ current, selected, toggleTheme, children }: ThemeProviderProps) => (
  <ThemeContext value={{ current, selected }}>
    <ToggleThemeContext value={toggleTheme}>{children}</ToggleThemeContext>
  </ThemeContext>
);
