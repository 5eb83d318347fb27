import { createContext, type ReactNode } from "react";

/** Has a value only in a stack of screens that is shown as a modal sheet. */
export const ModalContext = createContext<{ isDisplayedAsModal: true } | undefined>(undefined);

export const ModalContextProviderForStackNavigator = ({ children }: { children: ReactNode }) => (
  <ModalContext value={{ isDisplayedAsModal: true }}>{children}</ModalContext>
);
