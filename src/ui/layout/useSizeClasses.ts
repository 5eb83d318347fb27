/*
 * Gathers what a screen needs to adapt its layout: size classes, widths and whether it stands in a
 * modal sheet.
 */
import { useContext } from "react";
import { useWindowDimensions } from "react-native";

import { ModalContext } from "./ModalContext";
import { calcMaxWidth, calcMode } from "./sizeClasses";

export function useSizeClasses() {
  const { width, height } = useWindowDimensions();
  const window = { width, height };
  const sizeClasses = calcMode(window);
  // Outside a modal stack isDisplayedAsModal is undefined, not false.
  return {
    sizeClasses,
    window,
    maxWidth: calcMaxWidth(window),
    isTablet: sizeClasses.width === "regular",
    isDisplayedAsModal: useContext(ModalContext)?.isDisplayedAsModal,
  };
}
