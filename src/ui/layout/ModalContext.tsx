import { createContext, type ReactNode } from "react";

/** The context has a value only inside a stack that is shown as a modal sheet. */
export const ModalContext = createContext<{ isDisplayedAsModal: true } | undefined>(undefined);

export const ModalContextProviderForStackNavigator = ({ children }: { children: ReactNode }) => (
  <ModalContext value={{ isDisplayedAsModal: true }}>{children}</ModalContext>
);
