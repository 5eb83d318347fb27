import type { ReactNode } from "react";
import { useStore } from "react-redux";

import { updateSelectedTheme } from "@/store/actions/preferences";
import { type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import { selectPartner } from "@/store/selectors";
import { PartnerContext } from "@/ui/press";
import { ThemeProvider as ThemeContextProvider } from "@/ui/theme";

interface ProviderProps {
  children: ReactNode;
}

/** Draws everything inside in the theme that the account has chosen. */
export function ThemeProvider({ children }: ProviderProps) {
  const dispatch = useAppDispatch();
  const current = useAppSelector((state) => state.account.currentTheme);
  const selected = useAppSelector((state) => state.account.selectedTheme);
  return (
    <ThemeContextProvider
      current={current}
      selected={selected}
      toggleTheme={(theme) => void dispatch(updateSelectedTheme(theme))}
    >
      {children}
    </ThemeContextProvider>
  );
}

/** Supplies the user's partner code, which the controls inside include when they report a press. */
export function PressReportProvider({ children }: ProviderProps) {
  const store = useStore<RootState>();
  return <PartnerContext value={() => selectPartner(store.getState())}>{children}</PartnerContext>;
}
