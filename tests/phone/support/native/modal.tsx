// This stand-in plays how iOS presents modals. Android shows any number of them, one over the other.
import type { ModalProps } from "react-native";

import { os } from "../device";

if (os === "ios")
  jest.mock("react-native/Libraries/Modal/Modal", () => {
    const { createContext, useContext, useLayoutEffect, useState } = jest.requireActual("react");
    const { default: Stock } = jest.requireActual("@react-native/jest-preset/jest/mocks/Modal");
    const { faults } = jest.requireActual("../faults");

    /** The application's window, and each modal for those that are rendered inside it, can present one modal. */
    const Presenter = createContext({ isTaken: false });
    const FADE = 400;

    const Modal = ({ visible = true, children, ...props }: ModalProps) => {
      const presenter = useContext(Presenter);
      const [own] = useState({ isTaken: false });
      const [isPresented, setIsPresented] = useState(false);
      const name = props["aria-label"];
      const fade = (props.animationType ?? "none") === "none" ? 0 : FADE;
      useLayoutEffect(() => {
        if (!visible) return;
        // UIKit only writes a line to its log, and the modal never appears.
        if (presenter.isTaken) return void faults.add(`A second modal: ${name}`);
        presenter.isTaken = true;
        setIsPresented(true);
        return () => {
          setIsPresented(false);
          setTimeout(() => (presenter.isTaken = false), fade);
        };
      }, [visible, presenter, name, fade]);
      if (!isPresented) return null;
      return (
        <Stock {...props}>
          <Presenter value={own}>{children}</Presenter>
        </Stock>
      );
    };
    return { __esModule: true, default: Modal };
  });
